namespace WildFive;

// How a stage ends: saved at once, then slowly, then with everything that still lies about.
public sealed partial class MainGame
{
    private Callback? _playerSkillFinishedCallback;
    private bool _isCameraManagerPaused, _hasLost, _hasWonWhileLost;
    private int _doubledCoins; // that have been paid a second time
    private int _countedStars; // that have become experience

    // As the player was before his rewards; the screen of the win counts on from there.
    public int LastPCLevel { get; private set; }
    public int LastPCStar { get; private set; }
    public int LastPCNextLevelStar { get; private set; }
    public int LastPCMoney { get; private set; }
    public int LastPCHP { get; private set; }
    public int LastPCMana { get; private set; }

    /// <summary>Coins for what was left of his health and mana when he won: what he drinks later is not paid.</summary>
    public int PlayerHPBonusCoin => MainPlayer is { TotalHp: > 0 } hero ? (int)((float)LastPCHP / hero.TotalHp * 100 * Configs.BonusPerHPPercent) : 0;
    public int PlayerManaBonusCoin =>
        MainPlayer is { CanDoSpecialSkill: true, TotalMana: > 0 } hero ? (int)((float)LastPCMana / hero.TotalMana * 100 * Configs.BonusPerManaPercent) : 0;
    public static int PlayerLevelUpBonusCoin => PlayerLevelConfig.Instance.GetBonus(GamePrefs.PlayerLevel);
    public int PlayerTotalBonusCoin =>
        PlayerHPBonusCoin + PlayerManaBonusCoin + (GamePrefs.PlayerLevel > LastPCLevel ? PlayerLevelUpBonusCoin : 0) + CollectedCoin;

    private static UITransitionConfig Timing => UITransitionConfig.Instance;

    /// <summary>What waits for the end of a special skill goes on.</summary>
    public void OnPlayerSkillFinished()
    {
        var next = _playerSkillFinishedCallback;
        _playerSkillFinishedCallback = null;
        next?.Invoke();
    }

    /// <summary>Pays once more all that the run has brought, and each coin only once: some still come in after the win.</summary>
    public void DoubleCoins()
    {
        Manager.CreditCoin(PlayerTotalBonusCoin - _doubledCoins);
        _doubledCoins = PlayerTotalBonusCoin;
    }

    public void OnRevive()
    {
        Manager.LogEventStageRevive(CurrentZone, CurrentStage, AreaNumber);
        IsFinished = _hasLost = false;
        if (CameraManager.Instance is { } camera) camera.Paused = _isCameraManagerPaused;
        MainPlayer?.OnRevive(() =>
        {
            PlayMusic();
            Messenger.Broadcast(EventID.PlayerRevived);
            EntityManager.OnPlayerRevived();
            if (_hasWonWhileLost) Messenger.Broadcast(EventID.StageFinished);
        });
    }

    // The last foe may fall a moment after the hero did: that counts as soon as he lives again.
    private void OnWin()
    {
        _hasWonWhileLost = _hasLost;
        if (IsFinished) return;
        IsFinished = true;
        if ((CurrentZone, CurrentStage) == (1, 1) && GamePrefs.UnlockShop == 0) GamePrefs.UnlockShop = 1;
        Save();
        Manager.LogEventStageWin(CurrentZone, CurrentStage, Star.CollectedStarFlag.Count());
        Finish(win: true);
    }

    private void OnPlayerDied()
    {
        if (CameraManager.Instance is { } camera)
        {
            _isCameraManagerPaused = camera.Paused;
            camera.Paused = true;
        }
        if (IsFinished) return;
        IsFinished = _hasLost = true;
        DieCount++;
        Manager.LogEventStageLose(CurrentZone, CurrentStage, AreaNumber);
        Finish(win: false);
    }

    private void Save()
    {
        StageDataManager.ResetCheckpoint(CurrentZone, CurrentStage);
        StageDataManager.UnlockNextStage();
        LastPCLevel = GamePrefs.PlayerLevel;
        (LastPCStar, LastPCNextLevelStar, LastPCMoney) = (PCInfo.Exp, PCInfo.ExpToNextLevel(LastPCLevel), GamePrefs.Coin);
        (LastPCHP, LastPCMana) = (MainPlayer?.Hp ?? 0, MainPlayer?.Mana ?? 0);
        GamePrefs.Coin += PlayerHPBonusCoin + PlayerManaBonusCoin;
        SaveStars();
        if (GamePrefs.DoubleCoin) DoubleCoins();
        GameDataManager.SaveLocal();
    }

    // Each becomes experience only once: he may take another one after the win.
    private void SaveStars()
    {
        var (stars, bonus) = (Star.CollectedStarFlag.Count() - Star.BeginStarFlag.Count(), PlayerTotalBonusCoin);
        StageDataManager.SetStar(CurrentZone, CurrentStage, Star.CollectedStarFlag);
        PCInfo.AddStar(stars - _countedStars);
        _countedStars = stars;
        GamePrefs.Coin += PlayerTotalBonusCoin - bonus; // for a new level
    }

    private void OnStarCollected(Node star)
    {
        if (IsFinished && !_hasLost) SaveStars();
    }

    private void Finish(bool win)
    {
        EntityManager.OnGameFinished(win);
        HideNavigation();
        if (MainPlayer is { Skilling: true })
        {
            _playerSkillFinishedCallback = () => End(win);
            return;
        }
        SlowMotion = Timing.EndGameSlowMotionTimeScale;
        Node.DelayCall(Timing.EndGameSlowMotionTime, () =>
        {
            SlowMotion = 1;
            End(win);
        }, isIndependentUpdate: true);
    }

    private void End(bool win)
    {
        if (win) Node.DelayCall(Timing.WinGameStageClearDelay, static () => TextManager.ShowHighlight(HighlightText.StageClear));
        Node.DelayCall(win ? Timing.WinGameDelay : Timing.LoseGameDelay, () => OnGameEnded(win));
    }

    private void OnGameEnded(bool win)
    {
        SoundManager.StopMusic();
        SoundManager.PlayOnce(win ? Songs.Win : Songs.Lose); // their last notes open the screen of the win, or start the countdown
        PlayerController.Instance.SetActive(false);
        MainPlayer?.OnGameEnded();
        if (!win)
        {
            Messenger.Broadcast(EventID.LoseGame);
            return;
        }
        Node.DelayCall((float)Songs.Win.Length.TotalSeconds, static () => SoundManager.PlayMusic(Songs.Map), isIndependentUpdate: true); // for who lingers
        GetInScreen<ItemObject>().ForEach(static item => item.HoldItemEndGame());
        Node.DelayCall(Timing.WinGameUIDelay, () =>
        {
            GetInScreen<ItemObject>().ForEach(CollectAtEnd);
            if (GamePrefs.DoubleCoin) DoubleCoins();
            GameDataManager.SaveLocal();
            Node.DelayCall(Timing.EndGameCollectItemTime, () =>
            {
                Messenger.RemoveListener<ItemObject>(EventID.ItemCollected, OnItemCollected);
                Messenger.Broadcast(EventID.WinGame);
            });
        });
    }

    private void CollectAtEnd(ItemObject item)
    {
        if (item.ItemType == ItemType.Gem) MainPlayer?.OnHitItem(item);
        if (item.ItemType != ItemType.Coin) return;
        item.CollectEndGame();
        CollectedCoin += item.Value;
        LastPCMoney += item.Value;
        GamePrefs.Coin += item.Value;
    }

    private void OnItemCollected(ItemObject item)
    {
        if (item.ItemType != ItemType.Coin) return;
        CollectedCoin += item.Value;
        if (!IsFinished) return;
        LastPCMoney += item.Value;
        if (GamePrefs.DoubleCoin && !_hasLost) DoubleCoins();
    }
}
