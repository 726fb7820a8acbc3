namespace WildFive;

/// <summary>Takes its node away when it has had its time.</summary>
public abstract class AutoDestroyBehaviour : Component
{
    /// <summary>Hears of the node just before it goes.</summary>
    public Callback<Node>? Callback { get; set; }

    protected void OnFinish()
    {
        Callback?.Invoke(Node);
        Node.Destroy();
    }
}

/// <summary>After some seconds of game time.</summary>
public sealed class AutoDestroy(float delay = 1) : AutoDestroyBehaviour
{
    protected override void Started() => Node.After(delay, OnFinish);
}

/// <summary>When its animation ends.</summary>
/// <param name="delay">Seconds; less than 0 takes the length of the clip. With exactly 0 it stays.</param>
public sealed class AutoDestroyAnimation(float delay = -1) : AutoDestroyBehaviour
{
    private float _delay = delay;

    public void SetDelay(float delay) => _delay = delay;

    protected override void Started()
    {
        if (Node.Below<ClipPlayer>() is not { } player)
        {
            _delay = 0; // or it would finish again
            OnFinish();
        }
        else if (_delay < 0) _delay = (player.Clip?.Length ?? 0) + Clock.StepLength;
    }

    protected override void Frame()
    {
        if (_delay <= 0) return;
        _delay -= Clock.Delta;
        if (_delay <= 0) OnFinish();
    }
}
