namespace WildFive.Engine;

/// <summary>A number that is drawn anew each time, between two ends.</summary>
public readonly record struct Spread(float From, float To)
{
    public static implicit operator Spread(float fixedValue) => new(fixedValue, fixedValue);
    public static implicit operator Spread((float From, float To) ends) => new(ends.From, ends.To);

    internal float Draw(Dice dice) => From == To ? From : dice.Between(From, To);
}
