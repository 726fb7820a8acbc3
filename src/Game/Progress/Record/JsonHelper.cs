/*
 * Turns the bracketed text of a record into pairs, single values or plain items, and items back
 * into text. GetKeyValues walks a whole record once and fills a KeyValueList, while GetValue
 * searches the raw text for one key, and GetInt, GetFloat and GetBool build on that. ToArray
 * splits a flat list, and Serialize writes the bracketed form that these readers take. No state is
 * kept between calls.
 */
namespace WildFive;

/// <summary>Reads and writes the short texts of saved records: "[a:1,b:[2,3]]". Nothing is quoted or escaped, and no text is too broken to be read.</summary>
public static class JsonHelper
{
    public const char Open = '[', Close = ']', Join = ':', Separator = ',', Space = ' ';

    /// <summary>A value in brackets keeps them.</summary>
    public static KeyValueList GetKeyValues(string? text)
    {
        // The loop is in one of three states: looking for a key, looking for the start of its
        // value, or inside the value. In "[a:1,b:[2,3]]" the comma at 4 ends "1", and the bracket
        // at 11 brings depth back to 0 and ends "[2,3]".
        var list = new KeyValueList();
        if (text == null) return list;
        string? key = null;
        int keyStart = -1, valueStart = -1, depth = 0;
        for (var i = 0; i < text.Length; i++)
        {
            var (c, isLast) = (text[i], i == text.Length - 1);
            if (key == null)
            {
                if (keyStart < 0)
                {
                    // The last bracket of a record may begin a key here, but with no ':' after it
                    // that key is never finished and adds nothing.
                    if (c is not (Space or Open or Separator)) keyStart = i;
                }
                else if (c == Join) key = text[keyStart..i].TrimEnd(Space);
                continue;
            }
            string value;
            if (valueStart < 0)
            {
                if (c == Space) continue;
                if (c is not (Separator or Close) && !isLast)
                {
                    (valueStart, depth) = (i, c == Open ? 1 : 0);
                    continue;
                }
                // A key with nothing behind its ':' is still a pair: "[a:,b:1]" gives "a" an empty
                // value.
                value = "";
            }
            else if (depth == 0)
            {
                if (c is not (Separator or Close) && !isLast) continue;
                value = text[valueStart..i].TrimEnd(Space);
            }
            else
            {
                // Commas do not end a value while a bracket is open. If it is never closed, the
                // loop runs out and the pair is not added.
                depth += c == Open ? 1 : c == Close ? -1 : 0;
                if (depth > 0) continue;
                value = text[valueStart..(i + 1)];
            }
            list.Add(key, value);
            (key, keyStart, valueStart, depth) = (null, -1, -1, 0);
        }
        return list;
    }

    /// <summary>The first one of that key, at any depth; without its brackets. Empty when there is none.</summary>
    public static string GetValue(string text, string key)
    {
        for (var from = 0; from < text.Length;)
        {
            var at = text.IndexOf(key, from, StringComparison.Ordinal);
            // An empty key would match at every position, so it is turned away here.
            if (at < 0 || key.Length == 0) return "";
            // A match must begin a word. The end of a longer key, such as "a1" in "xa1", is passed
            // over.
            if (at > 0 && text[at - 1] is not (Open or Separator or Space))
            {
                from = at + key.Length + 1;
                continue;
            }
            var after = SkipSpaces(text, at + key.Length);
            if (after == text.Length) return "";
            if (text[after] == Join) return ValueAt(text, SkipSpaces(text, after + 1));
            // Only the beginning of a longer key was met. Looking for "b1" in "[b13:4,b1:7]", the
            // match at 1 is followed by '3', so the search goes on from 4 and finds "7".
            from = after + 1;
        }
        return "";
    }

    /// <summary>
    /// An empty value counts as missing, just as an absent key does.
    /// </summary>
    public static int GetInt(string text, string key, int missing) => GetValue(text, key) is { Length: > 0 } value ? value.ToInt(missing) : missing;
    public static float GetFloat(string text, string key, float missing) => GetValue(text, key) is { Length: > 0 } value ? value.ToFloat(missing) : missing;
    public static bool GetBool(string text, string key, bool missing) => GetInt(text, key, missing ? 1 : 0) > 0;

    /// <summary>Plain values.</summary>
    public static string[] ToArray(string? text)
    {
        // "[1,2]" gives "1" at the comma and "2" at the closing bracket. Spaces before an item are
        // skipped, those behind it stay.
        var items = new List<string>();
        if (text == null) return [];
        var start = -1;
        for (var i = 0; i < text.Length; i++)
        {
            if (start < 0)
            {
                if (text[i] is not (Open or Space)) start = i;
                if (start < 0 || i < text.Length - 1) continue;
                break; // one that begins with the last letter is lost
            }
            if (text[i] is not (Separator or Close) && i < text.Length - 1) continue;
            items.Add(text[start..i]);
            start = -1;
        }
        return [.. items];
    }

    public static void Deserialize(string? text, List<int> list, int missing)
    {
        // Cleared before the text is looked at, so null or empty text leaves an empty list and no
        // old items.
        list.Clear();
        if (!string.IsNullOrEmpty(text)) list.AddRange(ToArray(text).Select(item => item.ToInt(missing)));
    }

    /// <summary>Empty for no items.</summary>
    public static string Serialize<T>(IEnumerable<T>? items) => Serialize(items, static item => FormattableString.Invariant($"{item}"));

    public static string Serialize<T>(IEnumerable<T>? items, Func<T, string> toText)
    {
        // The items are gone through here and again by Any below, so pass a sequence that can be
        // read twice.
        var text = string.Join(Separator, (items ?? []).Select(toText));
        return items?.Any() == true ? $"{Open}{text}{Close}" : "";
    }

    private static int SkipSpaces(string text, int from)
    {
        while (from < text.Length && text[from] == Space) from++;
        return from;
    }

    private static string ValueAt(string text, int start)
    {
        if (start >= text.Length) return "";
        var end = start;
        if (text[start] != Open)
        {
            while (end < text.Length && text[end] is not (Separator or Close)) end++;
            return text[start..end].TrimEnd(Space);
        }
        // The step comes before the test, so the opening bracket is not counted twice. Without a
        // closing one the value reaches to the end of the text.
        for (var depth = 1; ++end < text.Length;)
        {
            depth += text[end] == Open ? 1 : text[end] == Close ? -1 : 0;
            if (depth == 0) break;
        }
        return text[(start + 1)..end];
    }
}
