using System.Numerics;

namespace WildFive;

/// <summary>Shows a number that has changed already and is counted up while its coins still fly. In real time.</summary>
public abstract class ResourceBar2 : Component
{
    private readonly List<Tween> _starts = []; // of counts to come
    private readonly RunningCount _resourceCount;

    protected ResourceBar2() => _resourceCount = new(UpdateResourceText);

    public required Label TxtResource { get; init; }
    public required Node AddResourceTarget { get; init; }

    /// <summary>Where things land.</summary>
    public Vector3 AddResourcePos => AddResourceTarget.Position;

    protected virtual Template? _resourceTemplate => null;

    /// <param name="onClick">Without one, the bar is no button and shows no face.</param>
    public virtual void Construct(int resourceCount, Callback? onClick)
    {
        SetCount(resourceCount);
        var button = Node.Get<Button>()!;
        button.Interactable = onClick != null;
        Node.Get<Image>()?.Enabled = onClick != null;
        if (onClick != null) button.Clicked += onClick.Invoke;
        UpdateResourceText(ResourceCount);
    }

    /// <summary>Counts, at once for the game, and for the eye when the delay is over.</summary>
    public virtual void AddResource(int resource, float delay, float duration)
    {
        _resourceCount.Target += resource;
        _starts.RemoveAll(static start => !start.Alive);
        _starts.Add(Tween.Wait(delay).InRealTime().OnDone(() => _resourceCount.Start(duration)));
    }

    public virtual void UpdateResourceText(int resource) => TxtResource.Text = $"{resource}";

    /// <summary>Shows the end of the latest count at once.</summary>
    public virtual void ForceStopUpdateResource()
    {
        if (_starts.Count > 0) _starts[^1].Kill();
        _resourceCount.Stop();
        SetCount(ResourceCount);
        UpdateResourceText(ResourceCount);
    }

    protected override void Destroyed()
    {
        _starts.ForEach(static start => start.Kill());
        _resourceCount.Stop();
    }

    /// <summary>For those who know better.</summary>
    protected void SetCount(int resource) => _resourceCount.Set(resource);

    protected int ResourceCount => _resourceCount.Target;

    /// <summary>A short swelling of the bar with a glow behind its number; it waits for <see cref="Tween.Restart"/>.</summary>
    protected Timeline Pulse(Image glow, float scale, float duration)
    {
        glow.Tint = glow.Tint with { A = 0 };
        return new Timeline().Then(Node.ScaleTo(Node.Scale.X * scale, duration / 2).Looped(2, Loop.BackAndForth).Eased(Eases.Linear))
            .With(glow.FadeTo(1.8f, duration / 2).Looped(2, Loop.BackAndForth).Eased(Eases.Linear)).Kept().InRealTime().Paused();
    }
}
