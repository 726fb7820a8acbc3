using System.Numerics;

namespace WildFive.Engine;

/// <summary>Tweens that move, turn and size a node. They start from where it is when they first run and end with the node.</summary>
public static class NodeTweens
{
    extension(Node node)
    {
        /// <summary>Calls after that much time; at once, and without a tween, when there is nothing to wait for.</summary>
        public Tween? After(float seconds, Action call, bool realTime = false)
        {
            if (seconds > 0) return realTime ? Waiting(node, seconds).InRealTime().OnDone(call) : Waiting(node, seconds).OnDone(call);
            call();
            return null;
        }

        /// <summary>Calls again and again, the first time after one period.</summary>
        public Tween Every(float seconds, Action call) => Waiting(node, seconds).Looped(Tween.Endless).OnLooped(call);

        /// <summary>Ends all tweens that the node owns or that change it, where they stand.</summary>
        public void KillTweens() => Tweens.KillOf(node);

        public Tween MoveTo(Vector3 place, float seconds) => Moving(node, place, seconds);
        public Tween MoveXTo(float x, float seconds) => Changing(node, x, seconds, () => node.Position.X, v => node.Position = node.Position with { X = v });
        public Tween MoveYTo(float y, float seconds) => Changing(node, y, seconds, () => node.Position.Y, v => node.Position = node.Position with { Y = v });

        public Tween MoveLocalTo(Vector3 place, float seconds) => MovingLocally(node, place, seconds);
        public Tween MoveLocalXTo(float x, float seconds) =>
            Changing(node, x, seconds, () => node.LocalPosition.X, v => node.LocalPosition = node.LocalPosition with { X = v });
        public Tween MoveLocalYTo(float y, float seconds) =>
            Changing(node, y, seconds, () => node.LocalPosition.Y, v => node.LocalPosition = node.LocalPosition with { Y = v });

        /// <summary>Bends towards a point on its way, without touching it. Ends in the plane of the picture.</summary>
        public Tween CurveTo(Vector2 control, Vector2 end, float seconds) =>
            Moving(node, new(end, 0), seconds, (from, to, t) => (1 - t) * (1 - t) * Flat(from) + 2 * t * (1 - t) * new Vector4(control, 0, 0) + t * t * to);

        /// <summary>Smoothly through all points, the last one being the end, at an even pace.</summary>
        public Tween MoveThrough(float seconds, params Vector3[] points) => Moving(node, points[^1], seconds, new SmoothPath(points).At);

        /// <summary>In an arc that rises so much above the straight way. An ease bends the time of the whole jump.</summary>
        public Tween JumpTo(Vector3 place, float height, float seconds) => Moving(node, place, seconds, Arc(height)).Eased(Eases.Linear);
        public Tween JumpLocalTo(Vector3 place, float height, float seconds) => MovingLocally(node, place, seconds, Arc(height)).Eased(Eases.Linear);

        public Tween ScaleTo(Vector2 scale, float seconds) =>
            new Change(node, () => new(node.Scale, 0, 0), v => node.Scale = new(v.X, v.Y), new(scale, 0, 0), seconds);

        public Tween ScaleTo(float scale, float seconds) => node.ScaleTo(new Vector2(scale), seconds);

        /// <summary>Turns within its parent, by as many degrees as lie between the two angles: to 360 is a whole turn.</summary>
        public Tween TurnTo(float angle, float seconds) => Changing(node, angle, seconds, () => node.LocalAngle, v => node.LocalAngle = v);
    }

    extension(Widget widget)
    {
        // Against its anchor
        public Tween PlaceXTo(float x, float seconds) => Changing(widget, x, seconds, () => widget.Place.X, v => widget.Place = widget.Place with { X = v });
        public Tween PlaceYTo(float y, float seconds) => Changing(widget, y, seconds, () => widget.Place.Y, v => widget.Place = widget.Place with { Y = v });

        public Tween SizeTo(Vector2 size, float seconds) =>
            new Change(widget, () => new(widget.Size, 0, 0), v => widget.Size = new(v.X, v.Y), new(size, 0, 0), seconds);
    }

    extension(View view)
    {
        public Tween FadeTo(float alpha, float seconds) => Changing(view, alpha, seconds, () => view.Tint.A, v => view.Tint = view.Tint with { A = v });
    }

    extension(Group group)
    {
        public Tween FadeTo(float alpha, float seconds) => Changing(group, alpha, seconds, () => group.Alpha, v => group.Alpha = v);
    }

    private static Tween Waiting(Node owner, float seconds) => new Tween(seconds).OwnedBy(owner);

    private static Change Changing(Thing mover, float end, float seconds, Func<float> read, Action<float> write) =>
        new(mover, () => new(read(), 0, 0, 0), v => write(v.X), new(end, 0, 0, 0), seconds);

    private static Change Moving(Node node, Vector3 place, float seconds, Func<Vector4, Vector4, float, Vector4>? path = null) =>
        new(node, () => new(node.Position, 0), v => node.Position = new(v.X, v.Y, v.Z), new(place, 0), seconds, path);

    private static Change MovingLocally(Node node, Vector3 place, float seconds, Func<Vector4, Vector4, float, Vector4>? path = null) =>
        new(node, () => new(node.LocalPosition, 0), v => node.LocalPosition = new(v.X, v.Y, v.Z), new(place, 0), seconds, path);

    private static Func<Vector4, Vector4, float, Vector4> Arc(float height) => (from, to, t) =>
        Vector4.Lerp(from, to, t) with { Y = float.Lerp(from.Y, to.Y, Eases.OutQuad(t)) + height * Eases.OutQuad(2 * Math.Min(t, 1 - t)) };

    private static Vector4 Flat(Vector4 place) => place with { Z = 0 };
}
