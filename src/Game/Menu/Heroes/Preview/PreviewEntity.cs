using System.Numerics;

namespace WildFive;

/// <summary>An actor on the stage of the hero page. His model stays active while he is hidden, so that he still hears triggers.</summary>
public sealed class PreviewEntity
{
    public const float HitDuration = 0.1f; // s

    private readonly AnimationComponent _animationCmp = new();
    private readonly ColorComponent _colorCmp = new();
    private Node? _shadowTransform;
    private Vector2 _originalScale;
    private bool _isHit;
    private float _hitTime; // s
    private int _lastTrigger = TriggerHelper.Null;

    /// <summary>None before <see cref="Construct"/>.</summary>
    public Node SceneObject { get; private set; } = null!;
    public ClipPlayer Animator => _animationCmp.Animator!;
    public float AnimSpeed { set => _animationCmp.Speed = value; }

    /// <summary>Plays another model from now on, with the same shadow.</summary>
    public void Construct(Node target, Vector2 shadowScale)
    {
        (SceneObject, _originalScale, _lastTrigger) = (target, target.Scale, TriggerHelper.Null);
        _animationCmp.Construct(target.Below<ClipPlayer>(inactive: true));
        _colorCmp.Construct(target);
        _shadowTransform ??= Templates.EntityShadowUI.Copy(target.Parent);
        _shadowTransform.Scale = shadowScale * Kit.WorldUnit;
    }

    public void PlayHitColorEffect()
    {
        (_isHit, _hitTime) = (true, HitDuration);
        _colorCmp.Color = EffectConfig.Instance.DamagedColor;
    }

    /// <summary>In each frame.</summary>
    public void Update()
    {
        if (_hitTime > 0) _hitTime -= Clock.Delta;
        if (_isHit && _hitTime <= 0) _colorCmp.Color = Colour.White;
        if (!SceneObject.ActiveInTree) return;
        _shadowTransform!.LocalPosition = new(SceneObject.LocalPosition.X, 0, 0);
        _animationCmp.Update();
    }

    public void Reset() => (SceneObject.Scale, SceneObject.LocalAngle, AnimSpeed) = (_originalScale, 0, 1);

    public void SetActive(bool active)
    {
        Animator.Enabled = _shadowTransform!.Active = active;
        if (active) Reset();
        else SceneObject.Scale = Vector2.Zero;
    }

    /// <summary>Nothing happens when he does it already.</summary>
    public void SetTrigger(int triggerHash)
    {
        if (SceneObject.ActiveInTree && triggerHash != _lastTrigger) ForceSetTrigger(triggerHash);
    }

    public void ForceSetTrigger(int triggerHash) => _animationCmp.Trigger = _lastTrigger = triggerHash;

    /// <summary>Puts him there, facing that way and on his feet, however he lay before.</summary>
    public void Stand(Vector3 place, HDirection direction)
    {
        SceneObject.LocalPosition = place;
        SceneObject.SetScaleX(direction.Convert(SceneObject.Scale.X));
        Animator.Node.Active = false;
        Animator.Node.Active = true;
        _lastTrigger = TriggerHelper.Null;
    }
}
