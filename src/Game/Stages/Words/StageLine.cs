namespace WildFive;

/// <summary>A line of a stage: a word, its numbers in tiles, its options, and for areas and waves the lines below it.</summary>
public sealed class StageLine(int number, PieceKind kind, float[] numbers)
{
    private readonly Dictionary<string, object> _options = [];

    public int Number => number;
    public PieceKind Kind => kind;
    public IReadOnlyList<float> Numbers => numbers;
    public List<StageLine> Inside { get; } = [];

    /// <summary>An option as it was written, else its default.</summary>
    public object this[string option]
    {
        get => _options.GetValueOrDefault(option) ?? kind[option];
        set => _options[option] = value;
    }

    /// <summary>Empty for a piece without a name.</summary>
    public string Name => kind.ContainsKey("name") ? Get<string>("name") : "";

    public T Get<T>(string option) => (T)this[option];
}
