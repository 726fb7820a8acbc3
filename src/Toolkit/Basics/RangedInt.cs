namespace WildFive;

/// <summary>A tuned value that varies. <see cref="Random"/> never gives <see cref="Max"/>, though it lies in the range.</summary>
public readonly record struct RangedInt(int Min, int Max)
{
    public RangedInt(int value) : this(value, value) { }

    public int Random => Chance.Whole(Min, Max);

    public bool IsInRange(int value) => Min <= value && value <= Max;
}
