namespace WildFive;

/// <summary>Earth that stands before characters grows pale over a hero whom it hides.</summary>
public sealed class Curtain : Component
{
    private const float Pale = 0.4f, FadeSpeed = 3; // a second

    private ContactBox _area = null!; // found when created
    private float _alpha = 1;

    protected override void Created() => _area = Node.Get<ContactBox>()!;

    protected override void Frame()
    {
        var wanted = MainGame.MainPlayer.OrNone() is { } hero && _area.Bounds.Holds(hero.Collider.Bounds.Centre) ? Pale : 1;
        if (wanted == _alpha) return;
        _alpha += Math.Clamp(wanted - _alpha, -FadeSpeed * Clock.Delta, FadeSpeed * Clock.Delta);
        Node.SetAlpha(_alpha, isRecursive: true);
    }
}
