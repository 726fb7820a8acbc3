/*
 * Keeps a resource figure in step with the icons flying to it. Each Add method builds a flight and
 * passes it to Add, which raises the target at once and sets a delayed count beside the flight;
 * Keep remembers the sequence for pausing and killing. When the delay is over, RunningCount sends
 * each figure through UpdateResourceUI, which pulses the bar and writes the text, and OnFinishPlus
 * settles on the target. Created builds the pulse, which has to exist before the first count runs.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A counter whose every change is one sequence: what flies, and the count that begins when it lands. In real time.</summary>
public abstract class ResourceBar : Component
{
    public const float AnimScaleRatio = 1.1f, AnimDuration = 0.2f, SpreadDuration = 0.3f, SpreadDelay = 0.3f; // s

    protected Timeline _plusAnimSequence = null!; // set when created

    private readonly List<Timeline> _sequences = [];
    private readonly float _spreadRadius = 0.8f; // world units
    private readonly RunningCount _resourceCount;

    protected ResourceBar() => _resourceCount = new(UpdateResourceUI);

    public required Label TxtResource { get; init; }
    public required Node AddTarget { get; init; }
    public Image? ImgBarBG { get; init; }
    public Node? PlusIcon { get; init; }

    public Vector3 AddPos => AddTarget.Position;

    protected virtual Template? _plusTemplate => null;
    protected virtual int MaxFragment => 30;
    protected virtual float AddDelay => 0.7f;          // s
    protected virtual float AddDuration => 1;          // s
    protected virtual float AddDirectDuration => 0.15f; // s

    public void Construct(int resourceCount, Callback? onClick)
    {
        _resourceCount.Target = resourceCount;
        OnFinishPlus();
        PlusIcon.SetShow(onClick != null);
        Node.Get<Button>()!.Interactable = onClick != null;
        Node.Get<Image>()?.TakesHits = onClick != null;
        if (onClick != null) Node.Get<Button>()!.Clicked += onClick.Invoke;
    }

    public Timeline? AddDirect(int resource) => resource == 0 ? null : Keep(UpdateResourceCount(_resourceCount.Target + resource, 0, AddDirectDuration));
    /// <summary>
    /// Goes by the target, not by the figure on show, so it ends at the given number even while an
    /// earlier count is still running.
    /// </summary>
    public Timeline? SetDirect(int resource) => resource == _resourceCount.Target ? null : AddDirect(resource - _resourceCount.Target);

    /// <summary>
    /// The count waits 0.3 + 0.3 + 0.7 = 1.3 s, the time the first icon needs to spread, hover and
    /// fly home, and then runs for the 1 s over which the others land.
    /// </summary>
    public Timeline? AddSpread(int resource, Vector3 startPos) => resource == 0 ? null : Add(resource, SpreadDuration + SpreadDelay + AddDelay, AddDuration,
        AddResourceHelper.PlayPlusSpread(startPos, AddPos, _plusTemplate!, radius: _spreadRadius, numFX: GetNumFragment(resource),
            spreadDuration: SpreadDuration, spreadDelay: SpreadDelay, plusDelay: AddDelay, plusDuration: AddDuration, onComplete: null));

    public Timeline? AddLinear(int resource, Vector3 startPos) => resource == 0 ? null : Add(resource, AddDelay, AddDuration, PlayLinear(resource, startPos));

    /// <param name="delay">Less than 0 for the usual flight, as <paramref name="duration"/> for the usual time over which they set out.</param>
    public Timeline? AddLinear2(int resource, Vector3 startPos, float delay, float duration)
    {
        if (resource == 0) return null;
        // Zero is kept as a real value; a negative one alone picks the default.
        if (delay < 0) delay = AddDelay;
        if (duration < 0) duration = AddDuration;
        return Add(resource, delay, duration,
            AddResourceHelper.PlayPlusLinear(startPos, AddTarget, _plusTemplate!, numFX: GetNumFragment(resource), delay: delay, duration: duration));
    }

    public Timeline? AddFollow(int resource, Node followTarget, float duration)
    {
        if (resource == 0) return null;
        // Splits one total time: a duration of 2 gives a flight of 0.7 and 1.3 for setting out,
        // while 0.5 gives a flight of 0.5 and lets them all leave together.
        var flight = Math.Min(duration, AddDelay);
        return Add(resource, flight, duration - flight,
            AddResourceHelper.PlayPlusFollow(followTarget, AddPos, _plusTemplate!, numFX: GetNumFragment(resource), delay: flight,
                duration: duration - flight));
    }

    /// <summary>Shows the end of the latest count at once.</summary>
    public void ForceStopTweens()
    {
        // The target was raised when the sequence was made, so killing it before its count begins
        // loses nothing: OnFinishPlus still shows the full sum.
        if (_sequences.Count > 0) _sequences[^1].Kill();
        _resourceCount.Stop();
        OnFinishPlus();
    }

    protected override void Created() => InitAnimSequence();

    protected virtual void InitAnimSequence()
    {
        _plusAnimSequence = Pulse(Node, AnimDuration);
        if (ImgBarBG == null) return;
        ImgBarBG.Tint = ImgBarBG.Tint with { A = 0 };
        _plusAnimSequence.At(0, ImgBarBG.FadeTo(1.8f, AnimDuration / 2).Looped(2, Loop.BackAndForth).Eased(Eases.Linear));
    }

    /// <summary>
    /// Half the duration up, half back. It is built paused and kept, because UpdateResourceUI
    /// restarts the same timeline again and again. The goal is taken from the scale of the bar's
    /// own node, also when another node is passed.
    /// </summary>
    protected Timeline Pulse(Node node, float duration) =>
        new Timeline().Then(node.ScaleTo(Node.Scale.X * AnimScaleRatio, duration / 2).Looped(2, Loop.BackAndForth).Eased(Eases.Linear)).Kept()
            .InRealTime().Paused();

    protected virtual Tween PlayLinear(int resourceCount, Vector3 startPosition) =>
        AddResourceHelper.PlayPlusLinear(startPosition, AddPos, _plusTemplate!, numFX: GetNumFragment(resourceCount), delay: AddDelay, duration: AddDuration,
            endScaleFactor: 1, fxSpawnCallback: null);

    protected virtual void UpdateResourceUI(int resource)
    {
        // Runs for each figure of a count, so a pulse under way is left alone; restarting it each
        // time would hold it near its beginning.
        if (!_plusAnimSequence.Playing) _plusAnimSequence.Restart();
        UpdateResourceText(resource);
    }

    protected virtual void UpdateResourceText(int resource) => TxtResource.Text = $"{resource}";

    protected virtual void OnFinishPlus()
    {
        // The target may already include additions still in flight; they are shown from here on
        // too. The text is written directly, so that settling causes no pulse.
        _resourceCount.Set(_resourceCount.Target);
        UpdateResourceText(_resourceCount.Target);
    }

    /// <summary>
    /// One icon per unit within limits: 5 gives 5, 500 gives 30, and a loss still gives 1.
    /// </summary>
    protected virtual int GetNumFragment(int resource) => Math.Clamp(resource, 1, MaxFragment);

    protected override void Destroyed()
    {
        _plusAnimSequence.Kill();
        _resourceCount.Stop();
        _sequences.ForEach(static sequence => sequence.Kill());
    }

    // What was paused goes on.
    protected override void AppPaused(bool paused)
    {
        Tween?[] running = [_plusAnimSequence, _sequences.LastOrDefault(), _resourceCount.Running];
        foreach (var tween in running)
            if (tween is not { Alive: true, Done: false }) continue;
            else if (!paused) tween.Play();
            else tween.Pause();
    }

    /// <summary>
    /// The count is placed at 0, beside the flight and not after it; its own delay makes it wait
    /// for the first landing.
    /// </summary>
    private Timeline Add(int resource, float delay, float duration, Tween flight) =>
        Keep(new Timeline().Then(flight).At(0, UpdateResourceCount(_resourceCount.Target + resource, delay, duration)).InRealTime());

    private Timeline Keep(Timeline sequence)
    {
        // Dead sequences go first and the new one is put last, where ForceStopTweens and AppPaused
        // look for the latest.
        _sequences.RemoveAll(static old => !old.Alive);
        _sequences.Add(sequence);
        return sequence;
    }

    private Timeline UpdateResourceCount(int target, float delay, float duration)
    {
        // Raised now, not when the count starts, so that additions stack: from 100, adding 20 and
        // then 30 gives targets of 120 and 150. Start reads the target only when the delay is
        // over, so it heads for the newest sum.
        _resourceCount.Target = target;
        return new Timeline().Rest(delay).Call(() => _resourceCount.Start(duration).OnDone(OnFinishPlus)).InRealTime();
    }
}
