namespace WildFive.Content;

/// <summary>A value that may move while its voice sounds.</summary>
internal readonly record struct Glide(double From, double To)
{
    public static implicit operator Glide(double steady) => new(steady, steady);

    /// <summary>In equal ratios, as pitches are heard; through 0 there are none, so in a straight line.</summary>
    public double At(double share)
    {
        if (From == To) return From;
        return From > 0 && To > 0 ? From * Math.Pow(To / From, share) : From + (To - From) * share;
    }
}
