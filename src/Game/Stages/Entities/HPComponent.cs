namespace WildFive;

/// <summary>Counts health, mana or shield down and up again.</summary>
public class HPComponent
{
    private int _count;

    public event Callback<HPComponent>? OnChangedCallback;

    public int Total { get; private set; }

    /// <summary>Kept between 0 and the total. A counter with a negative total never changes.</summary>
    public virtual int Count
    {
        get => _count;
        set
        {
            if (Total >= 0) Store(Math.Clamp(value, 0, Total));
        }
    }

    public bool IsEmpty => _count <= 0;
    public bool IsFull => _count >= Total;
    public bool IsNotAvailable => Total < 0;
    public float NormalizedCount => _count <= 0 ? 0 : _count < Total ? (float)_count / Total : 1;
    public float RemainingPercentage => _count <= 0 ? 0 : _count < Total ? _count * 100f / Total : 100;

    /// <param name="startValue">Less than 0 for full.</param>
    public virtual void Construct(int total, int startValue) => (Total, _count) = (total, startValue < 0 ? total : startValue);

    /// <summary>What would be left of a blow.</summary>
    public int PenetrateCount(int amount) => Math.Max(amount - _count, 0);

    public void OnChanged() => OnChangedCallback?.Invoke(this);

    public override string ToString() => $"{_count}/{Total}";

    protected void Store(int count)
    {
        if (count == _count) return;
        _count = count;
        OnChanged();
    }
}

/// <summary>The hero's health: it can't get less while he is immortal.</summary>
public sealed class ExtraHPComponent : HPComponent
{
    public bool Damageable { get; set; } = true;

    public override int Count
    {
        get => base.Count;
        set
        {
            value = Math.Clamp(value, 0, Math.Max(Total, 0));
            if (value > base.Count || Damageable) Store(value);
        }
    }
}
