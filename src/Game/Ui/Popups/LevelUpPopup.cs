/*
 * Plays one sequence when the popup is shown: the star charges with the old level, bursts into the
 * new one, and a flash covers the change to the result. OnPopupShow sets up the timeline, whose
 * last step, ShowLevelUpStats, swaps the star for the badge and fills bars, coins and skill.
 * Create has to set Level before OnPopupShow reads it.
 */
namespace WildFive;

/// <summary>A new level in one picture: a star charges and bursts, and bars show what was and what is.</summary>
public sealed partial class LevelUpPopup : PopupBehaviour
{
    private const float ChargeShare = 0.7f, GlowTurn = 90, GlowTurnTime = 0.8f, RaisedBars = 150; // of the clip; degrees; s; units

    /// <summary>
    /// Stays false until the result is filled in; until then clicks on the background do nothing.
    /// </summary>
    private bool _levelUpFinished;

    public int Level { private get; set; }

    public static void Create(Callback? onClose, int level)
    {
        var popup = PopupHelper.Open<LevelUpPopup>(Templates.LevelUpPopup)!;
        popup.Level = level;
        popup.OnClosed += onClose;
    }

    protected override void Created()
    {
        base.Created();
        // The result stays hidden until ShowLevelUpStats switches it on.
        _rootLevelUp.Active = false;
    }

    protected override void OnClickPopupBackground()
    {
        if (_levelUpFinished) base.OnClickPopupBackground();
    }

    protected override void OnPopupShow()
    {
        base.OnPopupShow();
        ShowLevel(Level - 1);
        _starAppearAnimator.Node.Active = true;
        SoundManager.PlaySound(SoundID.LevelCharge);
        var config = UITransitionConfig.Instance;
        // With a clip of 1.2 s the new level shows after 0.7 * 1.2 = 0.84 s. The flash takes one
        // FlashDuration to full white and one back, and the wait beside it ends after the first,
        // so the swap happens behind the white.
        new Timeline().Rest(ChargeShare * _starAppearAnimator.LengthOf("LevelStarAppear")).Call(() =>
        {
            ShowLevel(Level);
            SoundManager.StopSound(SoundID.LevelCharge);
            SoundManager.PlaySound(SoundID.LevelPop);
        }).Rest(config.DelayBeforeFlash).Call(() => _imgFlash.Node.Active = true)
            .Then(_imgFlash.FadeTo(1, config.FlashDuration).Looped(2, Loop.BackAndForth))
            .With(Tween.Wait(config.FlashDuration).OnDone(ShowLevelUpStats)).OwnedBy(Node);
    }

    private void ShowLevel(int level)
    {
        foreach (var text in _txtLevels) text.Text = $"{level}";
    }

    private void ShowLevelUpStats()
    {
        SoundManager.PlaySound(SoundID.LevelUp);
        _starAppearAnimator.Node.Active = false;
        _rootLevelUp.Active = true;
        // Each loop adds 90 degrees to the last, without easing, so the glow turns steadily.
        _glowTransform.TurnTo(GlowTurn, GlowTurnTime).Relative().Eased(Eases.Linear).Looped(Tween.Endless, Loop.GoOn);

        var config = PlayerLevelConfig.Instance;
        ShowBar(_hpBar, _txtHP, config.GetHP(Level - 1), config.GetHP(Level), config.GetMaxHP(), Configs.HPPerSeed);
        ShowBar(_manaBar, _txtMana, config.GetMana(Level - 1), config.GetMana(Level), config.GetMaxMana(), Configs.ManaPerSeed,
            Configs.IsSkillUnlockUse(GamePrefs.SpecialSkillLevel));
        ShowBar(_dmgBar, _txtDmg, config.GetDamage(Level - 1), config.GetDamage(Level), config.GetMaxDamage(), Configs.DamagePerSeed);
        _txtBonusCoin.Text = $"+{config.GetBonus(Level)}";

        var icon = ShopConfig.Instance.SkillConfig.GetNewSkillUnlock(Level);
        _imgNewUpgrade.Node.Active = icon != null;
        _imgNewUpgrade.Sprite = icon;
        // Without a new skill its picture is hidden and the bars shift.
        if (icon == null) _rootInfoBar.TranslateY(RaisedBars);
        _levelUpFinished = true;
    }

    /// <summary>
    /// From 100 to 120 the text says +20, and the bar starts at 100 before it is set to 120. A
    /// value that did not grow, or one that is not known yet, hides the bar.
    /// </summary>
    private static void ShowBar(InfoBar bar, Label text, int before, int now, int most, int seed, bool isKnown = true)
    {
        text.Text = $"+{now - before}";
        bar.Node.Active = now > before && isKnown;
        if (!bar.Node.Active) return;
        bar.InitInfoBar(before, most, seed, -1);
        bar.SetVirtualValue(now);
    }
}
