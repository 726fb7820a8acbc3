namespace WildFive.Engine;

public enum StartColourMode
{
    Colour,

    /// <summary>Follows the gradient while the emitter plays.</summary>
    Gradient,

    /// <summary>Somewhere between both colours.</summary>
    TwoColours,

    /// <summary>Somewhere between both gradients, which follow the time of the emitter.</summary>
    TwoGradients,

    /// <summary>Any place of the gradient.</summary>
    RandomColour,
}

/// <summary>The colour with which a particle begins.</summary>
public sealed record StartColour(StartColourMode Mode, Colour Colour, Colour OtherColour = default, Gradient? Gradient = null, Gradient? OtherGradient = null)
{
    public static implicit operator StartColour(Colour colour) => new(StartColourMode.Colour, colour);

    public static StartColour Between(Colour one, Colour other) => new(StartColourMode.TwoColours, one, other);
    public static StartColour Between(Gradient one, Gradient other) => new(StartColourMode.TwoGradients, Colour.White, Colour.White, one, other);
    public static StartColour OverTime(Gradient gradient) => new(StartColourMode.Gradient, Colour.White, Colour.White, gradient);
    public static StartColour AnyOf(Gradient gradient) => new(StartColourMode.RandomColour, Colour.White, Colour.White, gradient);

    /// <summary>Each particle takes one of these.</summary>
    public static StartColour OneOf(params Colour[] colours) => AnyOf(Gradient.Steps(colours));

    /// <param name="time">How far the emitter has come, from 0 to 1.</param>
    internal Colour Draw(Dice dice, float time) => Mode switch
    {
        StartColourMode.Gradient => Gradient!.At(time),
        StartColourMode.TwoColours => Colour.Mix(Colour, OtherColour, dice.Share()),
        StartColourMode.TwoGradients => Colour.Mix(Gradient!.At(time), OtherGradient!.At(time), dice.Share()),
        StartColourMode.RandomColour => Gradient!.At(dice.Share()),
        _ => Colour,
    };
}
