/*
 * Fills the hero's corner of the screen and keeps it up to date. ConstructPlayerInfoUI sets
 * everything from the hero's present state, then subscribes to his health, mana, shield, extra
 * mana and ammunition, so later changes arrive by callback. Boosters are shown by the Set and
 * Appear methods and leave through OnBoosterUsed, which plays a clip for the used-up one and then
 * hides its icon.
 */
namespace WildFive;

// The corner that shows the hero: his face and level, his bars, his boosters and his ammunition.
public sealed partial class MainGameUI
{
    public static readonly Colour MaxLevelTextColor = new(247 / 255f, 251 / 255f, 82 / 255f);

    private Tween? _breakBoosterTween;
    private bool _shieldBroken, _manaRanOut;

    public Widget PlayerInfoRoot => _playerInfoRoot;

    /// <summary>By the hero, when he begins.</summary>
    public void ConstructPlayerInfoUI()
    {
        // Without a hero nothing is set and nothing subscribed, so he must be in place before this
        // is called.
        if (MainGame.MainPlayer is not { } hero) return;
        var (isHero, isMax) = (hero.PlayerType.IsHero(), hero.PlayerType.IsHero() || PCInfo.IsMaxLevel);
        _txtLevel.Text = isHero ? "MAX" : $"{PCInfo.Level}";
        if (isHero) _txtLevel.Size = MaxWordSize;
        if (isMax) (_txtLevel.Tint, _imgLevel.Sprite) = (MaxLevelTextColor, Art.BadgeLevelMax);
        // The plain frame wins over the golden chance of a full level: whoever is not IsHero and
        // has no usable skill gets it even at the highest level, and only the others are asked for
        // isMax.
        if (!isHero && !Configs.IsSkillUnlockUse(GamePrefs.SpecialSkillLevel)) _imgFrame.Sprite = Art.FrameAvatarPlain;
        else if (isMax) _imgFrame.Sprite = Art.FrameAvatarMax;
        _imgAvatar.Sprite = SpriteFactory.GetCharacterAvatar(hero.PlayerType);

        // All the optional parts start hidden; mana and ammunition are decided again further down,
        // the boosters by their own methods.
        _boosterDamage.Active = _boosterShield.Active = _boosterMana.Active = _shieldBar.Node.Active = _extraManaBar.Node.Active = _ammoRoot.Active = false;
        _manaBar.Construct(0);
        _extraManaBar.Construct(0);
        _shieldBar.Construct(0);
        _hpBar.Construct(hero.HPNormalizedCount);
        _hpBar.Node.Below<PlayerProgressBarDash>(inactive: true)!.Construct(hero.TotalHp, Configs.HPPerSeed);

        _playerController.SetShowButton(_skillButton, hero.CanDoSpecialSkill && hero.SpecialSkillActive);
        // A hero without mana gets no bar at first; OnManaChanged brings it out when he gains
        // some.
        _manaBar.Node.Active = hero.Mana > 0;
        _manaBar.Construct(hero.ManaNormalizedCount);
        _manaBar.Node.Below<PlayerProgressBarDash>(inactive: true)!.Construct(hero.TotalMana, Configs.ManaPerSeed);

        hero.HPCmp.OnChangedCallback += counter => _hpBar.SetProgress(counter.NormalizedCount);
        hero.ManaCmp.OnChangedCallback += counter => OnManaChanged(hero, counter);
        hero.ShieldCmp.OnChangedCallback += counter => _shieldBar.SetProgress(counter.NormalizedCount,
            () => OnBoosterUsed(counter, _shieldBar, PlayBreakShield));
        hero.ExtraManaCmp.OnChangedCallback += counter => _extraManaBar.SetProgress(counter.NormalizedCount,
            () => OnBoosterUsed(counter, _extraManaBar, PlayExtraManaRunOut));
        hero.GunController.OnAmmoChanged += OnAmmoChanged;
        // The event tells only of changes, so the first values are passed by hand.
        OnAmmoChanged(hero.GunController.RemainAmmo, hero.GunController.MaxAmmo);
    }

    public void SetBoosterDamage(bool isActive) => _boosterDamage.Active = isActive;

    public void SetBoosterShield(float normalizedCount)
    {
        // Any amount above 0 shows both the icon and the bar, and 0 hides both.
        _boosterShield.Active = _shieldBar.Node.Active = normalizedCount > 0;
        _shieldBar.SetProgress(normalizedCount);
    }

    public void SetBoosterMana(float normalizedCount)
    {
        _boosterMana.Active = _extraManaBar.Node.Active = normalizedCount > 0;
        _extraManaBar.SetProgress(normalizedCount);
    }

    public void AppearBoosterDamage(Callback? onComplete)
    {
        _boosterDamage.Active = true;
        PlayPanel("DamageAppear", onComplete);
    }

    public void AppearBoosterShield(float progress, Callback? onComplete)
    {
        // The icon and the bar must be active before the clip plays on them.
        SetBoosterShield(progress);
        PlayPanel("ShieldAppear", onComplete);
    }

    public void AppearBoosterMana(float progress, Callback? onComplete)
    {
        SetBoosterMana(progress);
        PlayPanel("ExtraManaAppear", onComplete);
    }

    /// <summary>Once in a stage.</summary>
    public void PlayBreakShield() => PlayUsedUp(ref _shieldBroken, "ShieldBreak", _boosterShield);
    public void PlayExtraManaRunOut() => PlayUsedUp(ref _manaRanOut, "ExtraManaRunOut", _boosterMana);

    private void SetAttackIcon(bool shootable) => _attackButton.SetSprite(shootable ? SpriteFactory.ShootingControlIcon : SpriteFactory.AttackControlIcon);

    private void OnManaChanged(Player hero, HPComponent mana)
    {
        // Only ever switched on here: a bar that runs empty stays in sight.
        _manaBar.Node.Active |= !mana.IsEmpty; // he may have gone on at a post without any
        _manaBar.SetProgress(mana.NormalizedCount);
        // After the stage is finished the skill button is left as it is, even if the mana still
        // changes.
        if (MainGame.Instance is { IsFinished: false }) _playerController.SetShowButton(_skillButton, hero.SpecialSkillActive);
    }

    private void OnAmmoChanged(int remain, int max)
    {
        // At 0 the counter disappears and the attack button changes from the shooting icon to the
        // plain attack icon.
        _ammoRoot.Active = remain > 0;
        _ammoText.Text = $"{remain}/{max}";
        SetAttackIcon(remain > 0);
    }

    private static void OnBoosterUsed(HPComponent counter, PlayerProgressBar bar, Action showIt)
    {
        // Handed over with each change of the counter, but it acts only when nothing is left.
        if (!counter.IsEmpty) return;
        bar.Node.Active = false;
        showIt();
    }

    private Tween? PlayPanel(string clip, Callback? onComplete)
    {
        _playerInfoAnimator.Play(Names.Hash(clip));
        // The end is taken from a timer as long as the clip, in real time, not from the player
        // itself. The timer is returned so that a caller can end it early.
        return Node.After(_playerInfoAnimator.LengthOf(clip), () => onComplete?.Invoke(), realTime: true);
    }

    private void PlayUsedUp(ref bool played, string clip, Node booster)
    {
        if (played) return;
        played = true;
        // The shield and the extra mana share one panel. Completing the earlier timer, instead of
        // killing it, still hides its booster when the next clip takes over.
        _breakBoosterTween?.Complete();
        _breakBoosterTween = PlayPanel(clip, () => booster.SetShow(false));
    }
}
