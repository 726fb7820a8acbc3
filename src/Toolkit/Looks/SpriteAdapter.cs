namespace WildFive;

/// <summary>Lets code set the sprite of a view that it was given.</summary>
public sealed class SpriteAdapter(SpriteView spriteRenderer) : Component
{
    public Sprite? Sprite
    {
        get => spriteRenderer.Sprite;
        set => spriteRenderer.Sprite = value;
    }
}
