namespace WildFive.Engine;

/// <summary>
/// What a <see cref="Node"/> can do. Plain data until its node is active in a scene; then its life is:
/// <list type="number">
/// <item><see cref="Created"/>, once, inside the call that made it active: its tree hangs together, its fields are set.
/// Parents come before children. Also for a component that is switched off.</item>
/// <item><see cref="SwitchedOn"/> and <see cref="SwitchedOff"/>, each time node or component goes on or off.</item>
/// <item><see cref="Started"/>, once, before its first step or frame: what its maker wrote after making it is there.</item>
/// <item><see cref="Step"/>, <see cref="Frame"/>, <see cref="AfterFrame"/>, in the order described at <see cref="World"/>.</item>
/// <item><see cref="Destroyed"/>, once, if it was ever created. It counts as gone by then, and so may its neighbours.</item>
/// </list>
/// Within a phase the older component comes first; only a stage's camera may count on it.
/// </summary>
public abstract class Component : Thing
{
    private bool _enabled = true;

    internal bool IsOn, WasStarted, StartsNow;
    private bool _wasCreated;
    internal readonly Callbacks Hears;
    internal bool HearsContacts => (Hears & (Callbacks.Touched | Callbacks.Touching | Callbacks.Parted)) != 0;

    protected Component() => Hears = CallbackTable.Of(GetType());

    public Node Node { get; internal set; } = null!; // set by Node.Add

    /// <summary>A switched-off component is not started, stepped or drawn, but still found, and it still hears contacts.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value || Gone) return;
            _enabled = value;
            if (_wasCreated) Follow();
        }
    }

    /// <summary>Runs the steps up to their first wait at once. They go on while the node is inactive and end with the component.</summary>
    public Routine Run(IEnumerable<Wait> steps) => Routines.Begin(this, steps);

    /// <summary>Leaves its node at the end of the frame.</summary>
    public void Remove() => World.Dooms(this);

    public void RemoveNow() => Vanish();

    public override string ToString() => $"{Node?.Name}/{GetType().Name}";

    protected virtual void Created() { }
    protected virtual void Destroyed() { }
    protected virtual void SwitchedOn() { }
    protected virtual void SwitchedOff() { }
    protected virtual void Started() { }
    protected virtual void Step() { }
    protected virtual void Frame() { }
    protected virtual void AfterFrame() { }

    /// <summary>A contact begins; <see cref="Touching"/> follows from the next step on.</summary>
    protected virtual void Touched(ContactBox other) { }
    protected virtual void Touching(ContactBox other) { }
    protected virtual void Parted(ContactBox other) { }

    protected virtual void AppPaused(bool paused) { }
    protected virtual void AppQuitting() { }

    /// <summary>For developers: describes controls of a <see cref="Panel"/>, several times a frame.</summary>
    protected virtual void ShowPanel() { }

    /// <summary>For developers: draws <see cref="Shapes"/> for one picture, whenever they are shown.</summary>
    protected virtual void ShowShapes() { }

    // For the engine's own components: clips move first, particles fly from where they left the figure.
    internal virtual void Animate() { }
    internal virtual void Scatter() { }

    /// <summary>Brings it to where its node and its own flag say it should be.</summary>
    internal virtual void Follow()
    {
        if (!_wasCreated && !Gone && Node.ActiveInTree)
        {
            _wasCreated = true;
            World.Register(this);
            World.Call(this, Calls.Created);
        }
        var on = _wasCreated && !Gone && _enabled && Node.ActiveInTree;
        if (on == IsOn) return;
        IsOn = on;
        if (on && !WasStarted) World.StartsSoon(this);
        World.Call(this, on ? Calls.SwitchedOn : Calls.SwitchedOff);
    }

    /// <summary>The same with its present values, as plain data again.</summary>
    private protected Component Again()
    {
        var again = (Component)MemberwiseClone();
        (again.Node, again.IsOn, again.WasStarted, again._wasCreated, again.Doomed) = (null!, false, false, false, false);
        return again;
    }

    internal override void Vanish()
    {
        if (Gone) return;
        Node?.Drop(this);
        End();
    }

    internal void End()
    {
        if (IsOn)
        {
            IsOn = false;
            World.Call(this, Calls.SwitchedOff);
        }
        if (Gone) return;
        Gone = true;
        World.SomebodyLeft();
        if (_wasCreated) World.Call(this, Calls.Destroyed);
    }

    /// <summary>The callbacks as the engine calls them.</summary>
    internal static class Calls
    {
        public static readonly Action<Component> Created = static c => c.Created(), Destroyed = static c => c.Destroyed(),
            SwitchedOn = static c => c.SwitchedOn(), SwitchedOff = static c => c.SwitchedOff(), Started = static c => c.Started(),
            Step = static c => c.Step(), Frame = static c => c.Frame(), Animate = static c => c.Animate(), Scatter = static c => c.Scatter(),
            AfterFrame = static c => c.AfterFrame(), Paused = static c => c.AppPaused(true), Running = static c => c.AppPaused(false),
            Quitting = static c => c.AppQuitting(), ShowPanel = static c => c.ShowPanel(), ShowShapes = static c => c.ShowShapes();

        public static void Tell(Component c, ContactBox other, Callbacks kind)
        {
            if (kind == Callbacks.Touched) c.Touched(other);
            else if (kind == Callbacks.Touching) c.Touching(other);
            else c.Parted(other);
        }
    }
}
