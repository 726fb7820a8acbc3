using System.Numerics;

namespace WildFive;

/// <summary>Celebrates levels that are won in the menu, one after the other. Their coins are paid at once and fly at the end.</summary>
public sealed class MainMenuLevelUp : SimpleSingleton<MainMenuLevelUp>
{
    private const float FadeDuration = 0.2f; // s

    private int _cacheLevel, _cacheLevelUpCoin;
    private RepeatBackground? _levelUpBG;

    public Callback? OnCompleteLevelUp { get; set; }

    public void OnLevelChanged(int level)
    {
        if (_cacheLevel >= level) return;
        _cacheLevel++;
        _levelUpBG = Templates.RepeatBG.Copy(GameManager.MainCanvas!.Node).Get<RepeatBackground>()!;
        _levelUpBG.FadeIn(FadeDuration);
        for (var won = _cacheLevel; won <= level; won++) _cacheLevelUpCoin += PlayerLevelConfig.Instance.GetLevelData(won).BonusCoin;
        GamePrefs.Coin += _cacheLevelUpCoin;
        PlayLevelUp();
    }

    public void PlayLevelUp()
    {
        if (PCInfo.Level >= _cacheLevel)
        {
            var popup = LevelUpPopup2.Create(_cacheLevel, flyIn: false);
            popup.OnClosed += PlayLevelUp;
            if (_cacheLevel == PCInfo.Level) popup.OnClose += _levelUpBG!.FadeOut;
            _cacheLevel++;
            return;
        }
        if (!this.Exists()) return; // the menu was left with the last popup open
        Messenger.Broadcast(EventID.AddCoinPos, _cacheLevelUpCoin, Vector3.Zero);
        (_cacheLevelUpCoin, _cacheLevel) = (0, PCInfo.Level);
        _levelUpBG?.Node.Destroy();
        MainMenu.Instance?.MainMenuNavigator.ShopManager.SalesPause.Begin(); // the clicks on the cards fell where a price may lie
        OnCompleteLevelUp?.Invoke();
    }

    protected override void Created()
    {
        base.Created();
        _cacheLevel = PCInfo.Level;
        Messenger.AddListener<int>(EventID.PlayerLevelChanged, OnLevelChanged);
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        Messenger.RemoveListener<int>(EventID.PlayerLevelChanged, OnLevelChanged);
    }
}
