/*
 * Keeps the trigger set last until Update fires it and forgets it, so several set between two
 * updates reach the clips as one.
 */
namespace WildFive;

/// <summary>Hands the last trigger of a step to the clips, once.</summary>
public sealed class AnimationComponent
{
    private int _trigger = TriggerHelper.Null, _prevTrigger = TriggerHelper.Null, _nextTrigger = TriggerHelper.Null;

    public ClipPlayer? Animator { get; private set; }

    /// <summary>Withdraws the trigger before, in case nobody took it.</summary>
    public bool IsResetTrigger { get; set; }

    public int Trigger
    {
        get => _trigger;
        // _trigger keeps its value after Update, so the getter still tells the last one set.
        set => _nextTrigger = _trigger = value;
    }

    public float Speed
    {
        get => Animator?.Speed ?? 1;
        set
        {
            if (Animator != null) Animator.Speed = value;
        }
    }

    public void Construct(ClipPlayer? controller) => Animator = controller;

    public void Update()
    {
        if (_nextTrigger == TriggerHelper.Null) return;
        if (IsResetTrigger)
        {
            // Only triggers fired while IsResetTrigger was on are remembered and withdrawn.
            if (_prevTrigger != TriggerHelper.Null) Animator?.Withdraw(_prevTrigger);
            _prevTrigger = _nextTrigger;
        }
        Animator?.Fire(_nextTrigger);
        _nextTrigger = TriggerHelper.Null;
    }
}
