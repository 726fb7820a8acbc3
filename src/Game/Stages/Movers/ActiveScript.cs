/*
 * Waits on its own node and switches a hidden target on, after a delay or when the hero touches a
 * box. One of the two Construct overloads sets the target and what wakes it; both ways end in
 * OnActive, which shows the target, may fade it in, and destroys the waiting node.
 */
namespace WildFive;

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
        // The target may be gone by now; the waiting node is destroyed all the same.
        if (_target.Exists())
        {
            _target.Active = true;
            if (_target.Get<Platform>() is { } platform && _target.Get<BlinkScript>() == null) FadeIn(platform);
        }
        Node.Destroy();
    }

    protected override void Touched(ContactBox other)
    {
        if (other.IsPlayer()) OnActive();
    }

    protected override void ShowShapes() => GizmosHelper.DrawCross(Node.Position);

    private static void FadeIn(Platform platform)
    {
        var colours = platform.Node.GetColorController();
        colours.SetAlpha(0);
        platform.Node.Lerp(0, 1, FadeTime, colours.SetAlpha, Eases.OutSine);
        EffectManager.PlayAppearEffect(platform);
    }
}
