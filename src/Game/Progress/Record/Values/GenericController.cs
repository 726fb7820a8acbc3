/*
 * Keeps a value beside its default and does the comparing, writing and merging that its subclasses
 * share. They supply the access to the cloud and the text form. Assigning Value raises Dirty only
 * when the value differs.
 */
namespace WildFive;

/// <summary>One value of a plain kind.</summary>
public abstract class GenericController<T> : PropertyController
{
    protected T _defaultValue, _value;

    /// <summary>
    /// Sets the fields and not Value, so a new object does not raise Dirty.
    /// </summary>
    protected GenericController(string key, T defaultValue, Func<T, T, T>? syncFunc) : base(key) =>
        (_defaultValue, _value, SyncFunc) = (defaultValue, defaultValue, syncFunc);

    /// <summary>Gets the value here and the cloud's, when they differ.</summary>
    public Func<T, T, T>? SyncFunc { get; set; }

    public T Value
    {
        get => _value;
        set
        {
            if (Equals(_value, value)) return;
            _value = value;
            Dirty = true;
        }
    }

    public abstract T CloudValue { get; }

    /// <summary>Value and default at once.</summary>
    public void Construct(T defaultValue) => _defaultValue = _value = defaultValue;

    public override void SetDefault() => Value = _defaultValue;
    public override void ReadCloud() => Value = CloudValue;

    public override bool WriteCloud2()
    {
        if (Equals(_value, CloudValue)) return false;
        WriteCloud();
        return true;
    }

    public override bool SyncCloud()
    {
        var cloud = CloudValue;
        if (Equals(_value, cloud)) return false;
        // Kept because the next line may overwrite the value, and the result depends on the old
        // one.
        var before = _value;
        // SyncFunc must be set once this line is reached. With a rule that takes the greater, 3
        // here and 5 in the cloud give 5, no write and true; 5 here and 3 there give a write and
        // false.
        Value = SyncFunc!(_value, cloud);
        if (!Equals(cloud, _value)) WriteCloud();
        return !Equals(before, _value);
    }

    protected virtual bool Equals(T a, T b) => EqualityComparer<T>.Default.Equals(a, b);
}
