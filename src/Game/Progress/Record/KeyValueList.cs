/*
 * Holds a record as an ordered list of text pairs and converts their values to and from numbers,
 * flags and moments. Deserialize and Serialize hand the text form to JsonHelper; the typed getters
 * go through GetString and the typed setters through SetValue. Lookups go through Find, which
 * scans from the front.
 */
namespace WildFive;

/// <summary>Pairs of a saved record, in their order. Of two with the same key the first one counts.</summary>
public sealed class KeyValueList
{
    private readonly List<KeyValue> _keyValues = [];

    public sealed class KeyValue(string key, string? value)
    {
        public string Key => key;
        public string? Value { get; set; } = value;

        public override string ToString() => $"\"{Key}\":{Value}";
    }

    public int Count => _keyValues.Count;

    public static KeyValueList Deserialize(string? text) => JsonHelper.GetKeyValues(text);

    public bool HasKey(string key) => Find(key) != null;
    /// <summary>
    /// Does not look for an earlier pair of that key. Use SetValue to replace a value.
    /// </summary>
    public void Add(string key, string? value) => _keyValues.Add(new(key, value));
    public void Clear() => _keyValues.Clear();

    public void Remove(string key)
    {
        // Takes out the first pair only, so a later one with the same key counts from then on.
        if (Find(key) is { } pair) _keyValues.Remove(pair);
    }

    public void SetValue(string key, string? value)
    {
        // Changed in place, so the pair keeps its position in the written text.
        if (Find(key) is { } pair) pair.Value = value;
        else Add(key, value);
    }

    /// <summary>
    /// Null means either no such pair or a pair without a value; HasKey tells them apart.
    /// </summary>
    public string? GetValue(string key) => Find(key)?.Value;

    // An empty value counts as none
    public string? GetString(string key, string? missing) => GetValue(key) is { Length: > 0 } value ? value : missing;
    public int GetInt(string key, int missing) => GetString(key, null) is { } value ? value.ToInt(missing) : missing;
    public long GetLong(string key, long missing) => GetString(key, null) is { } value ? value.ToLong(missing) : missing;
    public float GetFloat(string key, float missing) => GetString(key, null) is { } value ? value.ToFloat(missing) : missing;
    public bool GetBool(string key, bool missing) => GetInt(key, missing ? 1 : 0) > 0;
    public DateTime? GetDateTime(string key) => GetString(key, null)?.ToDateTime();

    public void SetString(string key, string? value) => SetValue(key, value);
    public void SetInt(string key, int value) => SetValue(key, $"{value}");
    public void SetLong(string key, long value) => SetValue(key, $"{value}");
    /// <summary>
    /// A decimal comma would be read as a separator: "1,5" would come back as "1".
    /// </summary>
    public void SetFloat(string key, float value) => SetValue(key, FormattableString.Invariant($"{value}"));
    public void SetBool(string key, bool value) => SetValue(key, value ? "1" : "0");

    public void SetDateTime(string key, DateTime? value)
    {
        if (value is { } time) SetValue(key, time.ToSaveString());
        else Remove(key);
    }

    /// <summary>
    /// The callback must not add or remove pairs, as ForEach throws when the list changes under it.
    /// </summary>
    public void Traverse(Action<string, string?> callback) => _keyValues.ForEach(pair => callback(pair.Key, pair.Value));

    /// <summary>
    /// A null value is written as nothing behind the ':' and comes back as an empty text.
    /// </summary>
    public string Serialize() => JsonHelper.Serialize(_keyValues, static pair => $"{pair.Key}{JsonHelper.Join}{pair.Value}");

    public override string ToString() => Serialize();

    private KeyValue? Find(string key) => _keyValues.Find(pair => pair.Key == key);
}
