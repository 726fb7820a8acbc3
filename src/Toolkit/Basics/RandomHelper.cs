namespace WildFive;

/// <summary>A bag of choices, walked through in turn; shuffled anew after each pass, it never gives the same choice twice in a row.</summary>
public sealed class RandomHelper
{
    private readonly int[] _choices;
    private readonly bool _shuffle;

    public RandomHelper(int choiceCount, bool random = true, bool shuffle = true) : this(choiceCount.ToIndices(), shuffle)
    {
        if (random) _choices.Shuffle();
    }

    /// <summary>The array becomes the bag itself, in its order.</summary>
    public RandomHelper(int[] choices, bool shuffle = true) => (_choices, _shuffle) = (choices, shuffle);

    public int CurrentIndex { get; private set; }

    private int Last => _choices.Length - 1;

    /// <summary>Any choice, without taking it; -1 from an empty bag, as with <see cref="GetStep"/>.</summary>
    public int Get() => _choices.Length == 0 ? -1 : _choices.GetRandom();

    public int GetStep()
    {
        if (_choices.Length <= 1) return _choices.Length == 0 ? -1 : _choices[0];
        var item = _choices[CurrentIndex];
        if (CurrentIndex < Last) CurrentIndex++;
        else EndPass(item);
        return item;
    }

    /// <summary>Comes next, even if it was taken in this pass already.</summary>
    public void SetNextChoice(int choice)
    {
        var at = Array.IndexOf(_choices, choice);
        if (at < 0 || _choices[CurrentIndex] == choice) return;
        if (at < CurrentIndex) CurrentIndex--;
        Swap(CurrentIndex, at);
    }

    /// <summary>Counts as taken in this pass; the others keep their order.</summary>
    public void SkipChoice(int choice)
    {
        if (_choices.Length == 0) return;
        if (CurrentIndex == Last)
        {
            if (_choices[CurrentIndex] == choice) EndPass(choice);
            return;
        }
        var at = Array.IndexOf(_choices, choice, CurrentIndex);
        if (at < 0) return;
        Array.Copy(_choices, CurrentIndex, _choices, CurrentIndex + 1, at - CurrentIndex);
        _choices[CurrentIndex++] = choice;
    }

    public void Restart(bool shuffle = true)
    {
        if (shuffle) _choices.Shuffle();
        CurrentIndex = 0;
    }

    public string Serialize() => string.Join(',', _choices.Prepend(CurrentIndex));

    public static RandomHelper Deserialize(string json, bool shuffle = true)
    {
        var numbers = json.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(n => n.ToInt(0)).ToArray();
        return new RandomHelper(numbers[1..], shuffle) { CurrentIndex = Math.Clamp(numbers[0], 0, Math.Max(0, numbers.Length - 2)) };
    }

    public override string ToString() => $"{{{string.Join(", ", _choices.Select((c, i) => i == CurrentIndex ? $"<b>{c}</b>" : $"{c}"))}}}";

    private void EndPass(int last)
    {
        CurrentIndex = 0;
        if (!_shuffle || _choices.Length < 2) return;
        _choices.Shuffle();
        if (_choices[0] == last) Swap(0, Chance.Whole(1, _choices.Length));
    }

    private void Swap(int a, int b) => (_choices[a], _choices[b]) = (_choices[b], _choices[a]);
}
