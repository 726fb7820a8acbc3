/*
 * Lets a television pay the hero for watching a video, and picks the items he lacks. It stays
 * hidden until OnCollected, then offers the video by itself after a delay; later touches offer it
 * again. OfferVideo can end in Reward, which pays once and destroys the node, or in WaitAWhile,
 * which shuts touches out for a moment. The static methods choose and spill the items and keep no
 * state, so AdsBag uses them too.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Offers a video, and pays with what the hero needs most. After a refusal it waits a moment before it asks again.</summary>
public sealed class AdsTV : Component
{
    private const float TriggerDelayTime = 1, RewardHeight = 0.55f; // s, units

    private bool _isHidden = true, _showingNotification, _isRewarded, _isWaiting;

    /// <summary>Its chest is gone.</summary>
    public void OnCollected()
    {
        Node.Below<ClipPlayer>()?.Fire(TriggerHelper.Collect);
        Node.DelayCall(TriggerDelayTime, () =>
        {
            _isHidden = false;
            OfferVideo();
        }, isIndependentUpdate: true);
    }

    public static void SpawnNecessaryItems(Vector3 position) =>
        GetNecessaryItems((type, level, count) => ItemSpread.SpreadItem2(type, position, count, level, ForceRangeType.Normal));

    /// <summary>Calls back for each kind and size.</summary>
    public static void GetNecessaryItems(Callback<ItemType, int, int> callback)
    {
        // Asked once and kept, because CoinOrGun draws by chance and a second call could answer
        // differently.
        var type = GetRewardedItem();
        if (type != ItemType.Coin)
        {
            callback(type, Configs.GetItemMaxLevel(type), 1);
            return;
        }
        callback(ItemType.Coin, 1, Configs.RewardedCoinLv1Count);
        callback(ItemType.Coin, 2, Configs.RewardedCoinLv2Count);
        callback(ItemType.Coin, 3, Configs.RewardedCoinLv3Count);
    }

    /// <summary>
    /// Looks first for something low, then for something not full, each time in the order hp, mana,
    /// ammo. With low at 30, hp 80 and mana 20 give Mana; hp 80, mana 50 and ammo 60 give Hp.
    /// </summary>
    public static ItemType GetRewardedItem()
    {
        const int full = 100, low = Configs.RewardedItemMaxRemainingPercentage;
        if (MainGame.MainPlayer is not { } hero) return ItemType.Coin;
        var (hp, mana, ammo) = (hero.RemainingHpPercentage, hero.RemainingManaPercentage, hero.RemainingAmmoPercentage); // -1 for what he hasn't got
        if (hp <= low) return ItemType.Hp;
        if (mana is >= 0 and <= low) return ItemType.Mana;
        if (ammo is >= 0 and <= low) return CoinOrGun();
        if (hp < full) return ItemType.Hp;
        if (mana is >= 0 and < full) return ItemType.Mana;
        return ammo is < 0 or >= full ? ItemType.Coin : CoinOrGun();
    }

    protected override void Touched(ContactBox other)
    {
        if (!_isHidden && !_isWaiting && other.IsPlayerAndCanTrigger()) OfferVideo();
    }

    /// <summary>
    /// At 30 percent, a share up to 0.3 gives the gun and a higher one coins.
    /// </summary>
    private static ItemType CoinOrGun() => Chance.Share() > Configs.RewardedGunPercentage / 100f ? ItemType.Coin : ItemType.Gun;

    private void OfferVideo()
    {
        if (_isRewarded || MainGame.Instance?.IsFinished == true) return;
        if (GamePrefs.GetRewardWithoutWatchAds) Reward();
        else if (Helper.IsOnline() && MainGame.IsVideoLoaded) MainGame.ShowRewardedVideo(result =>
        {
            if (result.IsRewarded()) Reward();
            else WaitAWhile();
        });
        else
        {
            // One notice at a time: the flag drops when the notice calls back.
            if (!_showingNotification) TextManager.ShowNotification(NotificationText.NotReady, Node.Position, _ => _showingNotification = false);
            _showingNotification = true;
            WaitAWhile();
        }
    }

    private void WaitAWhile()
    {
        _isWaiting = true;
        Node.DelayCall(TriggerDelayTime, () => _isWaiting = false);
    }

    private void Reward()
    {
        // A second result for the same television stops here, so it is paid and logged once.
        if (_isRewarded) return;
        _isRewarded = true;
        SoundManager.PlaySound(SoundID.GiftCollect);
        Manager.LogEventGetAdsTV();
        EffectFactory.CollectAdsBag.Create(Node.Position);
        SpawnNecessaryItems(Node.Position + new Vector3(0, RewardHeight, 0));
        Node.Destroy();
    }
}
