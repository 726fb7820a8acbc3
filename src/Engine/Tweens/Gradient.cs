namespace WildFive.Engine;

public readonly record struct ColourKey(float Time, Colour Colour);
public readonly record struct AlphaKey(float Time, float Alpha);

/// <summary>A colour over time, from 0 to 1. Opacity has keys of its own; before the first key and after the last nothing changes.</summary>
public sealed class Gradient(ColourKey[] colours, params AlphaKey[] alphas)
{
    /// <summary>Evenly from one colour to the next, opacity too.</summary>
    public Gradient(params Colour[] colours)
        : this(colours.Select((c, i) => new ColourKey(Share(i, colours), c)).ToArray(),
            colours.Select((c, i) => new AlphaKey(Share(i, colours), c.A)).ToArray()) { }

    /// <summary>One colour after the other, each for the same time.</summary>
    public static Gradient Steps(params Colour[] colours) =>
        new(colours.SelectMany((c, i) => new ColourKey[] { new(i / (float)colours.Length, c), new((i + 1) / (float)colours.Length, c) }).ToArray());

    public ColourKey[] Colours => colours;
    public AlphaKey[] Alphas => alphas;

    public Colour At(float time) => ColourAt(time) with { A = AlphaAt(time) };

    private Colour ColourAt(float time)
    {
        if (colours.Length == 0) return Colour.White;
        if (time <= colours[0].Time) return colours[0].Colour;
        for (var i = 1; i < colours.Length; i++)
            if (time < colours[i].Time)
                return Colour.Mix(colours[i - 1].Colour, colours[i].Colour, (time - colours[i - 1].Time) / (colours[i].Time - colours[i - 1].Time));
        return colours[^1].Colour;
    }

    private float AlphaAt(float time)
    {
        if (alphas.Length == 0) return 1;
        if (time <= alphas[0].Time) return alphas[0].Alpha;
        for (var i = 1; i < alphas.Length; i++)
            if (time < alphas[i].Time)
                return float.Lerp(alphas[i - 1].Alpha, alphas[i].Alpha, (time - alphas[i - 1].Time) / (alphas[i].Time - alphas[i - 1].Time));
        return alphas[^1].Alpha;
    }

    private static float Share(int index, Colour[] colours) => colours.Length < 2 ? 0 : index / (colours.Length - 1f);
}
