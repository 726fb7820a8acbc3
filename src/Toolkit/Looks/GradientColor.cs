namespace WildFive;

/// <summary>So many colours, evenly from a first to a last.</summary>
public sealed class GradientColor(Colour start, Colour end, int count = 0)
{
    public GradientColor() : this(Colour.White, Colour.White) { }

    public int Count { get; set; } = count;

    public Colour Get(int index) => index <= 0 ? start : index >= Count - 1 ? end : Colour.Mix(start, end, index / (Count - 1f));
}
