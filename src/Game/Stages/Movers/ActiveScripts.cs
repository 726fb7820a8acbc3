/*
 * Hides pieces of a stage and brings them back. DeactiveScript puts an ActiveScript on a new node
 * beside its own, gives it the delay or the box, and then switches its own node off; the
 * ActiveScript later switches that node on and destroys the one it waited on. Deactive does both
 * halves alone, with a tween as its clock. AutoDeactive only switches off and leaves the waking to
 * others.
 */
namespace WildFive;

/// <summary>When something hidden appears.</summary>
public sealed record ActiveData(
    ActiveType ActiveType = ActiveType.None,
    [property: ConditionalShow(nameof(ActiveType), nameof(ActiveType.Time))] float Delay = 1,
    [property: ConditionalShow(nameof(ActiveType), nameof(ActiveType.Trigger))] Box Box = default);

/// <summary>Hides its node from the start, and leaves somebody behind who shows it again.</summary>
public sealed class DeactiveScript(ActiveData data) : Component
{
    protected override void Created()
    {
        Remove();
        // With None the node stays visible and only this component goes.
        if (data.ActiveType == ActiveType.None) return;
        var activator = new ActiveScript();
        var node = new Node($"{Node.Name}-Activator") { activator };
        // A sibling, not a child, so that it is not switched off together with the hidden node.
        node.Attach(Node.Parent);
        node.Position = Node.Position;
        // Each type other than None and Time takes the box.
        if (data.ActiveType == ActiveType.Time) activator.Construct(Node, data.Delay);
        else activator.Construct(Node, data.Box);
        Node.Active = false;
    }
}

/// <summary>Shows a hidden node, once.</summary>
public sealed class ActiveScript : Component
{
    private const float FadeTime = 0.75f; // s

    private Node? _target;

    public void Construct(Node target, float delay)
    {
        _target = target;
        Node.DelayCall(delay, OnActive);
    }

    /// <param name="box">Where the hero must come.</param>
    public void Construct(Node target, Box box)
    {
        _target = target;
        Node.AddCollider(box);
    }

    public void OnActive()
    {
        if (_target.Exists())
        {
            _target.Active = true;
            // A platform with a BlinkScript appears without the fade, as does a target that is no
            // platform.
            if (_target.Get<Platform>() is { } platform && _target.Get<BlinkScript>() == null) FadeIn(platform);
        }
        Node.Destroy();
    }

    protected override void Touched(ContactBox other)
    {
        if (other.IsPlayer()) OnActive();
    }

    protected override void Destroyed() => Node.KillAllTweens();
    protected override void ShowShapes() => GizmosHelper.DrawCross(Node.Position);

    private static void FadeIn(Platform platform)
    {
        var colours = platform.Node.GetColorController();
        colours.SetAlpha(0);
        platform.Node.Lerp(0, 1, FadeTime, colours.SetAlpha, Eases.OutSine);
        EffectManager.PlayAppearEffect(platform);
    }
}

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
        // The tween changes nothing and serves only as a timer: with a duration of 1 the node is
        // back after a second.
        _tween = Tween.Value(0, 1, duration, static _ => { }).OnDone(() =>
        {
            Node.Active = true;
            Remove();
        });
    }

    /// <summary>
    /// Otherwise the callback could still come for a node that is gone.
    /// </summary>
    protected override void Destroyed() => _tween.SafeKill();
}

/// <summary>Waits switched off for somebody who switches it on.</summary>
public sealed class AutoDeactive : Component
{
    protected override void Started()
    {
        // A laser is switched off through its controller, and this node stays active.
        if (Node.Below<LaserController>(inactive: true) is { } laser) laser.ForceDeactive();
        else Node.Active = false;
        Remove();
    }
}
