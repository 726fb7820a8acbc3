/*
 * Keeps an optional moment and carries it between the local record and the cloud as a save string.
 * It takes no part in merging by itself, so a group's SyncFunc has to do that.
 */
namespace WildFive;

/// <summary>A moment, or none. Merged only as a member of a group.</summary>
public sealed class DateTimeController(string key) : PropertyController(key)
{
    private DateTime? _dateTime;

    public DateTime? Value
    {
        get => _dateTime;
        set
        {
            // Only the ticks are compared, not the kind of time. Two absent moments are equal, and
            // an absent one differs from any other.
            if (_dateTime?.Ticks == value?.Ticks) return;
            _dateTime = value;
            Dirty = true;
        }
    }

    private string Text => _dateTime?.ToSaveString() ?? "";

    public override void SetDefault() => Value = null;
    public override void ReadCloud() => Value = CloudHelper.GetDateTime(_key);
    public override void WriteCloud() => CloudHelper.SetDateTime(_key, _dateTime);

    public override bool WriteCloud2()
    {
        // Compared as texts, with no moment standing as an empty one.
        if (Text.IsEquals2(CloudHelper.GetString(_key, null))) return false;
        WriteCloud();
        return true;
    }

    public override bool SyncCloud() => false;
    public override string Serialize() => $"{_key}:{Text}";
    public override void Deserialize(KeyValueList list) => Value = list.GetDateTime(_key);
}
