using System.Numerics;

namespace WildFive;

/// <summary>What stands before characters grows pale over a hero whom it hides, or a foe near him.</summary>
public sealed class Curtain : Component
{
    private const float Pale = 0.4f, FadeSpeed = 3; // a second
    private const float Near = 4; // units

    private ContactBox _area = null!; // found when created
    private float _alpha = 1;

    protected override void Created() => _area = Node.Get<ContactBox>()!;

    protected override void Frame()
    {
        var wanted = MainGame.MainPlayer.OrNone() is { } hero && Hides(hero.Collider.Bounds.Centre, _area.Bounds) ? Pale : 1;
        if (wanted == _alpha) return;
        _alpha += Math.Clamp(wanted - _alpha, -FadeSpeed * Clock.Delta, FadeSpeed * Clock.Delta);
        Node.SetAlpha(_alpha, isRecursive: true);
    }

    private static bool Hides(Vector2 hero, Bounds area) =>
        area.Holds(hero) || (area.Touches(new(hero.X, hero.Y, hero.X, hero.Y), Near) && Contacts.In(area, Cache.Colliders, LayerMasks.Enemy) > 0);
}
