/*
 * Fills the hero's side of the menu: bars, ammunition, the figure, and the choice of boosters.
 * Both Construct methods use _checkpointData where there is a saved game. OnToggleBooster writes
 * each choice to GameManager's flags and brings bars and icons into line; it serves the buttons'
 * clicks as well as the reset. That reset hides the shield and extra mana bars, so ConstructHero,
 * which fills them from the saved game, has to come after ConstructBoosters for them to show.
 */
namespace WildFive;

// Who will play, how he feels, and what he takes along.
public sealed partial class StageMenu
{
    private BoosterButton[] _boosterButtons = [];

    private void ConstructBoosters(PlayerType hero)
    {
        // The buttons are made once; later calls only reset them.
        if (_boosterButtons.Length == 0)
        {
            _boosterButtons = new BoosterButton[BoosterHelper.NumBooster];
            for (var i = 0; i < _boosterButtons.Length; i++)
            {
                // A button's index is its booster's number, which the lookup by (int)Booster.Mana
                // below relies on.
                var type = (Booster)i;
                _boosterButtons[i] = Templates.BoosterButton.Copy(_boosterButtonRoot).Get<BoosterButton>()!;
                _boosterButtons[i].Construct(type, on => OnToggleBooster(type, on));
            }
        }
        // Only Alex has to reach the skill level first; other heroes are offered mana at once.
        _boosterButtons[(int)Booster.Mana].Node.Active = hero != PlayerType.Alex || Configs.IsSkillUnlockUse(GamePrefs.SpecialSkillLevel);
        foreach (var button in _boosterButtons)
        {
            // Both are needed: this clears the game's flag, and SetToggleUI, which calls nobody
            // back, clears the button.
            OnToggleBooster(button.Type, false);
            button.SetToggleUI(false);
        }
        if (_checkpointData is not { } saved) return;
        // Only the icons show what the saved game holds; the flags in GameManager stay off.
        _boosterIcons[(int)Booster.Damage].Active = saved.BoosterDamage;
        _boosterIcons[(int)Booster.Mana].Active = saved.ExtraManaCount > 0;
        _boosterIcons[(int)Booster.Shield].Active = saved.ShieldCount > 0;
    }

    private void OnToggleBooster(Booster type, bool enabled)
    {
        if (type == Booster.Damage) GameManager.EnableBoosterDamage = enabled;
        if (type == Booster.Mana)
        {
            GameManager.EnableBoosterMana = enabled;
            // An amount of 0 makes ShowExtra hide the bar.
            ShowExtra(_extraManaBar, enabled ? BoosterConfig.Instance.ManaAmount : 0, BoosterConfig.Instance.ManaAmount);
        }
        if (type == Booster.Shield)
        {
            GameManager.EnableBoosterShield = enabled;
            ShowExtra(_shieldBar, enabled ? BoosterConfig.Instance.ShieldAmount : 0, BoosterConfig.Instance.ShieldAmount);
        }
        _boosterIcons[(int)type].Active = enabled;
        // Asked after the flags are written, so that this choice can count.
        _infoBoosterItem?.Active = GameManager.BoosterEquipped;
    }

    private void ConstructHero(PlayerType hero)
    {
        var config = HeroConfig.Of(hero);
        // A hero without a config takes his values from PCInfo.
        var (maxHp, maxMana, maxAmmo) = config == null ? (PCInfo.HP, PCInfo.Mana, PCInfo.Ammo) : (config.Hp, config.Mana, config.GunData.Ammo);
        _manaBar.Node.Active = maxMana > 0;
        if (maxMana > 0 && !GamePrefs.ManaUnlocked)
        {
            // Stored at once, so the bar pulses only the first time that mana is shown. Four loops
            // back and forth make two pulses.
            GamePrefs.ManaUnlocked = true;
            _manaBar.Node.ScaleTo(1.15f, ShowDuration).Looped(4, Loop.BackAndForth);
        }
        var saved = _checkpointData;
        ShowCount(_hpBar, saved?.GetHP(maxHp) ?? maxHp, maxHp, Configs.HPPerSeed);
        ShowCount(_manaBar, saved?.GetMana(maxMana) ?? maxMana, maxMana, Configs.ManaPerSeed);
        ShowExtra(_shieldBar, saved?.ShieldCount ?? 0, BoosterConfig.Instance.ShieldAmount);
        ShowExtra(_extraManaBar, maxMana > 0 ? saved?.ExtraManaCount ?? 0 : 0, BoosterConfig.Instance.ManaAmount);
        // Unlike health and mana, which start full, ammunition is shown only from a saved game;
        // without one it is 0 and its row is hidden.
        var ammo = saved?.GetAmmo(maxAmmo) ?? 0;
        _ammoRoot.Active = ammo > 0;
        _txtAmmo.Text = string.Format(null, AmmoStringFormat, ammo);

        // Otherwise the figure from an earlier call would stand behind the new one.
        _characterRoot.DestroyChildren();
        var model = TemplateFactory.PreviewCharacters(hero).Copy(_characterRoot);
        model.Scale *= 1.9f;
        model.Get<PlayerSkinComponent>()?.ResetSkin();
        _characterShadow.Scale = config?.ShadowScale ?? System.Numerics.Vector2.One;
    }

    private static void ShowCount(PlayerProgressBar bar, int count, int total, int perDash)
    {
        // The cast keeps the fraction: 3 of 4 gives 0.75, where whole numbers would give 0. A
        // total of 0 gives an empty bar instead of a division by zero.
        bar.Construct(total > 0 ? (float)count / total : 0);
        bar.Node.Below<PlayerProgressBarDash>()?.Construct(total, perDash);
    }

    private static void ShowExtra(PlayerProgressBar bar, int count, int total)
    {
        // Hides the whole bar when there is nothing extra, where ShowCount would leave it empty.
        bar.Node.Active = count > 0;
        bar.Construct((float)count / total);
    }
}
