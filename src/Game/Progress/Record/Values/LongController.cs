/*
 * Keeps one 64-bit whole number under its key and merges it by GameData.SyncLongMax unless the
 * caller brings another rule.
 */
namespace WildFive;

public sealed class LongController(string key, long defaultValue, Func<long, long, long>? syncFunc = null)
    : GenericController<long>(key, defaultValue, syncFunc ?? GameData.SyncLongMax)
{
    public override long CloudValue => CloudHelper.GetLong(_key, _defaultValue);

    public override void WriteCloud() => CloudHelper.SetLong(_key, _value);
    public override string Serialize() => $"{_key}:{_value}";
    public override void Deserialize(KeyValueList list) => Value = list.GetLong(_key, _defaultValue);
}
