/*
 * Shows a danger sign whose size swings without end between 0.5, set by the template, and the
 * larger scale that the component tweens to.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A sign that throbs as long as it is there.</summary>
public sealed class WarningBoss : Component
{
    /// <summary>
    /// One way only: out and back takes 0.4 s.
    /// </summary>
    public const float Duration = 0.2f; // s of one beat
    public static readonly Vector2 MaxScale = new(0.65f, 0.65f);

    protected override void Started() => Node.ScaleTo(MaxScale, Duration).Looped(Tween.Endless, Loop.BackAndForth);
    /// <summary>
    /// The loop never ends by itself, so it has to be stopped with the node.
    /// </summary>
    protected override void Destroyed() => Node.KillTweens();
}

public static partial class Templates
{
    public static readonly Template WarningBoss = new(static () =>
    {
        var sign = new Widget("WarningBoss", Anchor.Centre, size: new(252, 252)) { new Image(Art.SignDanger) { TakesHits = false }, new WarningBoss() };
        sign.Scale = new(0.5f);
        return sign;
    });
}
