namespace WildFive;

// Lists and arrays of configuration: what is missing reads as the element's default.
public static partial class ExtensionMethods
{
    public static T? First<T>(this T[]? array) => array is { Length: > 0 } ? array[0] : default;
    public static T? Last<T>(this T[]? array) => array is { Length: > 0 } ? array[^1] : default;

    /// <summary>An index outside an array counts as its nearest end; outside a list there is nothing.</summary>
    public static T? Get<T>(this T[]? array, int index) => array is { Length: > 0 } ? array[Math.Clamp(index, 0, array.Length - 1)] : default;
    public static T? Get<T>(this List<T>? list, int index) => list != null && index >= 0 && index < list.Count ? list[index] : default;
    public static T? HardGet<T>(this T[]? array, int index) => array != null && !array.IsOutOfRange(index) ? array[index] : default;

    /// <summary>The element, or the nearest one before it that is there.</summary>
    public static T? TryGet<T>(this T[]? array, int index)
    {
        if (array is not { Length: > 0 }) return default;
        for (var i = Math.Min(index, array.Length - 1); i > 0; i--)
            if (array[i] != null) return array[i];
        return array[0];
    }

    public static T? GetRandom<T>(this T[]? array) => array is { Length: > 0 } ? array[Chance.Whole(0, array.Length)] : default;

    public static T? RemoveFirst<T>(this List<T>? list)
    {
        if (list is not { Count: > 0 }) return default;
        var first = list[0];
        list.RemoveAt(0);
        return first;
    }

    public static int GetCount<T>(this List<T>? list) => list?.Count ?? 0;
    public static int GetLength<T>(this T[]? array) => array?.Length ?? 0;
    public static bool IsNullOrEmpty<T>(this List<T>? list) => list is not { Count: > 0 };
    public static bool IsNullOrEmpty<T>(this FixedList<T>? list) => list is not { Count: > 0 };
    public static bool IsNullOrEmpty<T>(this T[]? array) => array is not { Length: > 0 };
    public static bool IsOutOfRange<T>(this T[] array, int index) => index < 0 || index >= array.Length;
    public static bool CheckUnique<T>(this List<T> list) => list.Distinct().Count() == list.Count;

    public static int[] ToIndices(this int n) => Enumerable.Range(0, n).ToArray();

    public static void Add<T>(this List<T> list, params T[] elements) => list.AddRange(elements);

    public static void AddIfNotExist<T>(this List<T> list, T element)
    {
        if (!list.Contains(element)) list.Add(element);
    }

    /// <summary>Keeps a sorted list sorted, equal elements in the order they came.</summary>
    public static void Insert<T>(this List<T> list, T item, Comparison<T> comparison)
    {
        var at = list.FindIndex(e => comparison(item, e) < 0);
        list.Insert(at < 0 ? list.Count : at, item);
    }

    public static T[] AddElement<T>(this T[] array, T element) => [.. array, element];

    /// <summary>The same array when its length is right, else a new one that keeps what fits.</summary>
    public static T[] MaintainSize<T>(this T[]? array, int size)
    {
        if (array?.Length != size) Array.Resize(ref array, size);
        return array;
    }

    public static void Shuffle(this int[] array) => Shuffle((IList<int>)array);
    public static void Shuffle<T>(this List<T> list) => Shuffle((IList<T>)list);

    public static string ToString2<T>(this T[]? array) => array == null ? "(null)" : $"[{string.Join(", ", array)}]";
    public static string ToString2<T>(this List<T>? list) => list == null ? "(null)" : $"[{string.Join(", ", list)}]";

    /// <summary>Each further element is written through the format: ", {0}".</summary>
    public static string ToString<T>(this List<T>? list, string joinFormat) => list == null
        ? "(null)"
        : string.Concat(list.Select((element, i) => i == 0 ? $"{element}" : string.Format(joinFormat, element)));

    private static void Shuffle<T>(IList<T> list)
    {
        if (list.Count == 2 && Chance.Share() > 0.5f) (list[0], list[1]) = (list[1], list[0]);
        if (list.Count <= 2) return;
        for (var i = 0; i < list.Count; i++)
        {
            var other = Chance.Whole(0, list.Count);
            (list[i], list[other]) = (list[other], list[i]);
        }
    }
}
