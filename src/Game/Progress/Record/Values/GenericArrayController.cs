/*
 * Keeps a fixed number of values under one key and stores them as a single bracketed text. Changes
 * go through SetValue, which raises Dirty only for a real difference. Subclasses supply the
 * comparison and the reading of one item.
 */
namespace WildFive;

/// <summary>As many values as there are stages, costumes or the like, each merged by itself.</summary>
public abstract class GenericArrayController<T> : TextController
{
    private readonly T[] _values;
    private readonly Func<T, T, T> _syncFunc;

    protected readonly T _defaultValue;

    protected GenericArrayController(string key, int length, T defaultValue, Func<T, T, T> syncFunc) : base(key)
    {
        (_defaultValue, _syncFunc, _values) = (defaultValue, syncFunc, new T[length]);
        // Filled directly and not by SetValue, so that creating the object does not raise Dirty.
        Array.Fill(_values, defaultValue);
    }

    public override string JsonValue => JsonHelper.Serialize(_values);

    public T GetValue(int index) => _values[index];

    public void SetValue(int index, T value)
    {
        if (Equals(_values[index], value)) return;
        _values[index] = value;
        Dirty = true;
    }

    /// <summary>Those that the text does not name stay as they are; an empty text sets them all back.</summary>
    public void SetValues(string? text)
    {
        if (string.IsNullOrEmpty(text))
        {
            SetDefault();
            return;
        }
        var items = JsonHelper.ToArray(text);
        // The shorter side sets the limit, so surplus items in the text are ignored.
        for (var i = 0; i < Math.Min(items.Length, _values.Length); i++) SetValue(i, GetElementValue(items[i]));
    }

    public override void SetDefault()
    {
        for (var i = 0; i < _values.Length; i++) SetValue(i, _defaultValue);
    }

    public override bool SyncCloud()
    {
        var text = CloudHelper.GetString(_key, null);
        // The cloud has nothing yet: it gets the values from here, which stay unchanged.
        if (string.IsNullOrEmpty(text))
        {
            WriteCloud();
            return false;
        }
        var items = JsonHelper.ToArray(text);
        var (changed, isWriteDue) = (false, false);
        for (var i = 0; i < Math.Min(items.Length, _values.Length); i++)
        {
            var (local, cloud) = (_values[i], GetElementValue(items[i]));
            if (Equals(local, cloud)) continue;
            // With a rule that takes the greater, [3,0] here and "[1,2]" in the cloud become
            // [3,2]. The second value changed here and the first in the cloud, so the text is
            // written and true returned.
            SetValue(i, _syncFunc(local, cloud));
            changed |= !Equals(local, _values[i]);
            isWriteDue |= !Equals(cloud, _values[i]);
        }
        // Written once after the loop, since the cloud holds the whole array as one text.
        if (isWriteDue) WriteCloud();
        return changed;
    }

    protected abstract bool Equals(T a, T b);
    protected abstract T GetElementValue(string text);

    protected override void Read(string? text) => SetValues(text);
}
