namespace WildFive;

/// <summary>Leads sprites through a gradient each time it is switched on, and leaves them in its last colour.</summary>
public sealed class AutoSpriteGradient(float duration, Gradient gradient, params SpriteView[] spriteRenderers) : Component // duration in s
{
    private float _time;

    protected override void SwitchedOn() => _time = 0;

    protected override void Frame()
    {
        if (_time >= duration) return;
        _time += Clock.Delta;
        foreach (var sprite in spriteRenderers) sprite.Tint = gradient.At(_time / duration);
    }
}
