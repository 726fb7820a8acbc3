namespace WildFive;

public enum AnimationEventType { ChickenPeck, ClexReverseAttack, ClexFinishAttack }

/// <summary>Passes on the moments of a clip to the one who listens now.</summary>
public sealed class AnimationEventHandler : Component, IClipListener
{
    public Callback<AnimationEventType>? Callback { get; set; }

    public void OnTrigger(AnimationEventType type) => Callback?.Invoke(type);

    void IClipListener.ClipReached(string moment, int value)
    {
        if (Enum.TryParse<AnimationEventType>(moment, out var type)) OnTrigger(type);
    }
}
