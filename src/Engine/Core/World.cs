namespace WildFive.Engine;

/// <summary>
/// Everything that lives, one at a time. A frame runs in this order:
/// <list type="number">
/// <item>Input is read, pointer events go out.</item>
/// <item>The steps that are due, of 0.02 s of game time. In each: outstanding starts, <see cref="Component.Step"/>, contacts, routines that wait
/// for the step.</item>
/// <item>Outstanding starts, <see cref="Component.Frame"/>, routines that wait for a frame or for seconds.</item>
/// <item>Clips with their events, particles, tweens and delayed calls.</item>
/// <item><see cref="Component.AfterFrame"/>, layout, routines that wait for the end of the frame.</item>
/// <item>What was destroyed goes; a scene change, if one was asked for; outstanding starts, layout.</item>
/// </list>
/// Then it can be drawn, and nothing is drawn before it has started.
/// </summary>
public sealed partial class World : IDisposable
{
    private const float LongestFrame = 0.1f, FrameAfterLoading = 1f / 60; // s

    private static readonly Phase Steps = new(Callbacks.Step, Component.Calls.Step), Frames = new(Callbacks.Frame, Component.Calls.Frame),
        Animations = new(Callbacks.Animate, Component.Calls.Animate), Particles = new(Callbacks.Scatter, Component.Calls.Scatter),
        AfterFrames = new(Callbacks.AfterFrame, Component.Calls.AfterFrame), Panels = new(Callbacks.ShowPanel, Component.Calls.ShowPanel),
        ShownShapes = new(Callbacks.ShowShapes, Component.Calls.ShowShapes),
        Pauses = new(Callbacks.AppPaused, c => (_paused ? Component.Calls.Paused : Component.Calls.Running)(c), alsoOff: true),
        Quits = new(Callbacks.AppQuitting, Component.Calls.Quitting, alsoOff: true);

    private static readonly Phase[] Phases = [Steps, Frames, Animations, Particles, AfterFrames, Panels, ShownShapes, Pauses, Quits];
    private static readonly List<Component> ToStart = [];
    private static readonly List<Thing> Doomed = [];
    private static bool _paused, _launchNoticeKept, _somebodyLeft;

    private bool _sceneIsNew;

    public World(int seed = 1)
    {
        Clear();
        Number++;
        Chance.Seed(seed);
        _launchNoticeKept = true;
    }

    /// <summary>Told when a world begins or ends: whoever keeps something static drops it here, so that no run sees another one's.</summary>
    public static event Action? Cleared;

    /// <summary>The player has turned to another window, though this one may still be seen.</summary>
    public static bool IsPaused => _paused;

    /// <summary>Counts the worlds of this process.</summary>
    internal static int Number { get; private set; }

    public void Frame(float seconds = 1f / 60)
    {
        Outside.Deliver();
        if (!Outside.Covers(seconds)) Play(seconds);
        Framed?.Invoke();
    }

    private void Play(float seconds)
    {
        Clock.BeginFrame(Math.Min(seconds, _sceneIsNew ? FrameAfterLoading : LongestFrame));
        _sceneIsNew = false;
        Clock.EndSteps();
        SendLaunchNotice();
        Input.BeginFrame();

        while (Clock.TryBeginStep())
        {
            Node.BeginStep();
            Start();
            Steps.Run();
            Contacts.Settle();
            Routines.AfterStep();
        }
        Clock.EndSteps();

        Start();
        Frames.Run();
        Routines.AfterFrames();
        Animations.Run();
        Particles.Run();
        Tweens.Advance();
        AfterFrames.Run();
        Layouts.Settle();
        Panel.Run(Panels.HasListeners ? Panels.Run : null);
        Routines.AtFrameEnd();
        BuryDoomed();
        if (Scenes.Change()) _sceneIsNew = true;
        Start();
        Layouts.Settle(); // also what has just been made
        DropWhoLeft();
    }

    /// <summary>The window was hidden, or is back.</summary>
    public void Pause(bool paused)
    {
        if (_paused == paused) return;
        _paused = paused;
        if (!paused && Pauses.HasListeners) _launchNoticeKept = false; // this is it
        Pauses.Run();
    }

    /// <summary>The last call to everybody, while everything still lives.</summary>
    public void Quit() => Quits.Run();

    public void Dispose() => Clear();

    internal static void Register(Component part)
    {
        foreach (var phase in Phases)
            if (part.Hears.HasFlag(phase.Kind)) phase.Members.Add(part);
    }

    internal static void StartsSoon(Component part) => ToStart.Add(part);

    internal static void Dooms(Thing thing)
    {
        if (thing.Doomed || thing.Gone) return;
        thing.Doomed = true;
        Doomed.Add(thing);
    }

    internal static void SomebodyLeft() => _somebodyLeft = true;

    internal static void Call(Component part, Action<Component> callback)
    {
        try
        {
            callback(part);
        }
        catch (Exception fault)
        {
            Log.Fault(part, fault);
        }
    }

    private static void Clear()
    {
        Scenes.Reset();
        Cleared?.Invoke();
        Contacts.Reset();
        Tweens.Reset();
        Emitter.Reset();
        Routines.Reset();
        Input.Reset();
        Outside.Reset();
        Assets.Refresh();
        Folder.Reset();
        Device.Reset();
        Layouts.Reset();
        Panel.Reset();
        Shapes.Reset();
        Screen.Reset();
        SoundSource.Reset();
        Clock.Reset();
        foreach (var phase in Phases) phase.Members.Clear();
        ToStart.Clear();
        Doomed.Clear();
        Node.Reset();
        Log.Reset();
        _paused = _somebodyLeft = false;
    }

    // A start may create more, which then start in the same round. Who hangs below something doomed may yet be taken out of it.
    private static void Start()
    {
        var waiting = 0;
        for (var i = 0; i < ToStart.Count; i++)
        {
            var part = ToStart[i];
            if (part.WasStarted || !part.IsOn) continue;
            if (part.Doomed || IsDoomed(part.Node)) ToStart[waiting++] = part;
            else StartAll(part.Node);
        }
        ToStart.RemoveRange(waiting, ToStart.Count - waiting);
    }

    // When a node's turn has come, all its components start, even if one of them switches the node off.
    private static void StartAll(Node node)
    {
        foreach (var part in node.Components)
            part.StartsNow = part.IsOn && !part.WasStarted && !part.Doomed;
        for (var i = 0; i < node.Components.Count; i++)
        {
            var part = node.Components[i];
            if (!part.StartsNow || part.Gone) continue;
            part.StartsNow = false;
            part.WasStarted = true;
            Call(part, Component.Calls.Started);
        }
    }

    internal static bool IsDoomed(Node? node)
    {
        for (; node != null; node = node.Parent)
            if (node.Doomed) return true;
        return false;
    }

    // First everybody hears that contacts are over, so that riders leave a platform that goes; then it goes. That may doom others.
    private static void BuryDoomed()
    {
        for (int first = 0, end; first < Doomed.Count; first = end)
        {
            end = Doomed.Count;
            for (var i = first; i < end; i++) (Doomed[i] as Node)?.EndContacts();
            for (var i = first; i < end; i++) Doomed[i].Vanish();
        }
        Doomed.Clear();
    }

    private static void DropWhoLeft()
    {
        if (!_somebodyLeft) return;
        _somebodyLeft = false;
        foreach (var phase in Phases) phase.Members.RemoveAll(static part => part.Gone);
    }

    // The first "running" notice waits until somebody listens.
    private static void SendLaunchNotice()
    {
        if (!_launchNoticeKept || _paused || !Pauses.HasListeners) return;
        _launchNoticeKept = false;
        Pauses.Run();
    }

    /// <summary>The components that hear one callback, oldest first.</summary>
    private sealed class Phase(Callbacks kind, Action<Component> callback, bool alsoOff = false)
    {
        public readonly List<Component> Members = [];

        public Callbacks Kind => kind;

        public bool HasListeners
        {
            get
            {
                foreach (var part in Members)
                    if (Hears(part)) return true;
                return false;
            }
        }

        public void Run()
        {
            for (int i = 0, end = Members.Count; i < end; i++)
                if (Hears(Members[i])) Call(Members[i], callback);
        }

        private bool Hears(Component part) => !part.Gone && (alsoOff ? part.Node.ActiveInTree : part.IsOn && part.WasStarted);
    }
}
