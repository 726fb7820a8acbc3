namespace WildFive;

/// <summary>Looks that code gives to pictures and takes away again.</summary>
public static class MaterialFactory
{
    public static readonly Material UILocked = new(Look.Grey, shared: true), UIDisabled = new(Look.Grey, shared: true) { Colour = new(0.8f, 0.8f, 0.8f) };
    public static readonly Material Flash = new(Look.Flash, shared: true), SpriteDefault = new();
}
