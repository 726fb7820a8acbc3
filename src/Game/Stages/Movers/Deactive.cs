/*
 * Switches its node off on creation and on again after the duration, with an empty tween as the
 * timer; at zero or less the node stays visible.
 */
namespace WildFive;

/// <summary>Is away for the first seconds.</summary>
public sealed class Deactive(float duration = 1) : Component
{
    private Tween? _tween;

    protected override void Created()
    {
        if (duration <= 0)
        {
            Remove();
            return;
        }
        Node.Active = false;
        _tween = Tween.Value(0, 1, duration, static _ => { }).OnDone(() =>
        {
            Node.Active = true;
            Remove();
        });
    }

    protected override void Destroyed() => _tween.SafeKill();
}
