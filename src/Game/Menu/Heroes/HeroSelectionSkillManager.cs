/*
 * Runs the grid of skills: which cells a hero gets, what a click shows and what a purchase
 * changes. Cells are made once in Created and constructed again for another hero, level or
 * purchase. A click goes from the cell to OnSelectSkillButton, which raises OnSelectSkill; a
 * payment goes to OnBuySkill, which raises the stored level and then selects the cell again. Alex
 * has owned levels, prices and the level navigator, while the others are shown at the highest
 * level with nothing to buy.
 */
namespace WildFive;

/// <summary>The skills of the hero on show. The first one buys his level by level; the others can do everything.</summary>
public sealed class HeroSelectionSkillManager(Widget grid, HeroSelectionSkillNavigator skillNavigator) : Component
{
    public const int NumSkillColumn = 3;

    /// <summary>
    /// The cell order for heroes other than Alex, whose cells follow the numbers of SkillType
    /// instead. It needs an entry for every cell that such a hero uses.
    /// </summary>
    public static readonly SkillType[] HeroSkillOrder = [SkillType.GroundAttack, SkillType.AirAttack, SkillType.HoldThrow, SkillType.Shooting,
        SkillType.DoubleJump, SkillType.RunAttack, SkillType.HoldAction, SkillType.SpecialSkill];

    private readonly HeroSelectionSkillButton[] _skillButtons = new HeroSelectionSkillButton[Configs.TotalSkill];
    private ButtonAppear _comingSoonButton = null!; // made when created
    private PlayerType _playerType = PlayerType.Alex;
    private SkillType _skillType;
    /// <summary>
    /// True while a skill is in focus. Together with _skillType it tells a second click on the same
    /// cell from a new choice.
    /// </summary>
    private bool _focusPlaySkill;

    /// <summary>Hero, skill and the level to show.</summary>
    public event Callback<PlayerType, SkillType, int>? OnSelectSkill;
    public event Callback<SkillType>? OnUpgradeSkill;

    public void OnSelectCharacter(int index)
    {
        var before = _playerType;
        (_focusPlaySkill, _playerType) = (false, (PlayerType)index);
        skillNavigator.Node.Active = false;
        // Clex and Flex get one cell fewer: SkillAt puts their special skill where HoldAction
        // stands, and the entry after it would show that skill twice.
        var count = _playerType is PlayerType.Dlex or PlayerType.Elex ? Configs.TotalSkill : Configs.TotalSkill - 1;
        for (var i = 0; i < _skillButtons.Length; i++)
        {
            _skillButtons[i].Node.Active = i < count;
            if (i < count) _skillButtons[i].Construct(SkillAt(i), _playerType);
        }
        // The cells are refreshed in any case, but they play their entrance just for a change of
        // hero. As _playerType starts as Alex, selecting him first plays none.
        if (_playerType == before) return;
        foreach (var button in _skillButtons) button.Node.Get<ButtonAppear>()!.PlayAppear();
        _comingSoonButton.PlayAppear();
    }

    public void OnSelectTab(HeroSelectionSelectTab.Tab tab)
    {
        grid.Active = tab == HeroSelectionSelectTab.Tab.Skill;
        skillNavigator.Node.Active = false;
    }

    public void OnSelectSkillButton(HeroSelectionSkillButton cell)
    {
        // A second click on the skill in focus would start its demonstration anew, so it is
        // dropped.
        if (_focusPlaySkill && cell.SkillType == _skillType) return;
        ShopCursorObj.FocusTo((Widget)cell.Node);
        (_focusPlaySkill, _skillType) = (true, cell.SkillType);
        var (isAlex, max, owned) = (_playerType == PlayerType.Alex, _skillType.GetMaxLevel(), _skillType.GetLevel());
        skillNavigator.Node.Active = isAlex;
        // The navigator counts from 0 and levels from 1: owned level 3 is index 2. An unbought
        // skill passes -1 here, while the event below shows it at level 1.
        if (isAlex) skillNavigator.Construct(owned, max, owned - 1);
        OnSelectSkill?.Invoke(_playerType, _skillType, isAlex ? Math.Clamp(owned, 1, max) : max);
    }

    public void OnBuySkill(HeroSelectionSkillButton cell, bool success)
    {
        _skillType = cell.SkillType;
        // Logged before the test, so failed payments are recorded, too.
        Manager.LogEventBuySkill(_skillType, success);
        if (!success) return;
        // Read before Raise, so level is the old one and level + 1 the one just bought. Both need
        // data, which holds because a price is offered below the highest level only.
        var (level, config) = (_skillType.GetLevel(), ShopConfig.Instance.SkillConfig);
        var (before, after) = (config.GetSkillData(_skillType, level)!.Icon, config.GetSkillData(_skillType, level + 1)!.Icon);
        var show = ShopUnlockPopup.Create(cell.Icon.Node, before, SpriteFactory.GetSkillFrame(_skillType, level), after,
            SpriteFactory.GetSkillFrame(_skillType, level + 1), grayScaleBefore: level == 0, unlockNew: false);
        // Until the popup closes, the cell keeps its old level and has no price; then it is drawn
        // for whichever hero is on show.
        show.OnClosed += () =>
        {
            if (cell.Exists()) cell.ConstructUI(_playerType); // another hero may be on show by now
        };
        MissionNotification.Instance?.WaitFor(show);
        MissionManager.OnUpgradeSkill(); // he may close the game before the show
        // Comes before UpdateBase, so that the player's figures can take in the new level, and
        // before the event, so that listeners read it.
        Raise(_skillType);
        PCInfo.UpdateBase();
        _skillType.SetNotifyState(false); // its next level is news again
        OnUpgradeSkill?.Invoke(_skillType);
        // Without this the call below would take the same skill for a repeat and return. With it,
        // a purchase from level 2 to 3 goes on to show level 3.
        _focusPlaySkill = false;
        OnSelectSkillButton(cell);
    }

    protected override void Created()
    {
        for (var i = 0; i < _skillButtons.Length; i++)
        {
            var cell = Templates.ShopSkillButton.Copy(grid);
            _skillButtons[i] = cell.Get<HeroSelectionSkillButton>()!;
            _skillButtons[i].Init(OnSelectSkillButton, OnBuySkill);
            cell.Get<ButtonAppear>()!.SetShowDelay(i, NumSkillColumn);
        }
        _comingSoonButton = Templates.ShopComingSoonButton.Copy(grid).Get<ButtonAppear>()!;
        // Its delay is that of the place after the last skill cell.
        _comingSoonButton.SetShowDelay(_skillButtons.Length, NumSkillColumn);
        // Back from the navigator's index to a level: index 0 shows level 1. This changes what is
        // shown, not what is owned.
        skillNavigator.OnNavigate += index => OnSelectSkill?.Invoke(_playerType, _skillType, index + 1);
        Messenger.AddListener(EventID.MainMenuUnfocus, OnUnfocus);
        Messenger.AddListener<int>(EventID.PlayerLevelChanged, OnLevelChanged);
    }

    protected override void Destroyed()
    {
        Messenger.RemoveListener(EventID.MainMenuUnfocus, OnUnfocus);
        Messenger.RemoveListener<int>(EventID.PlayerLevelChanged, OnLevelChanged);
    }

    private static void Raise(SkillType skill)
    {
        // At most one of these applies. A skill that is not listed, such as HoldAction, leaves the
        // levels as they are.
        if (skill == SkillType.GroundAttack) GamePrefs.GroundAttackLevel++;
        if (skill == SkillType.AirAttack) GamePrefs.AirAttackLevel++;
        if (skill == SkillType.SpecialSkill) GamePrefs.SpecialSkillLevel++;
        if (skill == SkillType.HoldThrow) GamePrefs.HoldThrowLevel++;
        if (skill == SkillType.Shooting) GamePrefs.ShootingAttackLevel++;
        if (skill == SkillType.DoubleJump) GamePrefs.DoubleJumpLevel++;
        if (skill == SkillType.RunAttack) GamePrefs.RunAttackLevel++;
    }

    // Those without a held action show the special skill in its place.
    private SkillType SkillAt(int index) => _playerType == PlayerType.Alex ? (SkillType)index
        : HeroSkillOrder[index] == SkillType.HoldAction && _playerType is PlayerType.Clex or PlayerType.Flex ? SkillType.SpecialSkill : HeroSkillOrder[index];

    // It opens skills.
    private void OnLevelChanged(int level)
    {
        // The new level is not needed here, as ConstructUI reads it from GamePrefs. Hidden cells
        // are skipped; they are constructed when a hero uses them.
        foreach (var button in _skillButtons)
            if (button.Node.Active) button.ConstructUI(_playerType);
    }

    private void OnUnfocus()
    {
        skillNavigator.Node.Active = false;
        // Lets a click on the same skill start its demonstration again.
        _focusPlaySkill = false;
    }
}

/// <summary>A skill with its level, and its price or what keeps it from being sold.</summary>
public sealed class HeroSelectionSkillButton(Image icon, Image frame, Label txtLevel, Widget buttonRoot) : Component
{
    public const string LevelFormat = "Lv.{0}";

    /// <summary>
    /// Hangs on the cell itself and not on buttonRoot, so DestroyChildren does not reach it and
    /// ConstructUI destroys it separately.
    /// </summary>
    private Node? _lockObj;
    private Callback<HeroSelectionSkillButton>? _selectCallback;
    private Callback<HeroSelectionSkillButton, bool>? _buyCallback;

    public Image Icon => icon;
    public SkillType SkillType { get; private set; }

    public void Init(Callback<HeroSelectionSkillButton> selectCallback, Callback<HeroSelectionSkillButton, bool> buyCallback) =>
        (_selectCallback, _buyCallback) = (selectCallback, buyCallback);

    public void Construct(SkillType skill, PlayerType hero)
    {
        SkillType = skill;
        ConstructUI(hero);
    }

    public void ConstructUI(PlayerType hero)
    {
        buttonRoot.DestroyChildren();
        _lockObj?.Destroy();
        _lockObj = null;
        var (isAlex, config, max) = (hero == PlayerType.Alex, ShopConfig.Instance.SkillConfig, SkillType.GetMaxLevel());
        // The others count as fully trained, so they are never locked and get the maximum mark in
        // place of a price.
        var level = isAlex ? SkillType.GetLevel() : max;
        txtLevel.Text = string.Format(null, LevelFormat, level);
        frame.Sprite = SpriteFactory.GetSkillFrame(SkillType, level);
        // Level 0 is looked up as well, so the config needs an entry for a skill not yet bought.
        var data = config.GetSkillData(SkillType, level)!;
        // A hero without an icon of his own for the skill gets the common one.
        icon.Sprite = isAlex ? data.Icon : config.GetHeroSkillIcon(hero, SkillType) ?? data.Icon;
        // The entry of the owned level says which player level the next purchase needs: if it asks
        // for 10 and the player is at 7, the cell is locked, even when the skill was bought
        // before.
        var (isLocked, isMax) = (isAlex && GamePrefs.PlayerLevel < data.UnlockLevel, level >= max);
        // An unbought skill looks locked even when it is for sale; the lock object itself appears
        // only if the player's level is too low.
        icon.SetLocked(isLocked || level == 0);
        txtLevel.Node.Parent!.Active = !isLocked && !isMax && level > 0;
        if (isLocked) _lockObj = Templates.ShopLockObj.Copy(Node);
        else if (isMax) Templates.ShopMaxLevelObj.Copy(buttonRoot);
        else ShopBaseButton.Pay(buttonRoot, config.GetBuyData(SkillType)!, success =>
        {
            if (success) buttonRoot.DestroyChildren(); // the next level has its own price, which comes after the show
            _buyCallback?.Invoke(this, success);
        });
    }

    protected override void Created() => Node.Get<Button>()!.Clicked += () =>
    {
        _selectCallback?.Invoke(this); // ends the demonstration before it, and with that all sounds
        // A locked cell still shows its skill, but the lock shakes in place of the click sound.
        if (_lockObj != null) _lockObj.Get<ButtonShake>()!.ManualShake();
        else SoundManager.PlaySound(SoundID.ButtonClick);
    };
}
