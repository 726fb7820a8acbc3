using System.Numerics;

namespace WildFive;

// Timed calls and values. They belong to a node, which ends them all with KillTweens; a pause holds them unless they run on real time.
public static partial class ExtensionMethods
{
    /// <summary>At once, and without a tween, when there is no delay.</summary>
    public static Tween? DelayCall(this Node node, float delay, Action callback, bool isIndependentUpdate = false) =>
        node.After(delay, callback, isIndependentUpdate);

    public static Tween Lerp(this Node node, float start, float end, float duration, Action<float> callback, Ease? ease = null, Action? onComplete = null)
    {
        var tween = Tween.Value(start, end, duration, callback).Eased(ease ?? Eases.Linear).OwnedBy(node);
        return onComplete == null ? tween : tween.OnDone(onComplete);
    }

    public static Tween QuadBezierTo(this Node node, Vector3 endPos, Vector3 controlPos, float duration) =>
        node.CurveTo(new(controlPos.X, controlPos.Y), new(endPos.X, endPos.Y), duration);

    public static Tween TweenTranslateX(this Node node, float x, float duration) => node.MoveXTo(node.Position.X + x, duration);
    public static Tween TweenTranslateY(this Node node, float y, float duration) => node.MoveYTo(node.Position.Y + y, duration);

    /// <summary>Those of everything below, but not the node's own.</summary>
    public static void KillAllTweens(this Node node)
    {
        for (var i = 0; i < node.Children.Count; i++)
        {
            node.Children[i].KillTweens();
            node.Children[i].KillAllTweens();
        }
    }

    public static void SafeKill(this Tween? tween, bool complete = false) => tween?.Kill(complete);
    public static void SafePause(this Tween? tween) => tween?.Pause();
    public static void SafePlay(this Tween? tween) => tween?.Play();
    public static void Replay(this Tween tween) => tween.Restart();
}
