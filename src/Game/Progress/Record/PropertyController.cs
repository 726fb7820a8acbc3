namespace WildFive;

/// <summary>A saved value: knows its key, its default, and what becomes of it when another device has written the cloud's record.</summary>
public abstract class PropertyController(string key = "")
{
    protected readonly string _key = key;

    /// <summary>Something has changed since the last save.</summary>
    public static bool Dirty { get; set; }

    /// <summary>Never leaves this device.</summary>
    public bool LocalOnly { get; set; }

    public abstract void SetDefault();
    public abstract void ReadCloud();
    public abstract void WriteCloud();

    /// <summary>Only what differs; tells whether anything did.</summary>
    public abstract bool WriteCloud2();

    /// <summary>Merges both sides; tells whether the value here has changed.</summary>
    public abstract bool SyncCloud();

    public abstract string Serialize();
    public abstract void Deserialize(KeyValueList list);
}
