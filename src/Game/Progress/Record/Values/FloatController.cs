/*
 * Keeps one fractional number and merges it by GameData.SyncFloatMax unless the caller brings
 * another rule.
 */
namespace WildFive;

public sealed class FloatController(string key, float defaultValue, Func<float, float, float>? syncFunc = null)
    : GenericController<float>(key, defaultValue, syncFunc ?? GameData.SyncFloatMax)
{
    public override float CloudValue => CloudHelper.GetFloat(_key, _defaultValue);

    public override void WriteCloud() => CloudHelper.SetFloat(_key, _value);
    /// <summary>
    /// Written with a point in every culture, because a comma would end the value.
    /// </summary>
    public override string Serialize() => FormattableString.Invariant($"{_key}:{_value}");
    public override void Deserialize(KeyValueList list) => Value = list.GetFloat(_key, _defaultValue);
}
