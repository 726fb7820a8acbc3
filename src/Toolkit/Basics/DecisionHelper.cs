namespace WildFive;

/// <summary>A weighted draw in which choices can be forced: the last one pushed comes first.</summary>
public sealed class DecisionHelper(int count = 10) : WeightedRandomHelper(count)
{
    private Stack<int>? _preferredChoices;

    public bool HasChoice => TotalWeight > 0;

    public void Push(int choice) => (_preferredChoices ??= new()).Push(choice);

    public int Select() => _preferredChoices is { Count: > 0 } ? _preferredChoices.Pop() : Get();
}
