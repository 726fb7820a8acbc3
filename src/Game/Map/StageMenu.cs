/*
 * Fills and runs the popup for one stage. The static Construct opens the template and hands over
 * to the instance one, which looks up the checkpoint, clears the boosters and builds the UI.
 * Whether _checkpointData is set decides which half is shown, which buttons appear and which hero
 * plays. The ways to play meet in ContinueGame, which saves the checkpoint or asks before
 * overwriting another, then goes through StartGame to PlayStage. The bottom bar hangs beside the
 * menu, not below it, so its tween and its end are handled here by hand.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Opens before a stage: what it holds, who plays, and with which boosters; or how to go on from where the player has saved.</summary>
public sealed partial class StageMenu : PopupBehaviour
{
    public const float HideHeight = 300, ShowDuration = 0.3f; // units; s
    public const string StageStringFormat = "Stage {0}-{1}", AmmoStringFormat = "x{0}";

    private int _zone, _stage, _continuePrice;
    private Tween? _bottomTween;
    private CheckpointData? _checkpointData;
    private Node? _infoBoosterItem; // shown once a booster is chosen

    public override Button WayOn => _btnContinue;
    public bool IsCheckpoint => _checkpointData != null;

    /// <summary>
    /// True without a checkpoint, so whoever finds it false may rely on _checkpointData being set.
    /// With one, the player pays only if he has died since, has not purchased it yet and
    /// FreeContinue is off: DieTime 2 and Purchased false means paying.
    /// </summary>
    private bool ContinuesFree => _checkpointData is not { } saved || GamePrefs.FreeContinue || saved.DieTime == 0 || saved.Purchased;

    /// <summary>
    /// Gives null when the popup does not open; the instance Construct is skipped then.
    /// </summary>
    public static StageMenu? Construct(Node parent, int zone, int stage)
    {
        var menu = PopupHelper.Open<StageMenu>(Templates.StageMenu, parent);
        menu?.Construct(zone, stage);
        return menu;
    }

    public static void PlayStage(int zone, int stage)
    {
        GamePrefs.SetCurrentStage(zone, stage);
        TransitionManager.LoadScene(Stages.NameOf(zone, stage));
    }

    /// <summary>
    /// May run again on the same menu, as Restart does, so what it calls must bear a second pass.
    /// </summary>
    public void Construct(int zone, int stage)
    {
        (_zone, _stage) = (zone, stage);
        _checkpointData = StageDataManager.GetCurrentCheckpoint(zone, stage);
        GameManager.ResetBoosters();
        ConstructUI();
    }

    public override void Close()
    {
        if (!_transitionSequence.Playing) EnableBottomButtons(false);
        base.Close();
    }

    public void EnableBottomButtons(bool enable)
    {
        // One kept tween serves both ways. It is null until ConstructBottomButtons has run, and
        // the call does nothing before that.
        if (enable) _bottomTween?.Play();
        else _bottomTween?.PlayBack();
    }

    protected override void Created()
    {
        _btnRestart.Clicked += Restart;
        _btnContinue.Clicked += ContinueGame;
        _btnClose.Clicked += Close;
        _btnContinueAds.Clicked += ContinueByVideo;
        _btnContinuePurchase.Clicked += ContinueByCoins;
        // Lowered before ConstructBottomButtons reads the height: a bar at 120 waits at -180, and
        // its tween ends at -180 + 300 = 120 again.
        _rootBottom.LocalPosition -= new Vector3(0, HideHeight, 0);
        _rootBottom.Attach(Node.Parent); // it comes and goes by itself
        base.Created();
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        _bottomTween.SafeKill();
        // The bar was attached to the menu's parent, so it would outlive the menu if it were not
        // destroyed here. Its tween is killed first, or it could go on moving a node that is gone.
        _rootBottom.Destroy();
    }

    private void ConstructUI()
    {
        var hero = GamePrefs.PlayerType;
        var stars = StageDataManager.GetStageData(_zone, _stage).StarCount;
        _txtStage.Text = string.Format(null, StageStringFormat, _zone, _stage).ToUpperInvariant();
        if (_checkpointData is { } saved)
        {
            // A continue by video takes one death off the count that sets the price: DieTime 3
            // with CheckpointAds is priced as 2.
            _continuePrice = EconomicConfig.Instance.GetCheckpointCost(_zone, _stage, saved.DieTime - (saved.CheckpointAds ? 1 : 0));
            hero = saved.PlayerType;
        }
        else ConstructStageInfo();
        // Two stars light the pictures 0 and 1 and switch off the rest, which also corrects them
        // on a second pass.
        for (var i = 0; i < _stars.Length; i++) _stars[i].Active = i < stars;
        ShowZone();
        ConstructBottomButtons();
        ConstructBoosters(hero); // before they are hidden: what was never shown is not there yet
        (_boosterRoot.Active, _checkpointRoot.Active) = (!IsCheckpoint, IsCheckpoint);
        ConstructHero(hero);
    }

    private void ShowZone()
    {
        var look = StageLook.Of(_zone);
        foreach (var part in _scenery.Children.Cast<Widget>())
        {
            var image = part.Get<Image>()!;
            // Sprites are found by node name, so renaming a part of the scenery breaks its lookup.
            image.Sprite = look[part.Name];
            if (image.Fill == Fill.Tiled) continue;
            // Height that keeps the sprite's proportions at the given width, less the present
            // height. A part of 400 x 200 with a sprite of 200 x 150 needs 300, so it rises by 100
            // and its middle by 50. On a second pass with the same sprite the rise is 0, so
            // nothing grows twice.
            var rise = part.Size.X * image.Sprite.Size.Y / image.Sprite.Size.X - part.Size.Y; // mountains are higher than meadows, from the same line on
            part.Size += new Vector2(0, rise);
            part.Place += new Vector2(0, rise / 2);
        }
    }

    /// <summary>
    /// Rows are appended without clearing earlier ones. Restart does not double them, since its
    /// button shows only with a checkpoint, and then the first pass left this method out.
    /// </summary>
    private void ConstructStageInfo()
    {
        if (StageInfo.Get(_zone, _stage) is not { } info) return;
        var (gems, coins) = (info.GetItemCount(ItemType.Gem), info.GetItemCount(ItemType.Coin));
        var (gemItem, coinItem) = (AddInfo(SpriteFactory.IconGem, gems), AddInfo(SpriteFactory.IconCoinStageMenu, coins));
        if (MissionManager.CurrentMission is not { } mission) return;
        var remaining = mission.Total - mission.Count;
        // Gems and coins have their rows already, so a mission for them only marks that row: with
        // 30 of 50 collected, 20 remain, and a stage with 25 gems passes true. Other missions get
        // a row of their own if CountFor finds one.
        if (mission is CollectionMission && mission.TargetId == (int)CollectionTarget.Gem) gemItem.SetTextColor(gems >= remaining);
        else if (mission is CollectionMission && mission.TargetId == (int)CollectionTarget.Coin) coinItem.SetTextColor(coins >= remaining);
        else if (CountFor(mission, info) is { } count)
        {
            var item = AddInfo(MissionSpriteFactory.GetIcon(mission.Action, mission.TargetId)!, count);
            // A count of -1 stands for a skill that is owned; there is no number to compare with
            // what remains.
            if (count >= 0) item.SetTextColor(count >= remaining);
            if (mission.Action != MissionAction.Misc || mission.TargetId != (int)MiscTarget.UseBooster) return;
            _infoBoosterItem = item.Node;
            _infoBoosterItem.Active = false;
        }
    }

    /// <returns>How far this stage can take the mission; less than 0 when it has no number, none when not at all.</returns>
    private int? CountFor(Mission mission, StageInfo info) => mission.Action switch
    {
        MissionAction.Defeat => info.GetEnemyCount(((DefeatTarget)mission.TargetId).ToEnemyType()),
        MissionAction.Collect when mission.TargetId == (int)CollectionTarget.Star => 3 - StageDataManager.GetStageData(_zone, _stage).StarCount,
        MissionAction.Collect => info.GetItemCount(((CollectionTarget)mission.TargetId).ToItemType()),
        MissionAction.Skill => IsSkillOwned((SkillTarget)mission.TargetId) ? -1 : null,
        MissionAction.Discover => mission.TargetId == (int)DiscoveryTarget.SecretArea ? info.SecretAreaCount : info.SecretItemCount,
        _ => (MiscTarget)mission.TargetId switch { MiscTarget.HitCheckpoint => info.CheckpointCount, MiscTarget.UseBooster => 1, _ => null },
    };

    /// <summary>
    /// The last arm takes every target not named above and answers by AirAttackLevel, so a new
    /// skill needs its own arm. CountFor turns false into null, and the mission then gets no row.
    /// </summary>
    private static bool IsSkillOwned(SkillTarget target) => target switch
    {
        SkillTarget.DoubleJumpAttack => GamePrefs.DoubleJumpLevel > 0,
        SkillTarget.HoldThrow => GamePrefs.HoldThrowLevel > 0,
        SkillTarget.SpecialSkill => GamePrefs.SpecialSkillLevel > 0,
        SkillTarget.Shoot => GamePrefs.ShootingAttackLevel > 0,
        _ => GamePrefs.AirAttackLevel > 0,
    };

    private StageInfoItem AddInfo(Sprite icon, int count)
    {
        var item = Templates.StageInfoItem.Copy(_stageInfoContainer).Get<StageInfoItem>()!;
        item.Construct(icon, count);
        return item;
    }

    private void ConstructBottomButtons()
    {
        _btnContinue.Node.Active = ContinuesFree;
        _btnRestart.Node.Active = IsCheckpoint;
        // Both paid ways show together until a video has been used for this checkpoint; after that
        // only coins are left.
        _btnContinueAds.Node.Active = !ContinuesFree && !_checkpointData!.CheckpointAds;
        _btnContinuePurchase.Node.Active = !ContinuesFree;
        _txtContinuePrice.Text = $"{_continuePrice}";
        // Made once. A second pass may find the bar already raised, and a new target would lie
        // another 300 above it.
        _bottomTween ??= _rootBottom.MoveLocalYTo(_rootBottom.LocalPosition.Y + HideHeight, ShowDuration).Eased(Eases.OutBack).Kept();
    }

    private void Restart() => Ask(Configs.TextResetCheckpoint, yes =>
    {
        if (!yes) return;
        StageDataManager.ResetCheckpoint();
        StageSelectionStageButtonManager.Instance?.ReInitStageButton(_zone, _stage);
        Construct(_zone, _stage);
    });

    private void ContinueByCoins()
    {
        // Having exactly the price is enough. With 120 coins and a price of 300 the shop is asked
        // for the missing 180, and nothing is taken.
        if (GamePrefs.Coin < _continuePrice)
        {
            Manager.ShowBuyCoinPopup(_continuePrice - GamePrefs.Coin);
            Close();
            return;
        }
        Manager.AddCoinDirect(-_continuePrice);
        Manager.LogEventBuyCheckpoint(_continuePrice);
        ContinueGame();
    }

    private void ContinueByVideo() => AdsManager.ShowRewardedVideo(() =>
    {
        // Set before ContinueGame, because that saves the checkpoint and the mark must be in the
        // save.
        _checkpointData!.CheckpointAds = true;
        ContinueGame();
        Manager.LogEventBuyCheckpoint(0);
    }, lazyCheck: true);

    private void ContinueGame()
    {
        // The one saved checkpoint, whatever stage it belongs to; a negative stage means there is
        // none. If it belongs to another stage, playing here would cost the player that save, so
        // he is asked first, and a no changes nothing.
        var other = StageDataManager.GetCheckpoint();
        if (_checkpointData != null)
        {
            // Set on the free way too. From then on ContinuesFree holds for as long as the mark
            // stays.
            _checkpointData.Purchased = true;
            StageDataManager.SaveCheckpoint();
            StartGame();
        }
        else if (other.Stage < 0) StartGame();
        else
        {
            Ask(string.Format(null, Configs.TextOverwriteCheckpointDataFormat, other.Zone, other.Stage), yes =>
            {
                if (!yes) return;
                StartGame();
                StageDataManager.ResetCheckpoint();
            });
        }
    }

    /// <summary>
    /// Boosters are paid for here and not when they are chosen, so closing the menu costs none. A
    /// checkpoint brings back the hero it was saved with, whoever is selected now.
    /// </summary>
    private void StartGame()
    {
        MainMenu.Instance?.EnableUI(false);
        if (_checkpointData != null) GamePrefs.PlayerType = _checkpointData.PlayerType;
        if (GameManager.EnableBoosterDamage) GamePrefs.TotalBoosterDamage--;
        if (GameManager.EnableBoosterMana) GamePrefs.TotalBoosterMana--;
        if (GameManager.EnableBoosterShield) GamePrefs.TotalBoosterShield--;
        PlayStage(_zone, _stage);
    }

    private void Ask(string question, Callback<bool> answer)
    {
        if (_popupRoot.Children.Count > 0) return; // the buttons take a moment to go, and hear a second click
        EnableBottomButtons(false);
        // The button only notes its answer, and closing passes it on. A popup closed without a
        // choice therefore counts as no.
        var answered = false;
        var popup = MessagePopup.CreateConfirmTextIcon(Configs.TextWarning, question, SpriteFactory.DeleteCheckpoint, yes => answered = yes,
            isPriorityOK: true, _popupRoot);
        popup.OnClosed += () => EnableBottomButtons(true);
        StepBack(popup, _popupRoot);
        popup.OnClose += () => answer(answered); // this menu is back by then, and may be made anew
    }
}
