namespace WildFive;

/// <summary>What stands before characters grows pale over a hero whom it hides.</summary>
public sealed class Curtain : Component
{
    private const float Pale = 0.4f, FadeSpeed = 3; // a second

    private float _alpha = 1;

    protected override void Frame()
    {
        var hides = MainGame.MainPlayer.OrNone() is { } hero && Node.Get<ContactBox>()!.Bounds.Holds(hero.Collider.Bounds.Centre);
        var wanted = hides ? Pale : 1;
        if (wanted == _alpha) return;
        _alpha += Math.Clamp(wanted - _alpha, -FadeSpeed * Clock.Delta, FadeSpeed * Clock.Delta);
        Node.SetAlpha(_alpha, isRecursive: true);
    }
}
