/*
 * Shows how much is new in the shop and passes clicks to the caller. Construct must run first, as
 * it finds the animator and the button and subscribes to notification updates. From then on
 * CheckNotification picks a state and a count, and UpdateUI turns them into badge and clip; it
 * reads _state, which must therefore be set before.
 */
namespace WildFive;

/// <summary>The way to the shop from the end of a stage. It tells how much is new there, and fidgets when it matters.</summary>
public sealed class ShopButton(Label txtNotificationCount, Image imgNotification) : Component
{
    public enum State { Idle, Low, Normal, High }

    private const float UnlockRest = 0.3f; // s

    private ClipPlayer? _animator; // found when constructed, as is the button
    private State _state;

    public Button Button { get; private set; } = null!;

    public void Construct(Callback onClick)
    {
        // Stays hidden while the shop is locked; PlayUnlockNew shows it later.
        Node.Active = GamePrefs.UnlockShop > 1;
        (_animator, Button) = (Node.Get<ClipPlayer>()!, Node.Get<Button>()!);
        Button.Clicked += onClick.Invoke;
        ShopNotificationManager.UpdateCharacter(GamePrefs.PlayerType);
        ShopNotificationManager.Update();
        CheckNotification();
        Messenger.AddListener(EventID.ShopNotificationUpdated, CheckNotification);
    }

    /// <summary>Shows what is most urgent.</summary>
    public void CheckNotification()
    {
        // Updates that arrive while hidden are dropped; SwitchedOn checks again when the button
        // appears.
        if (!Node.ActiveInTree) return;
        // High and normal count only for Alex: for another character, high 2 and low 0 give Idle
        // with count 0, and the badge is hidden.
        var isAlex = ShopNotificationManager.IsAlex;
        var low = ShopNotificationManager.NumNotificationLow;
        var normal = ShopNotificationManager.NumNotificationNormal;
        var high = ShopNotificationManager.NumNotificationHigh;
        (_state, var count) = isAlex && high > 0 ? (State.High, high) : isAlex && normal > 0 ? (State.Normal, normal) : (low > 0 ? State.Low : State.Idle, low);
        UpdateUI(count);
    }

    public void UpdateUI(int numNotification)
    {
        imgNotification.Node.Active = numNotification > 0;
        txtNotificationCount.Text = $"{numNotification}";
        if (_state == State.Low) imgNotification.Sprite = SpriteFactory.IconNotificationLow;
        if (_state == State.Normal) imgNotification.Sprite = SpriteFactory.IconNotificationNormal;
        _animator!.Play(_state switch { State.Idle => HashDictionary.Idle, State.High => HashDictionary.Special, _ => HashDictionary.Normal });
    }

    /// <summary>The shop opens for the first time.</summary>
    public void PlayUnlockNew(Callback onComplete)
    {
        Node.Active = true;
        // Follows the activation, because SwitchedOn may start a state's clip that this one must
        // replace. After 0.7 + 0.3 = 1 s CheckNotification goes back to the clip of the current
        // state.
        _animator!.Play(HashDictionary.Unlock);
        Node.DelayCall(_animator.LengthOf("Unlock") + UnlockRest, () =>
        {
            onComplete();
            CheckNotification();
        }, isIndependentUpdate: true);
    }

    protected override void SwitchedOn()
    {
        // Can come before Construct, when there is no animator to play on.
        if (_animator != null) CheckNotification();
    }

    protected override void Destroyed() => Messenger.RemoveListener(EventID.ShopNotificationUpdated, CheckNotification);
}
