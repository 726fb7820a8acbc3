namespace WildFive;

/// <summary>What is kept in the cloud as one text. Without a rule of its own it is not merged.</summary>
public abstract class TextController(string key) : PropertyController(key)
{
    public abstract string JsonValue { get; }

    public override void ReadCloud() => Read(CloudHelper.GetString(_key, null));
    public override void WriteCloud() => CloudHelper.SetString(_key, JsonValue);

    public override bool WriteCloud2()
    {
        if (JsonValue.IsEquals2(CloudHelper.GetString(_key, null))) return false;
        WriteCloud();
        return true;
    }

    public override bool SyncCloud() => false;
    public override string Serialize() => $"{_key}:{JsonValue}";
    public override void Deserialize(KeyValueList list) => Read(list.GetString(_key, ""));

    protected abstract void Read(string? text);
}
