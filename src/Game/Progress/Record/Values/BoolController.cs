/*
 * Keeps one flag, written as 1 or 0 in the local text, and merges it with the cloud's by
 * GameData.SyncBoolTrue unless the caller brings another rule.
 */
namespace WildFive;

public sealed class BoolController(string key, bool defaultValue, Func<bool, bool, bool>? syncFunc = null)
    : GenericController<bool>(key, defaultValue, syncFunc ?? GameData.SyncBoolTrue)
{
    public override bool CloudValue => CloudHelper.GetBool(_key, _defaultValue);

    public override void WriteCloud() => CloudHelper.SetBool(_key, _value);
    public override string Serialize() => $"{_key}:{(_value ? 1 : 0)}";
    public override void Deserialize(KeyValueList list) => Value = list.GetBool(_key, _defaultValue);
}
