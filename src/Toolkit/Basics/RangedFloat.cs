namespace WildFive;

/// <summary>A tuned value that varies: any number from <see cref="Min"/> to <see cref="Max"/>.</summary>
public readonly record struct RangedFloat(float Min, float Max)
{
    public RangedFloat(float value) : this(value, value) { }

    public float Random => Chance.Between(Min, Max);

    public bool IsInRange(float value) => Min <= value && value <= Max;
}
