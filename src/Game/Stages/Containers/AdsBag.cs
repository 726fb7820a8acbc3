/*
 * Plays an advertisement when the hero touches a bag, and spills the items if it counts as seen.
 * Started takes the first status and listens for changes, which keep _isLoaded and the clip in
 * step with each other. Touched leads to Reward directly when the preference for free rewards is
 * on, else through the advertisement to OnSeen, which rewards or only reports. Reward marks the
 * bag as used and destroys it a little later.
 */
namespace WildFive;

/// <summary>Gives its items for an advertisement, and shows whether there is one to see.</summary>
/// <param name="video">A video, else a short advertisement.</param>
/// <param name="item">None for the configured one; <see cref="ItemType.Necessary"/> for what the hero needs most.</param>
public sealed class AdsBag(bool video, AdsItem item) : Component
{
    private const float GoneTime = 0.5f; // s

    private ClipPlayer? _animator;
    private MessengerListener? _onAdsStatusChanged;
    private bool _isLoaded, _isRewarded;

    /// <summary>None when the hero's need decides.</summary>
    public AdsItem? Item => item.Type switch
    {
        ItemType.Necessary => null,
        ItemType.None => EconomicConfig.Instance.GetAdsBagItem(video),
        _ => item,
    };

    // What it shows may be a second old.
    private bool IsStillLoaded => video ? AdsManager.IsVideoLoaded : AdsManager.IsInterstitialLoaded;

    protected override void Started()
    {
        _animator = Node.Below<ClipPlayer>();
        // Read once here, because the listener hears only what changes later.
        _isLoaded = video ? Manager.Instance.VideoLoaded : Manager.Instance.InterstitialLoaded;
        MessengerListener.Add<bool>(ref _onAdsStatusChanged, video ? EventID.VideoStatusChanged : EventID.InterstitialStatusChanged, OnStatusChanged);
        _animator?.Fire(_isLoaded ? TriggerHelper.Active : TriggerHelper.Deactive);
    }

    protected override void Destroyed() => MessengerListener.Remove(ref _onAdsStatusChanged);

    protected override void Touched(ContactBox other)
    {
        // _isRewarded matters during GoneTime: the bag is still there after paying, and a second
        // touch must not pay again.
        if (!_isLoaded || _isRewarded || MainGame.Instance?.IsFinished == true || !other.IsPlayerAndCanTrigger()) return;
        // Comes before IsStillLoaded, so the free reward needs only the remembered status, not a
        // fresh one.
        if (GamePrefs.GetRewardWithoutWatchAds) Reward();
        else if (!IsStillLoaded) return;
        else if (video) MainGame.ShowRewardedVideo2(result => OnSeen(result.IsRewarded()));
        else MainGame.ShowRewardedInterstitial(OnSeen);
    }

    private void OnStatusChanged(bool ready)
    {
        _isLoaded = ready;
        _animator?.Fire(ready ? TriggerHelper.Appear : TriggerHelper.Disappear);
    }

    private void OnSeen(bool success)
    {
        if (success) Reward();
        else Report(false);
    }

    private void Reward()
    {
        Report(true);
        _isRewarded = true;
        _animator?.Fire(TriggerHelper.Collect);
        SoundManager.PlaySound(SoundID.GiftCollect);
        EffectFactory.CollectAdsBag.Create(Node.Position);
        // Item is null for ItemType.Necessary; the choice is then made now, by what the hero lacks
        // at this moment.
        if (Item is { } given) ItemSpread.SpreadItem(Node.Position, given);
        else AdsTV.SpawnNecessaryItems(Node.Position);
        Node.DelayCall(GoneTime, Node.Destroy);
    }

    private void Report(bool success)
    {
        if (video) Manager.LogEventGetVideoBag(success);
        else Manager.LogEventGetInterstitialBag(success);
    }
}
