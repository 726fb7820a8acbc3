namespace WildFive;

/// <summary>A beating number on the menu: how much is new behind it.</summary>
public sealed class ShopNotifyIcon(ShopNotifyIcon.NotifyIconType type, Label txtNotifyCount) : Component
{
    public enum NotifyIconType { Costume, Misc }

    private const float PulseScale = 1.1f, PulseDuration = 0.5f; // s

    private Tween? _tween;

    public void UpdataNotificationUI()
    {
        var count = type switch
        {
            NotifyIconType.Costume when ShopNotificationManager.IsAlex =>
                ShopNotificationManager.NumNotificationNormal + ShopNotificationManager.NumNotificationHigh,
            NotifyIconType.Misc => ShopNotificationManager.NumNotificationLow,
            _ => 0,
        };
        txtNotifyCount.Text = $"{count}";
        Node.Active = count > 0;
    }

    protected override void Created()
    {
        _tween = Node.ScaleTo(PulseScale, PulseDuration).Eased(Eases.Linear).Looped(Tween.Endless, Loop.BackAndForth);
        Messenger.AddListener(EventID.ShopNotificationUpdated, UpdataNotificationUI);
    }

    protected override void Started() => UpdataNotificationUI();

    protected override void Destroyed()
    {
        _tween.SafeKill();
        Messenger.RemoveListener(EventID.ShopNotificationUpdated, UpdataNotificationUI);
    }
}
