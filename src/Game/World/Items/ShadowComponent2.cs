/*
 * Keeps a shadow on the ground below an item. The constructor makes it as a child of the item,
 * which must have a ContactBox; InitShadow then places it, and Update is to be called each frame.
 * Both work through _groundCollider, which comes from a search or from OnEnterBottom.
 */
using System.Numerics;

namespace WildFive;

/// <summary>The shadow of an item. It looks for ground ten times a second, and not at all while a platform carries it.</summary>
public sealed class ShadowComponent2
{
    private const float RaycastRate = 0.1f; // s

    private readonly Node _targetTransform, _shadowTransform;
    private readonly SpriteView _spriteRenderer;
    private readonly ContactBox _targetCollider;
    private ContactBox? _groundCollider;
    private float _raycastCD;

    public ShadowComponent2(Node target, float size)
    {
        (_targetTransform, _targetCollider) = (target, target.Get<ContactBox>()!);
        _shadowTransform = Templates.ItemShadow.Create(target);
        _shadowTransform.Scale = new(size);
        _spriteRenderer = _shadowTransform.Get<SpriteView>()!;
    }

    public void InitShadow()
    {
        FindGround();
        Place();
    }

    public void Update()
    {
        // A ground whose node is the item's parent is carrying it, so it needs no search.
        if (!_groundCollider.Exists() || _groundCollider.Node != _targetTransform.Parent)
        {
            _raycastCD -= Clock.Delta;
            if (_raycastCD <= 0) FindGround();
        }
        Place();
    }

    /// <summary>
    /// Takes the ground from a contact, without a search. Null hides the shadow until one finds
    /// ground.
    /// </summary>
    public void OnEnterBottom(ContactBox? col) => _groundCollider = col;
    public void SetShow(bool show) => _shadowTransform.Active = show;

    private void FindGround()
    {
        _raycastCD = RaycastRate;
        _groundCollider = ShadowGround.Below(_targetTransform.Position.X, _targetCollider, skipOverCharacter: false);
    }

    private void Place()
    {
        if (!_groundCollider.Exists())
        {
            // Made transparent, not inactive, so that SetShow keeps its own say.
            _spriteRenderer.SetAlpha(0);
            return;
        }
        var (place, top) = (_targetTransform.Position, _groundCollider.Top());
        _shadowTransform.Position = new Vector3(place.X, top, place.Z);
        _spriteRenderer.SetAlpha(ShadowGround.Opacity(place.Y - top));
    }
}
