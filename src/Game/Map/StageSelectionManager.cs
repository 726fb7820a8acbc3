/*
 * Plays new unlocks on the map and keeps the stored progress in step with them. The first arrival
 * on the map page runs PlayUnlockNewStage with the UI off, and OnFinishUnlock turns it on again;
 * later arrivals only check the mission. A bought zone arrives as a message and takes the same way
 * through UnlockZone. Progress is always stored before the animation is built, since the zones and
 * buttons are created from it.
 */
namespace WildFive;

/// <summary>Directs the world map: shows what was unlocked since the last visit, and what the next zone costs.</summary>
public sealed class StageSelectionManager(StageSelectionStageButtonManager stageButtonManager, StageSelectionZoneManager zoneManager,
    StageSelectionUnlockZoneNotify unlockZoneNotify, StageSelectionMission mission)
    : Component, IKeyEventListener
{
    private const float PlaceDelay = 0.02f, UnlockDelay = 0.1f; // s

    private bool _playedUnlock;

    /// <summary>Set by the scene.</summary>
    public MainMenuSelectPage SelectPage { get; set; } = null!;

    /// <summary>None without something new.</summary>
    public Timeline? PlayUnlockNewStage()
    {
        // Stage 1 of a later zone opens the whole zone: (2, 1) plays a zone, (2, 5) a stage. (1,
        // 1) and the cleared value (-1, -1) play nothing.
        var (zone, stage) = (GamePrefs.NewUnlockZone, GamePrefs.NewUnlockStage);
        if (stage == 1 && zone > 1) return UnlockZone(zone);
        return stage < 2 ? null : UnlockStage(zone, stage);
    }

    public Timeline UnlockZone(int zoneIndex)
    {
        // Must come before LazyInit, which builds buttons only for unlocked zones;
        // PreparePlayUnlock would otherwise find no group to hide.
        Unlock(zoneIndex, 1);
        Messenger.Broadcast(EventID.StageSelectionStageDataChanged);
        zoneManager.LazyInit();
        stageButtonManager.LazyInit();
        stageButtonManager.PreparePlayUnlock(zoneIndex);
        // The buttons start from a Call, which does not wait for them, so the Rest after it leaves
        // them their 0.5 s. The price notice is prepared right here, while the chain is put
        // together, though its own timeline comes last.
        return new Timeline().Rest(UnlockDelay).Then(zoneManager.MoveToZone(zoneIndex)).Then(zoneManager.PlayUnlock(zoneIndex))
            .Call(() => stageButtonManager.PlayUnlock(zoneIndex)).Rest(StageSelectionStageButtonManager.ShowDuration)
            .Then(GetUnlockZoneNotifyTween(zoneIndex + 1, unlockNewStage: false));
    }

    public Timeline UnlockStage(int zoneIndex, int stageIndex)
    {
        Unlock(zoneIndex, stageIndex);
        zoneManager.LazyInit();
        stageButtonManager.LazyInit();
        // The stage is already stored as unlocked, so its button is locked again by hand to have
        // something to open before the player's eyes.
        stageButtonManager.LockStageManually(zoneIndex, stageIndex);
        return new Timeline().Then(zoneManager.MoveToZone(zoneIndex)).Then(stageButtonManager.PlayUnlockStage(zoneIndex, stageIndex))
            .Call(() => GetUnlockZoneNotifyTween(zoneIndex + 1, unlockNewStage: true)); // nobody has to wait for it
    }

    /// <param name="unlockNewStage">The price sinks before the player's eyes.</param>
    public Timeline? GetUnlockZoneNotifyTween(int zoneIndex, bool unlockNewStage)
    {
        // zoneIndex is the zone for sale, not the one just opened. After the last zone there is
        // nothing to sell, and a notice already seen stays away.
        if (zoneIndex > Configs.ZoneCount || GamePrefs.SeenZoneUnlockNotify)
        {
            unlockZoneNotify.Hide();
            return null;
        }
        var zone = ZoneConfig.Instance.GetZoneData(zoneIndex);
        var locked = Configs.ZoneStages[zoneIndex - 1] - StageDataManager.NumStageUnlocked(zoneIndex - 1);
        var price = zone.GetPrice(locked);
        var newPrice = price.GemValue;
        // The old price is rebuilt by adding back what one stage of the zone before is worth.
        // newPrice has to be read before this: if the addition lifts the gems from 40 to 45, the
        // notice counts from 45 down to 40.
        if (unlockNewStage) price.AddCoinValue(zone.PreviousStageValue.CoinValue);
        return unlockZoneNotify.Construct(price.GemValue, newPrice, zoneIndex);
    }

    public void OnMoveToPage(int pageIndex)
    {
        if (pageIndex != MainMenu.MapPage) return;
        if (_playedUnlock)
        {
            mission.CheckMissionComplete();
            return;
        }
        // Set before anything plays, so coming back to the page during the animation does not
        // start it again.
        _playedUnlock = true;
        MainMenu.Instance!.EnableUI(false);
        if (PlayUnlockNewStage() is { } unlock)
        {
            GamePrefs.SeenZoneUnlockNotify = false;
            unlock.OnDone(OnFinishUnlock);
            return;
        }
        OnFinishUnlock();
        // Without an unlock no timeline brings the price notice along, so it is asked for here,
        // for the first zone still closed.
        GetUnlockZoneNotifyTween(StageDataManager.NumZoneUnlocked() + 1, unlockNewStage: false);
    }

    public void OnFinishUnlock()
    {
        MainMenu.Instance?.EnableUI(true);
        mission.CheckMissionComplete();
    }

    /// <summary>Enter opens the stage that he has come to.</summary>
    public void OnUpdateKey()
    {
        // UIEnabled is off while an unlock plays, so Enter cannot open a menu over it.
        if (KeyManager.EnterPressed && SelectPage.CurrentPage == MainMenu.MapPage && MainMenu.Instance!.UIEnabled)
            StageMenu.Construct(GameManager.MainCanvas!.Node, StageDataManager.MaxZone, StageDataManager.MaxStage);
    }

    protected override void Started()
    {
        KeyManager.AddListener(this);
        Messenger.AddListener<int>(EventID.StageSelectionZoneUnlocked, OnZoneBought);
        // SelectPage has to be set by the scene before this runs.
        SelectPage.OnMoveToPage += OnMoveToPage;
        Run(ShowCurrentZone());
    }

    protected override void Destroyed()
    {
        KeyManager.RemoveListener(this);
        Messenger.RemoveListener<int>(EventID.StageSelectionZoneUnlocked, OnZoneBought);
    }

    private static void Unlock(int zoneIndex, int stageIndex)
    {
        StageDataManager.UnlockToStage(zoneIndex, stageIndex);
        GamePrefs.SeenZoneUnlockNotify = false;
        // Clears the mark, so that the same unlock is not played again on the next visit.
        GamePrefs.SetNewUnlockStage(-1, -1);
    }

    private void OnZoneBought(int zoneIndex) => UnlockZone(zoneIndex);

    // A new zone is reached from the one before it.
    private IEnumerable<Wait> ShowCurrentZone()
    {
        yield return Wait.Seconds(PlaceDelay);
        var zone = GamePrefs.CurrentZone;
        // Completed at once, so the map stands there without scrolling. With zone 3 newly opened
        // it starts at 2, and UnlockZone then travels to 3; the clamp keeps zone 1 at 1.
        zoneManager.MoveToZone(GamePrefs.NewUnlockStage == 1 ? Math.Clamp(zone - 1, 1, Configs.ZoneCount) : zone)?.Complete();
    }
}
