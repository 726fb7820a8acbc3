/*
 * Shows the player's level, star count and progress on the win screen. SetUI puts in the state
 * from before the win, PlusAStar counts up as each star lands, and PlayBarLevelUp empties the bar
 * and opens the level-up popup. The two star fields carry what is shown from one call to the next.
 * At the top level SetUI leaves them untouched, so in a fresh bar _nextLevelStar stays 0 and
 * stands for "Max".
 */
namespace WildFive;

/// <summary>The player's level and stars on the screen of a win: each new star makes it swell, a full one is a new level.</summary>
public sealed class StarBar(Label txtLevel, Label txtStar, Image imgBar, Image imgBarBG) : Component
{
    public const string StrMaxLevel = "Max";
    public const float LevelUpDuration = 0.5f, ClothFadeTime = 0.5f; // s

    /// <summary>
    /// Swelling is a factor on the scale, SwellTime the seconds for one way, and Glow the alpha
    /// that the background fades to.
    /// </summary>
    private const float Swelling = 1.1f, SwellTime = 0.15f, Glow = 1.5f; // s

    private int _currentStar, _nextLevelStar;
    private Timeline? _plusSequence;

    public void SetUI(int level, int star, int nextLevelStar)
    {
        if (level >= Configs.PlayerMaxLevel)
        {
            ShowMax();
            return;
        }
        (_currentStar, _nextLevelStar, txtLevel.Text) = (star, nextLevelStar, $"{level}");
        UpdateUI(star, nextLevelStar);
    }

    public void PlusAStar()
    {
        SoundManager.PlaySound(SoundID.PlusStar);
        _currentStar++;
        // Starts over if the last star's swelling is still running.
        _plusSequence?.Restart();
        // With 0 the bar shows "Max", which a count must not overwrite.
        if (_nextLevelStar != 0) UpdateUI(_currentStar, _nextLevelStar);
    }

    /// <summary>As saved.</summary>
    public void UpdateUI()
    {
        (_currentStar, _nextLevelStar, txtLevel.Text) = (PCInfo.Exp, PCInfo.ExpToNextLevel(PCInfo.Level), $"{PCInfo.Level}");
        if (PCInfo.IsMaxLevel) ShowMax();
        else UpdateUI(_currentStar, _nextLevelStar);
    }

    /// <summary>
    /// 3 of 12 stars fill 0.25. A next of 0 counts as full and avoids the division.
    /// </summary>
    public void UpdateUI(int star, int next) => UpdateUI(star, next, next > 0 ? (float)star / next : 1);
    /// <summary>
    /// Only the fill is clamped: 13 of 12 reads "13/12" on a full bar.
    /// </summary>
    public void UpdateUI(int star, int next, float fill) => (txtStar.Text, imgBar.Amount) = ($"{star}/{next}", Math.Clamp(fill, 0, 1));

    /// <summary>Empties, and celebrates.</summary>
    public void PlayBarLevelUp(Action onComplete) =>
        Tween.Value(_currentStar, 0, LevelUpDuration, value => UpdateUI((int)value, _nextLevelStar, _nextLevelStar > 0 ? value / _nextLevelStar : 0))
            .OwnedBy(Node).OnDone(() =>
        {
            // The bar takes on its saved values while hidden and is not shown again here;
            // onComplete has to do that.
            Node.Active = false;
            UpdateUI();
            var cloth = Templates.RepeatBG.Copy(GameManager.MainCanvas?.Node);
            var background = cloth.Get<RepeatBackground>()!;
            background.FadeIn(ClothFadeTime);
            var popup = LevelUpPopup2.Create(GamePrefs.PlayerLevel, flyIn: true);
            popup.OnClose += background.FadeOut;
            // The cloth begins to fade when the popup starts to close, but the caller goes on only
            // when it is fully closed.
            popup.OnClosed += () =>
            {
                onComplete();
                cloth.Destroy();
            };
        });

    protected override void Started()
    {
        imgBarBG.Tint = imgBarBG.Tint with { A = 0 };
        // Two loops there and back make one swell of 0.3 s. The timeline is kept and paused, so
        // that PlusAStar can restart it for every star.
        _plusSequence = new Timeline().Then(Node.ScaleTo(Node.Scale.X * Swelling, SwellTime).Looped(2, Loop.BackAndForth).Eased(Eases.Linear))
            .With(imgBarBG.FadeTo(Glow, SwellTime).Looped(2, Loop.BackAndForth).Eased(Eases.Linear)).Kept().Paused();
    }

    protected override void Destroyed() => _plusSequence.SafeKill();

    private void ShowMax() => (txtLevel.Text, txtStar.Text, imgBar.Amount) = ($"{Configs.PlayerMaxLevel}", StrMaxLevel, 1);
}
