namespace WildFive.Engine;

/// <summary>
/// Knows which clip its node plays, and where in it it is; a <see cref="RigView"/> beside it shows that. Triggers are taken with the next
/// animation, the last one first; one that leads nowhere now is dropped, one that never leads anywhere is a fault. Switched on again, the node
/// begins at the default state; the player alone goes on.
/// </summary>
public sealed class ClipPlayer(ClipSet? clips = null, Controller? controller = null) : Component
{
    private const float SlowestSteps = 0.5f, QuickestSteps = 1.5f; // against the speed they were drawn for
    private const float FastestWalker = 40; // world units a second; whoever is quicker was put there

    private readonly Dictionary<int, int> _parameters = [];
    private readonly List<int> _triggers = [];
    private ClipSet? _clips = clips;
    private ClipState? _state;
    private double _time, _told; // s of the clip
    private float _lastX, _groundSpeed;

    public float Speed { get; set; } = 1;

    /// <summary>Also plays while the game stands still.</summary>
    public bool InRealTime { get; init; }

    /// <summary>Where it begins without a controller; else it stands or idles.</summary>
    public string? First { get; init; }

    /// <summary>The hash of the present state's name.</summary>
    public int State => _state == null ? 0 : Names.Hash(_state.Name);
    public Clip? Clip { get; private set; }

    /// <summary>Where in the clip it is, in seconds.</summary>
    public float Time => (float)_time;

    /// <summary>A second clip over the first, by the share <see cref="Weight"/>.</summary>
    public string? Over { get; set; }
    public float Weight { get; set; }

    /// <summary>Grows whenever a clip begins.</summary>
    internal int Begun { get; private set; }

    /// <summary>All time that it has played.</summary>
    internal double Played { get; private set; }

    internal Clip? OverClip => Over == null || Weight <= 0 ? null : Clips.Find(Over);

    private ClipSet Clips => _clips ??= Node.Get<RigView>() is { } rig ? ClipSet.Of(rig.Drawing) : new();

    public void Fire(int trigger)
    {
        if (!Node.ActiveInTree) return;
        if (!Knows(trigger)) Log.Fault(Node.Name, new KeyNotFoundException($"no clip follows the trigger \"{Names.Of(trigger)}\""));
        if (!Enabled) _triggers.Clear(); // only the last one waits until it is on again
        _triggers.Add(trigger);
    }

    public void Withdraw(int trigger)
    {
        while (_triggers.Remove(trigger)) { }
    }

    public void Set(int name, int value) => _parameters[name] = value;
    public int Get(int name) => _parameters.GetValueOrDefault(name);

    /// <summary>At once and from the start; a state that does not exist changes nothing, nor does one for an inactive node.</summary>
    public void Play(int state)
    {
        if (Node.ActiveInTree && Find(state) is { } found) Begin(found);
    }

    /// <summary>0, when there is no such clip.</summary>
    public float LengthOf(string clip) => Clips.Find(clip)?.Length ?? 0;

    /// <summary>Back to the default state, without parameters.</summary>
    public void Reset()
    {
        _parameters.Clear();
        _triggers.Clear();
        BeginFirst();
    }

    /// <summary>Plays on by so much. Only what is shown while the game is covered has to be asked.</summary>
    public void Advance(float seconds)
    {
        if (Clip is not { } clip) return;
        Played += seconds;
        if (!Pass(clip, _time + seconds)) return;
        clip.Moves?.Invoke(Node, (float)_time / clip.Length);
        if (_time >= clip.Length && _state?.Next is { } next && Find(Names.Hash(next)) is { } follower) Begin(follower);
    }

    protected override void SwitchedOn()
    {
        if (_state == null) BeginFirst();
        (_lastX, _groundSpeed) = (Node.Position.X, 0);
    }

    // A player that is off itself forgets as well what it did before its node went off.
    internal override void Follow()
    {
        if (!Node.ActiveInTree)
        {
            _state = null;
            _triggers.Clear();
        }
        base.Follow();
    }

    internal override void Animate()
    {
        var seconds = InRealTime ? Clock.RealDelta : Clock.Delta;
        if (TakeTrigger()) seconds = 0; // it is seen from its first moment
        Advance(seconds * Speed * StepSpeed(seconds));
    }

    private bool TakeTrigger()
    {
        for (var i = _triggers.Count - 1; i >= 0; i--)
        {
            if (Led(_triggers[i]) is not { } state) continue;
            _triggers.Clear();
            Begin(state);
            return true;
        }
        _triggers.Clear();
        return false;
    }

    private ClipState? Led(int trigger)
    {
        if (controller == null) return Find(trigger);
        foreach (var state in controller.States)
            if (state.Hears(trigger) && Accepts(state)) return state;
        return null;
    }

    // Without content nobody has clips.
    private bool Knows(int trigger) => controller?.Hears(trigger) ?? (Find(trigger) != null || Clips.IsEmpty);

    private bool Accepts(ClipState state)
    {
        if (state.From.Length > 0 && !state.From.Contains(_state?.Name)) return false;
        foreach (var (parameter, value) in state.Needs)
            if (Get(Names.Hash(parameter)) != value) return false;
        return true;
    }

    private ClipState? Find(int state) => controller != null ? controller.Find(state) : Clips.StateOf(state);

    private void BeginFirst()
    {
        if (controller != null) Begin(controller.First);
        else if ((First ?? Clips.Usual) is { } first) Begin(new(first));
    }

    private void Begin(ClipState state)
    {
        _state = state;
        Clip = Clips.Find(state.Name);
        (_time, _told) = (0, -1);
        Begun++;
        Clip?.Moves?.Invoke(Node, 0); // it may begin after this frame's animation
    }

    // Round by round; false, when somebody answered a moment with another clip or switched the node off.
    private bool Pass(Clip clip, double end)
    {
        while (end >= clip.Length && clip.LoopsFrom is { } start && start < clip.Length)
        {
            if (!Tell(clip, clip.Length)) return false;
            end -= clip.Length - start;
            _told = Math.BitDecrement((double)start); // a moment right there comes again
        }
        _time = Math.Min(end, clip.Length);
        return Tell(clip, _time);
    }

    // Each moment since the last one told, in order.
    private bool Tell(Clip clip, double until)
    {
        var (from, begun) = (_told, Begun);
        _told = until;
        foreach (var moment in clip.Events)
        {
            if (moment.Time <= from || moment.Time > until) continue;
            Tell(moment);
            if (begun != Begun || _state == null) return false;
        }
        return true;
    }

    private void Tell(in ClipEvent moment)
    {
        for (var i = 0; i < Node.Components.Count; i++)
        {
            var part = Node.Components[i];
            try
            {
                (part as IClipListener)?.ClipReached(moment.Name, moment.Value);
            }
            catch (Exception fault)
            {
                Log.Fault(part, fault);
            }
        }
    }

    // Feet must not slip: steps follow the way that the node really goes.
    private float StepSpeed(float seconds)
    {
        var way = Math.Abs(Node.Position.X - _lastX);
        if (seconds > 0 && way < FastestWalker * seconds) _groundSpeed += (way / seconds - _groundSpeed) * 0.3f;
        _lastX = Node.Position.X;
        return Clip is { GroundSpeed: > 0 } clip && _groundSpeed > 0.1f ? Math.Clamp(_groundSpeed / clip.GroundSpeed, SlowestSteps, QuickestSteps) : 1;
    }
}
