namespace WildFive;

/// <summary>
/// A section of a stage. When the hero reaches it, it sets the camera's limits, shows what it holds and begins its waves; it ends with its target wave.
/// Below it may lie "Start", the zone that begins it, and "Children": the stop blocks "Min" and "Max", waves, signs and all the rest.
/// </summary>
public sealed class Area : Component
{
    private const float StartDelay = 1, NoLimit = 1000000; // s; far beyond any stage

    private Node? _start, _children, _min, _max;
    private MessengerListener? _onWaveStarted, _onWaveFinished;
    private Stage _stage = null!; // set by Construct

    public Wave? TargetWave { get; set; }

    /// <summary>Where the way goes on.</summary>
    public HDirection NextDirection { get; init; } = HDirection.None;

    /// <summary>From 1.</summary>
    public int Id { get; private set; }

    private static CameraManager Camera => CameraManager.Instance!;

    public void Construct(Stage stage, int id)
    {
        (_stage, Id) = (stage, id);
        if (Node.Below<Checkpoint>() is { } checkpoint) checkpoint.Id = id;
    }

    public bool HasCheckpoint() => Node.AllBelow<Checkpoint>(inactive: true).Any();

    /// <summary>It is the turn of this area.</summary>
    public void OnEnter()
    {
        (_start, _children) = (Node.GetChild("Start"), Node.GetChild("Children"));
        (_min, _max) = (_children?.GetChild("Min"), _children?.GetChild("Max"));
        _children.SetShow(false);
        if (_start is { Active: true }) _start.GetOrAddComponent<PlayerTrigger>().EnterCallback = _ => OnStart();
        else OnStart();
    }

    /// <summary>The stage goes on behind it.</summary>
    public void OnSkip()
    {
        Node.DestroyChild("Start");
        if (Node.GetChild("Children") is not { } children) return;
        if (Id != 1) children.DestroyChild("Min");
        children.DestroyChild("Max");
        for (var i = children.Children.Count - 1; i >= 0; i--) children.Children[i].Get<Wave>()?.OnSkip();
        children.SelfDestroyIfEmpty();
    }

    protected override void Destroyed()
    {
        MessengerListener.Remove(ref _onWaveStarted);
        MessengerListener.Remove(ref _onWaveFinished);
    }

    private void OnStart()
    {
        _start.SetShow(false);
        _children.SetShow(true);
        var (left, right) = CloseEnds();
        if (TargetWave != null) TargetWave.IsTarget = true;

        var waves = 0;
        foreach (var child in _children?.Children.Where(static c => c.Active).ToArray() ?? [])
            if (child.Get<Wave>() != null) waves++;
            else if (child.Name.StartsWith("RoadSign", StringComparison.Ordinal)) EffectFactory.RoadSignAppear.Create(child);
        if (waves == 0 || TargetWave == null)
        {
            Run(EndWithThisFrame());
            return;
        }
        if (left) Run(WaitForLeftEnd());
        if (right) Run(WaitForRightEnd());
        if (_stage.IsLast(this) && !TargetWave.HasBoss()) MessengerListener.Add<Wave>(ref _onWaveStarted, EventID.WaveStarted, OnWaveStarted);
        MessengerListener.Add<Wave>(ref _onWaveFinished, EventID.WaveFinished, OnWaveFinished);
        Node.DelayCall(_start == null ? 0 : StartDelay, OnStartCallback);
    }

    // The view never jumps: an end that it has not reached yet closes when it gets there.
    private (bool Left, bool Right) CloseEnds()
    {
        var (left, right) = (false, false);
        if (_min != null)
        {
            left = _stage.LastMinBlock != null && Camera.MainCamera.GetLeft() < _min.Position.X;
            if (left) _min.Active = false;
            else CloseLeftEnd();
        }
        if (_max == null) Camera.DeadBoundRight = NoLimit;
        else
        {
            right = Camera.MainCamera.GetRight() > _max.Position.X;
            if (right) _max.Active = false;
            else CloseRightEnd();
        }
        return (left, right);
    }

    private void CloseLeftEnd()
    {
        _stage.LastMinBlock = _min;
        Camera.DeadBoundLeft = _min!.Position.X;
    }

    private void CloseRightEnd()
    {
        _stage.LastMaxBlock = _max;
        Camera.DeadBoundRight = _max!.Position.X;
    }

    private IEnumerable<Wait> WaitForLeftEnd()
    {
        while (Camera.MainCamera.GetLeft() < _min!.Position.X) yield return Wait.Frame;
        CloseLeftEnd();
    }

    private IEnumerable<Wait> WaitForRightEnd()
    {
        while (Camera.MainCamera.GetRight() > _max!.Position.X) yield return Wait.Frame;
        CloseRightEnd();
    }

    private IEnumerable<Wait> EndWithThisFrame()
    {
        yield return Wait.FrameEnd;
        OnStartCallback();
        OnFinished();
    }

    private void OnStartCallback()
    {
        Messenger.Broadcast(EventID.AreaStarted, this);
        foreach (var child in _children?.Children.Where(static c => c.Active).ToArray() ?? []) child.Get<Wave>()?.OnEnter();
    }

    private void OnWaveStarted(Wave wave)
    {
        if (wave == TargetWave) TextManager.ShowHighlight(HighlightText.FinalWave);
    }

    private void OnWaveFinished(Wave wave)
    {
        if (wave == TargetWave) OnFinished();
    }

    private void OnFinished()
    {
        if (!_stage.IsLast(this)) _max.SetShow(false);
        Messenger.Broadcast(EventID.AreaFinished, this);
    }
}
