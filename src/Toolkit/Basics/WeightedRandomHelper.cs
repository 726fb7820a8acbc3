namespace WildFive;

/// <summary>Draws among choices by weight. A negative weight is a choice that is switched off and remembers its weight.</summary>
public class WeightedRandomHelper(int choiceCount = 10)
{
    private readonly float[] _weights = new float[choiceCount];

    /// <summary>The weights that take part in a draw.</summary>
    protected float TotalWeight
    {
        get
        {
            var total = 0f;
            foreach (var weight in _weights) total += Math.Max(0, weight);
            return total;
        }
    }

    public float GetWeight(int index) => _weights[index];
    public void SetWeight(int index, float weight) => _weights[index] = weight;
    public void RemoveChoice(int index) => _weights[index] = 0;

    public bool IsChoiceEnabled(int index) => _weights[index] > 0;

    public void SetChoiceEnabled(int index, bool enabled)
    {
        if (enabled ? _weights[index] < 0 : _weights[index] > 0) _weights[index] = -_weights[index];
    }

    /// <summary>The index of a choice, -1 when there is none.</summary>
    public int Get() => Draw(_weights, static w => w);

    public static int RandomChoice(int[]? weights) => weights == null ? -1 : Draw(weights, static w => w);

    /// <summary>The first item when no weight is above 0; none from an empty list.</summary>
    public static T? Choose<T>(IReadOnlyList<T> list) where T : IWeighted
    {
        var total = 0;
        foreach (var item in list) total += Math.Max(0, item.Weight);
        var rest = Chance.Whole(0, total);
        foreach (var item in list)
        {
            if (item.Weight > rest) return item;
            rest -= Math.Max(0, item.Weight);
        }
        return list.Count == 0 ? default : list[0];
    }

    public override string ToString() => $"{{{string.Join(", ", _weights.Select((w, i) => $"{i}:{w:0.00}"))}}}";

    // A draw on the border between two choices goes to the earlier one.
    private static int Draw<T>(T[] weights, Func<T, float> weigh)
    {
        var total = 0f;
        foreach (var weight in weights) total += Math.Max(0, weigh(weight));
        if (total <= 0) return -1;
        var rest = Chance.Share() * total;
        for (var i = 0; i < weights.Length; i++)
        {
            var weight = weigh(weights[i]);
            if (weight <= 0) continue;
            if (rest <= weight) return i;
            rest -= weight;
        }
        return -1;
    }
}
