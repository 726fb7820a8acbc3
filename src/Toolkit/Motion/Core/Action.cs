/*
 * Builds timed behaviour from small steps that share one life cycle: Construct arms a step, Play
 * starts it, and Update advances it until Finished turns true. The public methods guard that
 * state, while the protected hooks do the work and, for a start or an update, return whether the
 * step is done. Sequence and Parallel are steps themselves and pass Play, Update and Stop on to
 * their children, so they can be nested. Constructing a group arms only the group; its children
 * must have been armed on their own.
 */
namespace WildFive.Core;

/// <summary>A timed action of the heroes' special skills: played once, then advanced until it says that it is finished.</summary>
public class Action
{
    /// <summary>
    /// Starts as true, so an action that was never constructed ignores Play, Update and Stop.
    /// </summary>
    public bool Finished { get; protected set; } = true;

    /// <summary>Ready to be played, also once more.</summary>
    public void Construct() => Finished = false;

    public virtual void Play()
    {
        // The result of OnPlay decides at once, so an instant action is over before its first
        // update.
        if (!Finished) Finished = OnPlay();
    }

    public virtual void Stop(bool forceEnd = false)
    {
        if (Finished) return;
        OnStop(forceEnd);
        Finished = true;
    }

    public virtual bool Update(float deltaTime)
    {
        if (!Finished) Finished = OnUpdate(deltaTime);
        return Finished;
    }

    protected virtual bool OnPlay() => true;
    protected virtual void OnStop(bool forceEnd) { }
    protected virtual bool OnUpdate(float deltaTime) => true;
}

/// <summary>Calls back when it is played.</summary>
public sealed class CallFunc : Action
{
    private Callback _callback = Statics.DefaultCallback;

    public static CallFunc Create(Callback callback)
    {
        var action = new CallFunc();
        action.Construct(callback);
        return action;
    }

    public void Construct(Callback callback)
    {
        _callback = callback;
        Construct();
    }

    protected override bool OnPlay()
    {
        // Finished is still false while the callback runs, so playing this same action from inside
        // it would recurse.
        _callback();
        return true;
    }
}

/// <summary>Tells a callback each value of a controller.</summary>
public sealed class CallFuncFloat : Action
{
    private FloatController _floatController = FloatController.Default;
    private Callback<float> _callback = static _ => { };

    public static CallFuncFloat Create(FloatController floatController, Callback<float> callback)
    {
        var action = new CallFuncFloat();
        action.Construct(floatController, callback);
        return action;
    }

    public void Construct(FloatController floatController, Callback<float> callback)
    {
        (_floatController, _callback) = (floatController, callback);
        Construct();
    }

    protected override bool OnPlay()
    {
        // Reports the starting value before any time has passed; a controller that is already
        // finished gets this one call and no more.
        _callback(_floatController.Value);
        return _floatController.Finished;
    }

    protected override bool OnUpdate(float deltaTime)
    {
        _callback(_floatController.Update(deltaTime));
        return _floatController.Finished;
    }
}

public sealed class Delay : Action
{
    private float _duration, _time; // s

    public static Delay Create(float duration)
    {
        var action = new Delay();
        action.Construct(duration);
        return action;
    }

    public void Construct(float duration)
    {
        _duration = duration;
        Construct();
    }

    protected override bool OnPlay()
    {
        // Reset here and not in Construct, so each run counts from 0. A duration of 0 or less is
        // over in Play.
        _time = 0;
        return _duration <= 0;
    }

    protected override bool OnUpdate(float deltaTime)
    {
        _time += deltaTime;
        return _time >= _duration;
    }

    protected override void OnStop(bool forceEnd)
    {
        if (forceEnd) _time = _duration;
    }
}

/// <summary>All together; finished when every one is.</summary>
public sealed class Parallel : Action
{
    private Action[] _actions = [];

    public static Parallel Create(params Action[] actions)
    {
        var action = new Parallel();
        action.Construct(actions);
        return action;
    }

    public void Construct(Action[] actions)
    {
        _actions = actions;
        Construct();
    }

    protected override bool OnPlay()
    {
        foreach (var action in _actions) action.Play();
        // With no children this is true at once, so an empty group finishes in Play.
        return Array.TrueForAll(_actions, static a => a.Finished);
    }

    protected override bool OnUpdate(float deltaTime)
    {
        var finished = true;
        // The &= does not short-circuit, so children behind an unfinished one still get their
        // time; a finished child just answers true.
        foreach (var action in _actions) finished &= action.Update(deltaTime);
        return finished;
    }

    protected override void OnStop(bool forceEnd)
    {
        foreach (var action in _actions) action.Stop(forceEnd);
    }
}

/// <summary>One after another; the next one gets its first time in the following update.</summary>
public sealed class Sequence : Action
{
    private Action[] _actions = [];
    private int _currentIdx;

    public static Sequence Create(params Action[] actions)
    {
        var action = new Sequence();
        action.Construct(actions);
        return action;
    }

    public void Construct(Action[] actions)
    {
        _actions = actions;
        Construct();
    }

    protected override bool OnPlay() => PlayFrom(0);

    /// <summary>
    /// The next action is played only when the current one is done, and leftover time is not handed
    /// on: a Delay of 1 s updated by 1.5 s drops the 0.5 s.
    /// </summary>
    protected override bool OnUpdate(float deltaTime) => _actions[_currentIdx].Update(deltaTime) && PlayFrom(_currentIdx + 1);

    protected override void OnStop(bool forceEnd)
    {
        _actions[_currentIdx].Stop(forceEnd);
        // Without force the later actions stay untouched, so they do not become finished.
        if (!forceEnd) return;
        while (++_currentIdx < _actions.Length) _actions[_currentIdx].Stop(true);
    }

    // Passes all that finish as soon as they are played.
    private bool PlayFrom(int index)
    {
        // The field itself is the loop variable, so it rests on the action that is still running,
        // which OnUpdate and OnStop then address.
        for (_currentIdx = index; _currentIdx < _actions.Length; _currentIdx++)
        {
            _actions[_currentIdx].Play();
            if (!_actions[_currentIdx].Finished) return false;
        }
        return true;
    }
}
