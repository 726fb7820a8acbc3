using System.Numerics;

namespace WildFive;

/// <summary>A shadow on the ground under its target, which it looks for ten times a second. Its owner updates it.</summary>
public class ShadowComponent
{
    private const float RaycastRate = 0.1f; // s

    private readonly Node _targetTransform, _shadowTransform;
    private readonly SpriteView _spriteRenderer;
    private readonly ContactBox _targetCollider;
    private readonly Vector2 _size;
    private ContactBox? _groundCollider;
    private float _raycastCD;

    public ShadowComponent(Node target, ContactBox collider, Vector2 size)
    {
        (_targetTransform, _targetCollider, _size) = (target, collider, size);
        _shadowTransform = Templates.ItemShadow.Create(target);
        _spriteRenderer = _shadowTransform.Get<SpriteView>()!;
    }

    /// <summary>Whether it falls through what hurts, to the ground below.</summary>
    protected virtual bool SkipsObstacles => true;

    public void InitShadow()
    {
        FindGround();
        Place();
    }

    public void Update()
    {
        if (!_groundCollider.Exists() || !_groundCollider.Enabled || !IsCarriedBy(_targetTransform, _groundCollider))
        {
            _raycastCD -= Clock.Delta;
            if (_raycastCD <= 0) FindGround();
        }
        Place();
    }

    /// <summary>Also in each step, so that it glides along with its owner and with the ground.</summary>
    public void Place()
    {
        if (!_groundCollider.Exists())
        {
            _spriteRenderer.SetAlpha(0);
            return;
        }
        var (place, ground, half) = (_targetTransform.Position, _groundCollider.Edges(), _spriteRenderer.Size.X * _size.X / 2);
        float left = Math.Max(place.X - half, ground.Left), right = Math.Min(place.X + half, ground.Right); // none of it lies on air
        _shadowTransform.Position = new((left + right) / 2, ground.Top, place.Z);
        _shadowTransform.Scale = _size with { X = _size.X * Math.Max(0, right - left) / (2 * half) };
        _spriteRenderer.SetAlpha(ShadowGround.Opacity(place.Y - ground.Top));
    }

    public void OnEnterBottom(ContactBox? col) => _groundCollider = col;
    public void SetShow(bool show) => _shadowTransform.Active = show;

    /// <summary>Then the ground stays the same.</summary>
    protected virtual bool IsCarriedBy(Node target, ContactBox ground) => false;

    private void FindGround()
    {
        _raycastCD = RaycastRate;
        _groundCollider = ShadowGround.Below(_targetTransform.Position.X, _targetCollider, skipOverCharacter: false, SkipsObstacles);
    }
}

/// <summary>The shadow of an item: none over what hurts, and no search while a platform carries it.</summary>
public sealed class ShadowComponent2(Node target, float size) : ShadowComponent(target, target.Get<ContactBox>()!, new(size))
{
    protected override bool SkipsObstacles => false;

    protected override bool IsCarriedBy(Node target, ContactBox ground) => ground.Node == target.Parent;
}
