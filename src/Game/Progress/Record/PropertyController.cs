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

/// <summary>One value of a plain kind.</summary>
public abstract class GenericController<T> : PropertyController
{
    protected T _defaultValue, _value;

    protected GenericController(string key, T defaultValue, Func<T, T, T>? syncFunc) : base(key) => (_defaultValue, _value, SyncFunc) = (defaultValue, defaultValue, syncFunc);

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
        var before = _value;
        Value = SyncFunc!(_value, cloud);
        if (!Equals(cloud, _value)) WriteCloud();
        return !Equals(before, _value);
    }

    protected virtual bool Equals(T a, T b) => EqualityComparer<T>.Default.Equals(a, b);
}

public sealed class BoolController(string key, bool defaultValue, Func<bool, bool, bool>? syncFunc = null) : GenericController<bool>(key, defaultValue, syncFunc ?? GameData.SyncBoolTrue)
{
    public override bool CloudValue => CloudHelper.GetBool(_key, _defaultValue);

    public override void WriteCloud() => CloudHelper.SetBool(_key, _value);
    public override string Serialize() => $"{_key}:{(_value ? 1 : 0)}";
    public override void Deserialize(KeyValueList list) => Value = list.GetBool(_key, _defaultValue);
}

public sealed class IntController(string key, int defaultValue, Func<int, int, int>? syncFunc = null) : GenericController<int>(key, defaultValue, syncFunc ?? GameData.SyncIntMax)
{
    public override int CloudValue => CloudHelper.GetInt(_key, _defaultValue);

    public override void WriteCloud() => CloudHelper.SetInt(_key, _value);
    public override string Serialize() => $"{_key}:{_value}";
    public override void Deserialize(KeyValueList list) => Value = list.GetInt(_key, _defaultValue);
}

public sealed class LongController(string key, long defaultValue, Func<long, long, long>? syncFunc = null) : GenericController<long>(key, defaultValue, syncFunc ?? GameData.SyncLongMax)
{
    public override long CloudValue => CloudHelper.GetLong(_key, _defaultValue);

    public override void WriteCloud() => CloudHelper.SetLong(_key, _value);
    public override string Serialize() => $"{_key}:{_value}";
    public override void Deserialize(KeyValueList list) => Value = list.GetLong(_key, _defaultValue);
}

public sealed class FloatController(string key, float defaultValue, Func<float, float, float>? syncFunc = null) : GenericController<float>(key, defaultValue, syncFunc ?? GameData.SyncFloatMax)
{
    public override float CloudValue => CloudHelper.GetFloat(_key, _defaultValue);

    public override void WriteCloud() => CloudHelper.SetFloat(_key, _value);
    public override string Serialize() => FormattableString.Invariant($"{_key}:{_value}");
    public override void Deserialize(KeyValueList list) => Value = list.GetFloat(_key, _defaultValue);
}

/// <summary>No text and an empty one are the same, and give way to any other.</summary>
public sealed class StringController(string key, string defaultValue, Func<string, string, string>? syncFunc = null) : GenericController<string>(key, defaultValue, syncFunc)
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
        if (cloud.Length > 0 && SyncFunc != null) return base.SyncCloud();
        WriteCloud();
        return false;
    }

    public override string Serialize() => $"{_key}:{_value}";
    public override void Deserialize(KeyValueList list) => Value = list.GetString(_key, _defaultValue) ?? "";

    protected override bool Equals(string a, string b) => a.IsEquals2(b);
}

/// <summary>A moment, or none. Merged only as a member of a group.</summary>
public sealed class DateTimeController(string key) : PropertyController(key)
{
    private DateTime? _dateTime;

    public DateTime? Value
    {
        get => _dateTime;
        set
        {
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
        if (Text.IsEquals2(CloudHelper.GetString(_key, null))) return false;
        WriteCloud();
        return true;
    }

    public override bool SyncCloud() => false;
    public override string Serialize() => $"{_key}:{Text}";
    public override void Deserialize(KeyValueList list) => Value = list.GetDateTime(_key);
}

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

/// <summary>A zone and one of its stages: "2-5".</summary>
public sealed class StageController(string key, int defaultValue) : TextController(key)
{
    private readonly int _defaultValue = defaultValue;

    public int Zone { get; private set; } = defaultValue;
    public int Stage { get; private set; } = defaultValue;

    public override string JsonValue => $"{Zone}-{Stage}";

    public void SetStage(int zone, int stage)
    {
        if ((Zone, Stage) == (zone, stage)) return;
        (Zone, Stage) = (zone, stage);
        Dirty = true;
    }

    public void SetStage(string? text)
    {
        GetStage(text, out var zone, out var stage);
        SetStage(zone, stage);
    }

    public void GetStage(string? text, out int zone, out int stage)
    {
        (zone, stage) = (_defaultValue, _defaultValue);
        if (text?.IndexOf('-') is not > 0) return;
        var at = text.IndexOf('-');
        (zone, stage) = (text[..at].ToInt(_defaultValue), text[(at + 1)..].ToInt(_defaultValue));
    }

    public override void SetDefault() => SetStage(_defaultValue, _defaultValue);

    protected override void Read(string? text) => SetStage(text);
}

/// <summary>As many values as there are stages, costumes or the like, each merged by itself.</summary>
public abstract class GenericArrayController<T> : TextController
{
    private readonly T[] _values;
    private readonly Func<T, T, T> _syncFunc;

    protected readonly T _defaultValue;

    protected GenericArrayController(string key, int length, T defaultValue, Func<T, T, T> syncFunc) : base(key)
    {
        (_defaultValue, _syncFunc, _values) = (defaultValue, syncFunc, new T[length]);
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
        for (var i = 0; i < Math.Min(items.Length, _values.Length); i++) SetValue(i, GetElementValue(items[i]));
    }

    public override void SetDefault()
    {
        for (var i = 0; i < _values.Length; i++) SetValue(i, _defaultValue);
    }

    public override bool SyncCloud()
    {
        var text = CloudHelper.GetString(_key, null);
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
            SetValue(i, _syncFunc(local, cloud));
            changed |= !Equals(local, _values[i]);
            isWriteDue |= !Equals(cloud, _values[i]);
        }
        if (isWriteDue) WriteCloud();
        return changed;
    }

    protected abstract bool Equals(T a, T b);
    protected abstract T GetElementValue(string text);

    protected override void Read(string? text) => SetValues(text);
}

public sealed class IntArrayController(string key, int length, int defaultValue, Func<int, int, int>? syncFunc = null) : GenericArrayController<int>(key, length, defaultValue, syncFunc ?? GameData.SyncIntMax)
{
    protected override bool Equals(int a, int b) => a == b;
    protected override int GetElementValue(string text) => text.ToInt(_defaultValue);
}

/// <summary>Values that belong together: of two devices one wins with all of them.</summary>
public sealed class CompositeController(params PropertyController[] propertyControllers) : PropertyController
{
    public Func<bool>? SyncFunc { get; set; }

    public override void SetDefault() => Array.ForEach(propertyControllers, static member => member.SetDefault());
    public override void ReadCloud() => Array.ForEach(propertyControllers, static member => member.ReadCloud());
    public override void WriteCloud() => Array.ForEach(propertyControllers, static member => member.WriteCloud());
    public override bool WriteCloud2() => propertyControllers.Count(static member => member.WriteCloud2()) > 0;
    public override bool SyncCloud() => SyncFunc?.Invoke() ?? propertyControllers.Count(static member => member.SyncCloud()) > 0;
    public override string Serialize() => string.Join(',', propertyControllers.Select(static member => member.Serialize()));
    public override void Deserialize(KeyValueList list) => Array.ForEach(propertyControllers, member => member.Deserialize(list));
}
