namespace WildFive;

/// <summary>Seconds of game time since it was made.</summary>
public sealed class Timer : Component
{
    public float Time { get; private set; }

    protected override void Frame() => Time += Clock.Delta;
}
