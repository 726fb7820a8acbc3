namespace WildFive;

/// <summary>A post that saves the run when the living hero passes it, also high above, once.</summary>
public sealed class Checkpoint : Component
{
    private const float AdsDelay = 0.5f; // s

    private static readonly int Bouncing = Names.Hash("Bouncing");

    /// <summary>Lit, its flag goes on waving.</summary>
    public static readonly Controller States =
        new(new("Idle"), new("on") { From = ["Idle"], Next = "Bouncing" }, new("appear") { Next = "Bouncing" }, new("Bouncing"));

    private ClipPlayer? _animator;
    private int _nextTrigger = TriggerHelper.Null;

    /// <summary>That of its area.</summary>
    public int Id { get; set; }

    /// <param name="on">It has been touched before.</param>
    public void Construct(bool on)
    {
        Node.Get<ContactBox>()!.Enabled = !on;
        if (!on) return;
        _animator = Node.Below<ClipPlayer>();
        _nextTrigger = TriggerHelper.On;
    }

    public void ShowSaved() => TextManager.ShowNotification(NotificationText.Saved, Node.Position);

    // Asks until the post is lit.
    protected override void AfterFrame()
    {
        if (_nextTrigger == TriggerHelper.Null) return;
        if (_animator == null || _animator.State == Bouncing) _nextTrigger = TriggerHelper.Null;
        else _animator.Fire(_nextTrigger);
    }

    protected override void Touched(ContactBox other)
    {
        if (!other.IsPlayerAndCanTrigger() || MainGame.Instance?.IsFinished == true) return;
        Node.Get<ContactBox>()!.Enabled = false;
        Node.Below<ClipPlayer>()?.Fire(TriggerHelper.Appear);
        SoundManager.PlaySound(SoundID.CheckpointAppear);
        EffectManager.PlayEffect(EffectFactory.CheckpointAppear, Node);
        Messenger.Broadcast(EventID.CheckpointTriggered, this);
        MissionManager.OnHitCheckpoint();
        if (!GameDataManager.SaveLocal()) return;
        Node.DelayCall(AdsDelay, () =>
        {
            if (GamePrefs.NoEnforcedAds) ShowSaved();
            else MainGame.ShowInterstitial(ShowSaved);
        });
    }
}
