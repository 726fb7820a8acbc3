/*
 * Keeps one whole number under its key and merges it with the cloud's by GameData.SyncIntMax
 * unless the caller brings another rule.
 */
namespace WildFive;

public sealed class IntController(string key, int defaultValue, Func<int, int, int>? syncFunc = null)
    : GenericController<int>(key, defaultValue, syncFunc ?? GameData.SyncIntMax)
{
    public override int CloudValue => CloudHelper.GetInt(_key, _defaultValue);

    public override void WriteCloud() => CloudHelper.SetInt(_key, _value);
    public override string Serialize() => $"{_key}:{_value}";
    public override void Deserialize(KeyValueList list) => Value = list.GetInt(_key, _defaultValue);
}
