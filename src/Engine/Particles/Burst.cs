namespace WildFive.Engine;

/// <summary>So many particles at once, a while after the emitter began. Between two counts, both possible, chance decides.</summary>
public readonly record struct Burst(float From, float To, float After = 0)
{
    public Burst(float count) : this(count, count) { }

    internal int Draw(Dice dice) => dice.Whole((int)MathF.Round(From), (int)MathF.Round(To) + 1);
}
