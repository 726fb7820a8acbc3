/*
 * Keeps one text and merges it with the cloud's. When only one side has text, that side wins;
 * SyncFunc is asked only when both have some.
 */
namespace WildFive;

/// <summary>No text and an empty one are the same, and give way to any other.</summary>
public sealed class StringController(string key, string defaultValue, Func<string, string, string>? syncFunc = null)
    : GenericController<string>(key, defaultValue, syncFunc)
{
    public override string CloudValue => CloudHelper.GetString(_key, _defaultValue) ?? "";

    public override void WriteCloud() => CloudHelper.SetString(_key, _value);

    public override bool SyncCloud()
    {
        var cloud = CloudValue;
        if (_value.Length == 0)
        {
            Value = cloud;
            return cloud.Length > 0;
        }
        // Without a rule the text from here wins and overwrites the cloud's.
        if (cloud.Length > 0 && SyncFunc != null) return base.SyncCloud();
        WriteCloud();
        return false;
    }

    /// <summary>
    /// The text goes in as it is, so it must hold no comma or closing bracket, where the reader
    /// would end it.
    /// </summary>
    public override string Serialize() => $"{_key}:{_value}";
    public override void Deserialize(KeyValueList list) => Value = list.GetString(_key, _defaultValue) ?? "";

    protected override bool Equals(string a, string b) => a.IsEquals2(b);
}
