/*
 * Waits for one message about an area or a wave, then switches the node on or off or destroys it.
 * MapTrigger registers for the event that its type names, compares the area or wave in the message
 * with the one it was given, and acts once after its delay. An IActiveListener on or below the
 * node takes over the switching if there is one. AreaListener is the shorter form: it has no delay
 * and reacts only to the end of its area.
 */
namespace WildFive;

/// <summary>Can be switched on and off in its own way.</summary>
public interface IActiveListener
{
    void OnActive();
    void OnDeactive();
}

/// <summary>Switches its node on or off, or takes it away, when an area or a wave begins or ends.</summary>
public sealed class MapTrigger : Component
{
    private MessengerListener? _listener;
    private Tween? _pending;
    private bool _isAddedListener;

    public MapTriggerType TriggerType { get; init; }
    public TriggerActionType ActionType { get; init; }
    public Area? Area { get; set; }
    public Wave? Wave { get; set; }
    public float DelayTime { get; init; } // s

    protected override void Created()
    {
        if (Node.Get<ObstacleSpawner>() == null) AddListener(); // else the obstacle that is built has a trigger of its own
    }

    /// <summary>
    /// Tries again for a node that still had its spawner in Created; if that has gone by now, the
    /// trigger registers here.
    /// </summary>
    protected override void Started() => AddListener();

    protected override void Destroyed()
    {
        MessengerListener.Remove(ref _listener);
        _pending.SafeKill();
    }

    private void AddListener()
    {
        // Created and Started both come here, so the flag keeps it from registering twice.
        if (_isAddedListener || Node.Get<ObstacleSpawner>() != null) return;
        _isAddedListener = true;
        switch (TriggerType)
        {
            case MapTriggerType.AreaStarted: MessengerListener.Add<Area>(ref _listener, EventID.AreaStarted, OnArea); break;
            case MapTriggerType.AreaFinished: MessengerListener.Add<Area>(ref _listener, EventID.AreaFinished, OnArea); break;
            case MapTriggerType.WaveStarted: MessengerListener.Add<Wave>(ref _listener, EventID.WaveStarted, OnWave); break;
            case MapTriggerType.WaveFinished: MessengerListener.Add<Wave>(ref _listener, EventID.WaveFinished, OnWave); break;
        }
    }

    private void OnArea(Area area)
    {
        if (area == Area) Trigger();
    }

    private void OnWave(Wave wave)
    {
        if (wave == Wave) Trigger();
    }

    private void Trigger()
    {
        // Listening stops before the delay begins, so a repeated message can't start a second one;
        // Destroyed kills the one that is pending.
        MessengerListener.Remove(ref _listener);
        _pending = Node.DelayCall(DelayTime, Act);
    }

    private void Act()
    {
        if (ActionType == TriggerActionType.Destroy)
        {
            MainGame.DestroySceneObject(Node);
            return;
        }
        var on = ActionType == TriggerActionType.Active;
        // Only the first listener found is told, even one on an inactive node, and Switch is then
        // left out.
        if (Node.AllBelow<IActiveListener>(inactive: true).FirstOrDefault() is { } listener)
        {
            if (on) listener.OnActive();
            else listener.OnDeactive();
        }
        else Switch(on);
        Remove();
    }

    private void Switch(bool on)
    {
        if (on) Node.Active = true;
        if (Node.Get<ContactBox>() is { } collider)
        {
            var effect = on ? EffectFactory.GetPlatformAppear(collider) : EffectFactory.GetPlatformDisappear(collider);
            effect.Create(new System.Numerics.Vector3(collider.Bounds.Centre, 0));
            // With a box, hiding is left to MainGame; only a node without one is switched off
            // here.
            if (!on) MainGame.HideSceneObjectWithCollider(collider);
        }
        else if (!on) Node.Active = false;
    }
}

/// <summary>Goes, or hides, when its area is over.</summary>
public sealed class AreaListener(bool onlyDeactive) : Component
{
    private MessengerListener? _listener;

    public Area? Area { get; set; }

    protected override void Created() => MessengerListener.Add<Area>(ref _listener, EventID.AreaFinished, OnAreaFinished);
    protected override void Destroyed() => MessengerListener.Remove(ref _listener);

    private void OnAreaFinished(Area area)
    {
        // The end of other areas arrives here too; with no Area set, none matches.
        if (area != Area) return;
        if (onlyDeactive) Node.Active = false;
        else MainGame.DestroySceneObject(Node);
    }
}
