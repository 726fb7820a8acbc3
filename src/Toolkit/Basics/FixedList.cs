using System.Diagnostics;

namespace WildFive;

/// <summary>A list that never grows, so that a search does not allocate.</summary>
public sealed class FixedList<T>(int capacity = 10)
{
    /// <summary>As long as the capacity; what lies behind <see cref="Count"/> is old.</summary>
    public T[] Array { get; } = new T[capacity];
    public int Count { get; private set; }

    public T this[int index]
    {
        get => Array[index];
        set => Array[index] = value;
    }

    /// <summary>A full list refuses the element.</summary>
    public void Add(T element)
    {
        if (!IsFull) Array[Count++] = element;
    }

    /// <summary>Keeps a sorted list sorted, equal elements in the order they came. A full list drops its last element.</summary>
    public void Insert(T element, Comparison<T> comparison)
    {
        var at = Count;
        while (at > 0 && comparison(Array[at - 1], element) > 0) at--;
        if (IsFull && at == Count) return;
        if (Count < Array.Length) Count++;
        System.Array.Copy(Array, at, Array, at + 1, Count - 1 - at);
        Array[at] = element;
    }

    /// <summary>The default of an empty list.</summary>
    public T? RemoveFirst()
    {
        if (Count == 0) return default;
        var first = Array[0];
        System.Array.Copy(Array, 1, Array, 0, --Count);
        return first;
    }

    public void Clear() => Count = 0;

    public T[] ToArray() => Array[..Count];

    public override string ToString() => $"[{string.Join(", ", ToArray())}]";

    private bool IsFull
    {
        get
        {
            Debug.WriteLineIf(Count == Array.Length, $"A list of {Array.Length} is full.");
            return Count == Array.Length;
        }
    }
}
