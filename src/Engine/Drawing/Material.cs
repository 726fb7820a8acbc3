namespace WildFive.Engine;

/// <summary>What can be done to a view's colours. Each look but the plain one has a parameter of its own.</summary>
public enum Look
{
    Plain,

    /// <summary>Multiplied by the colour <see cref="Material.TintColour"/>.</summary>
    Tinted,

    /// <summary>White by the share <see cref="Material.FlashAmount"/>.</summary>
    Flash,

    /// <summary>Without colour: locked, out of use.</summary>
    Grey,

    /// <summary>The texture runs along by <see cref="Material.Speed"/> twentieths of its width a second, to the right when negative.</summary>
    Scrolling,

    /// <summary>The screen closes by the share <see cref="Material.Progress"/>.</summary>
    Wipe,
}

/// <summary>Changes how a view is coloured. Each view gets a copy of its own, unless the material is shared:
/// then a change shows on all of them.</summary>
public sealed class Material(Look look = Look.Plain, bool shared = false)
{
    public const string TintColour = "_TintColor", FlashAmount = "_FlashAmount", Speed = "_Speed", Progress = "_Progress";

    private Colour _tint = Colour.White;
    private float _number;

    public Look Look => look;

    public Colour Colour { get; set; } = Colour.White;

    /// <summary>For meshes, which have no picture of their own.</summary>
    public Texture? Texture { get; set; }

    public bool Has(string parameter) => parameter == NameOf(look);

    /// <summary>White, when it has no such colour.</summary>
    public Colour GetColour(string parameter) => Has(parameter) ? _tint : Colour.White;

    /// <summary>0, when it has no such number.</summary>
    public float GetNumber(string parameter) => Has(parameter) ? _number : 0;

    public void Set(string parameter, Colour colour)
    {
        if (Has(parameter)) _tint = colour;
    }

    public void Set(string parameter, float number)
    {
        if (Has(parameter)) _number = number;
    }

    internal Material ForOneView() => shared ? this : new(look) { Colour = Colour, Texture = Texture, _tint = _tint, _number = _number };

    internal uint Fx => look switch
    {
        Look.Flash => new Colour(_number, 0, 0, 0).Packed,
        Look.Grey => new Colour(0, 1, 0, 0).Packed,
        _ => 0,
    };

    internal Colour Worn => Colour * _tint;

    /// <summary>How far a texture of that width has run along.</summary>
    internal float Shift(Texture? texture) => look == Look.Scrolling && texture is { Repeats: true } ? (float)(Clock.Now * _number / 20 % 1) : 0;

    /// <summary>Half of the picture's height that is still seen, in a circle. At 2.05 it reaches the corners.</summary>
    internal float Radius => 2.05f * (1 - _number);

    private static string NameOf(Look look) => look switch
    {
        Look.Tinted => TintColour,
        Look.Flash => FlashAmount,
        Look.Scrolling => Speed,
        Look.Wipe => Progress,
        _ => "",
    };
}
