namespace WildFive;

/// <summary>A block that can't always be stood on. In front of characters it is mere decoration, and grows pale over a hero whom it hides.</summary>
public sealed class Platform2(TiledSprite2? body = null, VTiledSegmentSprite? leftBorder = null, VTiledSegmentSprite? rightBorder = null,
    HTiledBorderSprite2? bottom = null, HTiledBorderSprite2? top = null) : BlockPlatform(body, leftBorder, rightBorder, bottom, top)
{
    private const float Pale = 0.4f, FadeSpeed = 3; // a second

    private float _alpha = 1;
    private bool _isCurtain;

    public bool HasFloor { get; set; } = true;

    public override CollisionSide CollisionSide => HasFloor ? base.CollisionSide : base.CollisionSide & ~CollisionSide.Top;

    protected override void Started()
    {
        if (!OverCharacter || IsOneway) return;
        (Node.Tag, Node.Layer, HasFloor, _isCurtain) = ("", LayerMasks.LayerIgnoreAll, false, true);
    }

    protected override void Frame()
    {
        if (!_isCurtain) return;
        var wanted = MainGame.MainPlayer.OrNone()?.Collider.IsOverlap(Collider) == true ? Pale : 1;
        if (wanted == _alpha) return;
        _alpha += Math.Clamp(wanted - _alpha, -FadeSpeed * Clock.Delta, FadeSpeed * Clock.Delta);
        Node.SetAlpha(_alpha, isRecursive: true);
    }
}
