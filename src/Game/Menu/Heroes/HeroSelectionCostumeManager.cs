/*
 * Fills the costume page with sections of cards for hats, shirts and both together, and handles
 * trying on, buying and wearing. A card reports its taps through the callbacks set in Init; the
 * manager stores a purchase or a change of clothes in GamePrefs, refreshes the cards and tells the
 * rest of the page by events. BuyCostume leads into EquipCostume, and that into SelectCostume. The
 * section tabs and the list follow each other: a tap scrolls the list, and a drag marks the tab.
 * The cards exist from Started on, so calls that need one must come later.
 */
namespace WildFive;

/// <summary>Hats, shirts, and both together. What is touched is tried on; what is bought is worn.</summary>
public sealed class HeroSelectionCostumeManager(Widget page, Widget content, ScrollViewMultiTouchFix scrollRect) : Component
{
    public enum Type { Hat, Shirt, Combo }

    public const float ScrollSpeed = 1; // shares of the whole way a second
    public const int ColumnCount = 3;

    private const float _scollDeltaPosY = -460, TitleSize = 62;

    private static readonly string[] _titles = ["HATS", "SHIRTS", "COMBOS"];

    /// <summary>
    /// The first index is the Type, the second the costume's own number, not its place on screen.
    /// Started fills it by Configs.CostumeOrder, which must name each number from 0 to NumCostume -
    /// 1 once, or Refresh meets an empty place.
    /// </summary>
    private readonly HeroSelectionCostumeButton[,] _costumeButtons = new HeroSelectionCostumeButton[_titles.Length, Configs.NumCostume];
    private Tween? _scrollTween;
    private HeroSelectionCostumeButton? _selectedButton;

    public event Callback<Type, int>? OnSelectCostume, OnEquipCostume;

    public HeroSelectionCostumeButton GetButton(Type type, int index) => _costumeButtons[(int)type, index];

    public void OnButtonSelectCostume(HeroSelectionCostumeButton cell) => SelectCostume(cell);
    public void OnButtonBuyCostume(HeroSelectionCostumeButton cell) => BuyCostume(cell, null);
    public void OnButtonEquipCostume(HeroSelectionCostumeButton cell) => EquipCostume(cell);

    public void SelectCostume(HeroSelectionCostumeButton cell)
    {
        // A second tap on the chosen card does nothing until OnUnfocus or OnSelectTab forgets the
        // choice.
        if (cell == _selectedButton) return;
        _selectedButton = cell;
        OnSelectCostume?.Invoke(cell.CostumeType, cell.ComboID);
        ShopCursorObj.FocusTo((Widget)cell.Node, cell.Icon.Node);
    }

    /// <summary>The price was paid before.</summary>
    public void BuyCostume(HeroSelectionCostumeButton cell, Callback? onFinishBuy)
    {
        ScrollToButton((Widget)cell.Node);
        var show = ShopUnlockCostumePopup.Create(cell.Icon.Node, cell.Icon.Sprite!);
        show.OnFlyBack += () => content.Get<SalesPause>()!.Begin();
        show.OnClosed += onFinishBuy;
        // Ownership is stored before EquipCostume, since Refresh leaves cards that are not owned
        // untouched. A combo stores both parts.
        if (cell.HasHat) GamePrefs.PurchaseHat(cell.ComboID);
        if (cell.HasShirt) GamePrefs.PurchaseShirt(cell.ComboID);
        EquipCostume(cell);
    }

    public void EquipCostume(HeroSelectionCostumeButton cell)
    {
        if (cell.HasHat) GamePrefs.PlayerHatIndex = cell.ComboID;
        if (cell.HasShirt) GamePrefs.PlayerShirtIndex = cell.ComboID;
        PCInfo.UpdateBonus();
        // Every card is refreshed, as the one worn before must lose its tick, and a hat or shirt
        // also decides the state of its combo.
        Refresh();
        SelectCostume(cell);
        OnEquipCostume?.Invoke(cell.CostumeType, cell.ComboID);
    }

    public Tween ScrollToButton(Widget button)
    {
        // y is negative below the content's top, and 460 more puts the window's lower edge that
        // far below the card. With a window of 692 and content of 2000, a card at -740 gives y =
        // -1200, (1200 - 692) / 1308 = 0.39 and a position of 0.61, where 1 is the top and 0 the
        // bottom. Content that fits the window stays at 1, which also avoids a division by zero.
        var y = content.ToLocal(new(button.Position.X, button.Position.Y)).Y - content.Rectangle.Top + _scollDeltaPosY;
        var seen = scrollRect.Widget.Size.Y;
        var all = content.Size.Y;
        return ScrollTo(all > seen ? 1 - Math.Clamp((-y - seen) / (all - seen), 0, 1) : 1);
    }

    public Tween ScrollTo(float normalizedY)
    {
        // Two tweens must not set the position at once. The duration grows with the way: from 1 to
        // 0.25 takes 0.75 s.
        _scrollTween.SafeKill();
        var from = scrollRect.Position;
        return _scrollTween = Tween.Value(from, normalizedY, Math.Abs(normalizedY - from) / ScrollSpeed, position => scrollRect.Position = position)
            .OwnedBy(Node);
    }

    public Tween ScrollToTab(int tabIndex) => ScrollToButton((Widget)GetButton((Type)tabIndex, 0).Node);
    public Tween ScrollToCombo(int comboIndex) => ScrollToButton((Widget)GetButton(Type.Combo, comboIndex).Node);
    public void BuyCombo(int comboIndex, Callback? onFinishBuy) => BuyCostume(GetButton(Type.Combo, comboIndex), onFinishBuy);

    public void Refresh()
    {
        foreach (var button in _costumeButtons) button.Refresh();
    }

    public void OnSelectTab(HeroSelectionSelectTab.Tab tab)
    {
        page.Active = tab == HeroSelectionSelectTab.Tab.Costume;
        _selectedButton = null;
    }

    protected override void Created()
    {
        // A drag takes over from a scroll that is under way.
        scrollRect.OnBeginDragCallback += _ => _scrollTween.SafeKill();
        Messenger.AddListener(EventID.MainMenuUnfocus, OnUnfocus);
    }

    protected override void Started()
    {
        for (var kind = 0; kind < _titles.Length; kind++)
        {
            var title = Templates.ShopTitle.Copy(content).Below<Label>()!;
            (title.Text, title.Size) = (_titles[kind], TitleSize);
            var grid = Templates.HeroSelectionButtonGroup.Copy(content);
            for (var i = 0; i < Configs.NumCostume; i++)
            {
                var (index, node) = ((int)Configs.CostumeOrder[i], Templates.ShopCostumeButton.Copy(grid));
                var cell = _costumeButtons[kind, index] = node.Get<HeroSelectionCostumeButton>()!;
                cell.Init(index, (Type)kind, OnButtonSelectCostume, OnButtonBuyCostume, OnButtonEquipCostume);
                node.Get<ButtonAppear>()!.SetShowDelay(i, ColumnCount);
            }
            Templates.ShopComingSoonButton.Copy(grid).Get<ButtonAppear>()!.SetShowDelay(Configs.NumCostume, ColumnCount);
        }
        content.Add(new Widget("End")); // brings a gap of the column, in which the last cards' lower edges are seen
    }

    protected override void Destroyed()
    {
        Messenger.RemoveListener(EventID.MainMenuUnfocus, OnUnfocus);
        _scrollTween.SafeKill();
    }

    private void OnUnfocus() => _selectedButton = null;
}

/// <summary>A hat, a shirt or both: with a price, to be worn, or worn.</summary>
public sealed class HeroSelectionCostumeButton(Image icon, Widget buttonRoot) : Component
{
    public const string StrEquip = "Equip", StrEquipped = "Equipped";

    private Callback<HeroSelectionCostumeButton>? _selectCallback, _buyCallback, _equipCallback;

    public Image Icon => icon;
    public int ComboID { get; private set; }
    public HeroSelectionCostumeManager.Type CostumeType { get; private set; }
    public bool HasHat => CostumeType != HeroSelectionCostumeManager.Type.Shirt;
    public bool HasShirt => CostumeType != HeroSelectionCostumeManager.Type.Hat;

    private CostumeComboItemData Data => ShopConfig.Instance.CostumeConfig.GetCombo(ComboID);

    /// <summary>
    /// A part the card does not have counts as owned. So a hat and a shirt bought one by one make
    /// their combo owned, and by the same rule wearing both marks three cards as worn.
    /// </summary>
    private bool IsOwned => (!HasHat || GamePrefs.IsHatOwned(ComboID)) && (!HasShirt || GamePrefs.IsShirtOwned(ComboID));
    private bool IsWorn => (!HasHat || GamePrefs.PlayerHatIndex == ComboID) && (!HasShirt || GamePrefs.PlayerShirtIndex == ComboID);

    public void Init(int comboID, HeroSelectionCostumeManager.Type type, Callback<HeroSelectionCostumeButton> select,
        Callback<HeroSelectionCostumeButton> buy, Callback<HeroSelectionCostumeButton> equip)
    {
        (ComboID, CostumeType, _selectCallback, _buyCallback, _equipCallback) = (comboID, type, select, buy, equip);
        UpdateUI();
    }

    public void UpdateUI()
    {
        (icon.Sprite, var scale, var price) = CostumeType switch
        {
            HeroSelectionCostumeManager.Type.Hat => (Data.HatIcon, 1, Data.HatBuyData),
            HeroSelectionCostumeManager.Type.Shirt => (Data.ShirtIcon, 0.95f, Data.ShirtBuyData),
            _ => (Data.ComboIcon, 0.9f, Data.ComboBuyData),
        };
        icon.Node.Scale = new(scale);
        // An owned card goes through Refresh; otherwise a price button is built, which Refresh
        // leaves alone until the purchase is stored.
        if (IsOwned) Refresh();
        else ShopBaseButton.Pay(buttonRoot, price, OnClickBuy);
    }

    public void Refresh()
    {
        if (!IsOwned) return;
        buttonRoot.DestroyChildren();
        var button = (IsWorn ? Templates.ShopActionFinishedButton : Templates.ShopActionButton).Copy(buttonRoot);
        button.Below<Label>()!.Text = IsWorn ? StrEquipped : StrEquip;
        // The null check allows for a template without a Button; then there is nothing to listen
        // to.
        button.Get<Button>()?.Clicked += OnClickEquip;
        // Measured from the button area at (12, 172), so the tick lands at (140, 8) on the card,
        // in its upper right corner.
        if (IsWorn) buttonRoot.Add(Kit.Picture("Tick", Art.IconTick, 128, -164, 48, 48));
    }

    public void OnClickEquip() => _equipCallback?.Invoke(this);

    protected override void Created() => Node.Get<Button>()!.Clicked += () => _selectCallback?.Invoke(this);

    private void OnClickBuy(bool success)
    {
        // The full name is needed because the property CostumeType hides the enum here. Failed
        // attempts are logged too, but only a success goes on to the manager.
        var costume = (WildFive.CostumeType)ComboID;
        if (CostumeType == HeroSelectionCostumeManager.Type.Hat) Manager.LogEventBuyHat(costume, success);
        if (CostumeType == HeroSelectionCostumeManager.Type.Shirt) Manager.LogEventBuyShirt(costume, success);
        if (CostumeType == HeroSelectionCostumeManager.Type.Combo) Manager.LogEventBuyCombo(costume, success);
        if (success) _buyCallback?.Invoke(this);
    }
}

/// <summary>Leads to a section of the costumes, and follows when the list is dragged.</summary>
public sealed class HeroSelectionSelectCostumeTab(ScrollView scrollRect, HeroSelectionCostumeManager costumeManager) : Component
{
    public static readonly Colour OnColorIcon = new(78 / 255f, 48 / 255f, 21 / 255f), OffColorIcon = new(111 / 255f, 81 / 255f, 33 / 255f);

    private const float _deltaFocusY = 200; // a section counts before its title has reached the top

    /// <summary>
    /// No tab yet, so that the first call with 0 is not skipped as unchanged.
    /// </summary>
    private int _currentTabIndex = -1;
    /// <summary>
    /// True while the scroll of a tapped tab runs, so that OnScroll does not mark the sections it
    /// passes.
    /// </summary>
    private bool _switchingTab;

    public void OnClickTab(int index)
    {
        UpdateTabSelected(index);
        costumeManager.ScrollToTab(index).OnEnded(() => _switchingTab = false);
        _switchingTab = true; // only now: the way before, if there was one, has just ended
    }

    public void UpdateTabSelected(int index)
    {
        if (index == _currentTabIndex) return;
        _currentTabIndex = index;
        for (var i = 0; i < Node.Children.Count; i++)
        {
            Node.Children[i].Get<Image>()!.Sprite = i == index ? SpriteFactory.CostumeSubTabOff : SpriteFactory.CostumeSubTabOn;
            Node.Children[i].Children[0].Get<Image>()!.SetAlpha(i == index ? 1 : 0.75f);
            Node.Children[i].Below<Label>(inactive: true)!.Tint = i == index ? OnColorIcon : OffColorIcon;
        }
    }

    protected override void Created()
    {
        for (var i = 0; i < Node.Children.Count; i++)
        {
            var index = i;
            Node.Children[i].Get<Button>()!.Clicked += () => OnClickTab(index);
        }
        scrollRect.Changed += OnScroll;
    }

    protected override void Started() => UpdateTabSelected(0);

    private void OnScroll()
    {
        // Takes the sections as equally tall. With content of 3000 a band is 1000, and at 850 down
        // (850 + 200) / 1000 gives tab 1. Without height there is no band to divide by, and the
        // clamp holds a pull past either end.
        var band = scrollRect.Content.Size.Y / Node.Children.Count;
        if (!_switchingTab && band > 0) UpdateTabSelected(Math.Clamp((int)((scrollRect.Content.Place.Y + _deltaFocusY) / band), 0, Node.Children.Count - 1));
    }
}
