using System.Numerics;

namespace WildFive.Engine;

/// <summary>A posed figure: where each bone is, in the drawing's units. Springs keep their own state.</summary>
internal sealed class Figure(Rig rig)
{
    private const float LongestStep = 1f / 60; // s
    private const float ShortestReach = 0.3f, LongestReach = 2.2f;

    private readonly BonePose[] _poses = new BonePose[rig.Bones.Length];
    private readonly float[] _turns = new float[rig.Bones.Length];
    private readonly Matrix3x2[] _inner = new Matrix3x2[rig.Bones.Length];
    private readonly (Vector2 Point, Vector2 Speed, bool Known)[] _springs = new (Vector2, Vector2, bool)[rig.Bones.Length];
    private Matrix3x2 _frame = Matrix3x2.Identity;

    public readonly Matrix3x2[] Matrices = new Matrix3x2[rig.Bones.Length];

    public BonePose[] Poses => _poses;

    public void Rest() => Array.Fill(_poses, BonePose.Rest);

    /// <summary>Moves every bone to its pose and lets what swings follow.</summary>
    /// <param name="speed">Of the whole figure, in the drawing's units a second.</param>
    public void Pose(bool onFloor, float seconds, Vector2 speed, double time)
    {
        _frame = Frame();
        for (var i = 0; i < rig.Bones.Length; i++)
            if (rig.Bones[i].Reach < 0) Place(i, 0);
        for (var i = 0; i < rig.Bones.Length; i++)
            if (rig.Bones[i].Reach >= 0) PlaceReaching(i);
        if (onFloor) LiftToFloor();
        Swing(Math.Min(seconds, 0.25f), speed, time, onFloor);
        for (var i = 0; i < rig.Bones.Length; i++) Matrices[i] = _inner[i] * _frame;
    }

    /// <summary>As it stands now.</summary>
    public Figure Copy()
    {
        var copy = new Figure(rig);
        Matrices.CopyTo(copy.Matrices, 0);
        return copy;
    }

    public void Forget() => Array.Clear(_springs);

    // The root is a frame around the finished figure: squashed about the feet, turned about its pivot, then moved.
    private Matrix3x2 Frame()
    {
        if (rig.Root < 0) return Matrix3x2.Identity;
        var pose = _poses[rig.Root];
        return Matrix3x2.CreateScale(pose.Scale) * Matrix3x2.CreateRotation(float.DegreesToRadians(pose.Turn), rig.Bones[rig.Root].Pivot)
            * Matrix3x2.CreateTranslation(pose.Shift);
    }

    // Children follow the stretched point and inherit the turn, never the scale.
    private void Place(int i, float swing)
    {
        var bone = rig.Bones[i];
        if (i == rig.Root)
        {
            (_inner[i], _turns[i]) = (Matrix3x2.Identity, 0);
            return;
        }
        var pose = _poses[i];
        _turns[i] = TurnOfParent(bone) + pose.Turn + swing;
        _inner[i] = Matrix3x2.CreateTranslation(-bone.Pivot) * Matrix3x2.CreateScale(pose.Scale) * Matrix3x2.CreateRotation(float.DegreesToRadians(_turns[i]))
            * Matrix3x2.CreateTranslation(At(bone, pose));
    }

    // Turns and stretches until its far end meets another bone's pivot: a thigh between hips and leg.
    private void PlaceReaching(int i)
    {
        var (bone, goal) = (rig.Bones[i], rig.Bones[rig.Bones[i].Reach]);
        var at = At(bone, _poses[i]);
        Vector2 rest = goal.Pivot - bone.Pivot, now = Vector2.Transform(goal.Pivot, _inner[bone.Reach]) - at;
        var turn = MathF.Atan2(now.Y, now.X) - MathF.Atan2(rest.Y, rest.X);
        var stretch = Math.Clamp(now.Length() / rest.Length(), ShortestReach, LongestReach);
        _turns[i] = float.RadiansToDegrees(turn);
        _inner[i] = Matrix3x2.CreateTranslation(-bone.Pivot) * Matrix3x2.CreateScale(_poses[i].Scale.X, stretch) * Matrix3x2.CreateRotation(turn)
            * Matrix3x2.CreateTranslation(at);
    }

    private Vector2 At(Bone bone, in BonePose pose)
    {
        var point = bone.Pivot + pose.Shift;
        return bone.Parent < 0 ? point : Vector2.Transform(point, _inner[bone.Parent]);
    }

    private float TurnOfParent(Bone bone) => bone.Parent < 0 ? 0 : _turns[bone.Parent];

    private void LiftToFloor()
    {
        var lowest = 0f;
        for (var i = 0; i < rig.Bones.Length; i++)
            if (rig.Bones[i].IsFloorPoint) lowest = Math.Max(lowest, Vector2.Transform(rig.Bones[i].Pivot, _inner[i] * _frame).Y);
        _frame *= Matrix3x2.CreateTranslation(0, -lowest);
    }

    // Hair, ears and scarves hang on a point of their own that runs after their tip.
    private void Swing(float seconds, Vector2 speed, double time, bool onFloor)
    {
        for (var i = 0; i < rig.Bones.Length; i++)
        {
            var bone = rig.Bones[i];
            if (bone.Reach >= 0) continue;
            if (bone.Parent >= 0 && bone.Spring == null && i != rig.Root) Place(i, 0); // its parent may have swung
            if (bone.Spring is not { } spring) continue;
            Place(i, 0);
            var matrix = _inner[i] * _frame;
            Vector2 tip = Vector2.Transform(bone.Tip, matrix), pivot = Vector2.Transform(bone.Pivot, matrix);
            Follow(ref _springs[i], tip, spring, seconds, speed, time);
            var swing = Math.Clamp(Between(tip - pivot, _springs[i].Point - pivot), -spring[2], spring[2]);
            Place(i, swing);
            if (onFloor && Vector2.Transform(bone.Tip, _inner[i] * _frame) is { Y: > 0 } below)
                Place(i, swing + Between(below - pivot, AlongFloor(pivot, below)));
        }
        for (var i = 0; i < rig.Bones.Length; i++)
            if (rig.Bones[i].Reach >= 0) PlaceReaching(i);
    }

    // The way from the pivot to where the tip lies on the floor, which is at 0.
    private static Vector2 AlongFloor(Vector2 pivot, Vector2 tip)
    {
        var down = Math.Max(-pivot.Y, 0);
        var along = MathF.Sqrt(Math.Max((tip - pivot).LengthSquared() - down * down, 0));
        return new(tip.X < pivot.X ? -along : along, down);
    }

    private static void Follow(ref (Vector2 Point, Vector2 Speed, bool Known) state, Vector2 tip, float[] spring, float seconds, Vector2 speed, double time)
    {
        if (!state.Known) state = (tip, Vector2.Zero, true);
        while (seconds > 0)
        {
            var step = Math.Min(seconds, LongestStep);
            seconds -= step;
            var breeze = new Vector2(0, (150 + 0.35f * speed.Length()) * MathF.Sin((float)(24 * time % (2 * Math.PI))));
            state.Speed += (spring[0] * (tip - state.Point) - spring[1] * (state.Speed + speed + breeze)) * step;
            state.Point += state.Speed * step;
        }
    }

    private static float Degrees(Vector2 way) => float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));

    // By the shorter way round, in degrees.
    private static float Between(Vector2 from, Vector2 to) => MathF.IEEERemainder(Degrees(to) - Degrees(from), 360);
}
