/*
 * Keeps a booster's button in one of three states and shows which by switching its pictures. The
 * stock in GamePrefs decides whether it is out; clicks, SetToggleUI and LockBooster decide whether
 * it is selected. Created has to run before Construct, since it finds the bar and the button that
 * Construct uses. Messages about added boosters are sifted by Type. StageInfoItem stands apart
 * from this: a picture with a count.
 */
namespace WildFive;

/// <summary>Takes a booster along or leaves it. Of those that have run out it says where there are more.</summary>
public sealed class BoosterButton(Image icon, Node rootAmount, Node selectObj, Node plusIcon) : Component
{
    public enum State { OutOfBooster, NotSelected, Selected }

    private static readonly Colour Faded = new(1, 1, 1, 0.55f);

    /// <summary>
    /// Null where nothing can be chosen; clicks and SetToggleUI then leave the state alone.
    /// </summary>
    private Callback<bool>? _onToggleSelect;
    private State _currentState = State.NotSelected;
    private BoosterBar _boosterBar = null!; // found when created
    private Button _button = null!;

    public Booster Type { get; private set; }

    public void Construct(Booster boosterType, Callback<bool>? onToggleSelect)
    {
        (Type, _onToggleSelect) = (boosterType, onToggleSelect);
        icon.Sprite = SpriteFactory.IconBooster(boosterType);
        _boosterBar.Construct(boosterType);
        // The owner hears "off" at once, so that its own flag starts from a known value.
        onToggleSelect?.Invoke(false);
        UpdateState();
    }

    /// <summary>Without telling anybody.</summary>
    public void SetToggleUI(bool toggle)
    {
        // An empty stock cannot be selected, even from code.
        if (_onToggleSelect == null || _currentState == State.OutOfBooster) return;
        _currentState = toggle ? State.Selected : State.NotSelected;
        UpdateUI();
    }

    /// <summary>
    /// Freezes the button for mere display: shown as selected, or hidden altogether.
    /// </summary>
    public void LockBooster(bool selected)
    {
        _button.Interactable = false;
        Node.Active = selected;
        if (!selected) return;
        _currentState = State.Selected;
        UpdateUI();
        // UpdateUI has just made it interactable again if there is a callback, so it is switched
        // off once more.
        _button.Interactable = false;
    }

    protected override void Created()
    {
        (_boosterBar, _button) = (Node.Get<BoosterBar>()!, Node.Get<Button>()!);
        _button.Clicked += OnClick;
        // Destroyed removes both with the same types and methods; one left behind would still be
        // called after the button is gone.
        Messenger.AddListener<int, Booster, System.Numerics.Vector3>(EventID.AddBoosterPos, OnAddPos);
        Messenger.AddListener<int, Booster>(EventID.AddBoosterDirect, OnAddDirect);
    }

    protected override void Destroyed()
    {
        Messenger.RemoveListener<int, Booster, System.Numerics.Vector3>(EventID.AddBoosterPos, OnAddPos);
        Messenger.RemoveListener<int, Booster>(EventID.AddBoosterDirect, OnAddDirect);
    }

    private void OnAddPos(int count, Booster type, System.Numerics.Vector3 position)
    {
        if (type != Type) return;
        // Reads the stock from GamePrefs and not from count, so the sender has to store the new
        // amount before the message.
        UpdateState();
        _boosterBar.AddLinear(count, position);
    }

    private void OnAddDirect(int count, Booster type)
    {
        if (type != Type) return;
        UpdateState();
        _boosterBar.AddDirect(count);
    }

    private void OnClick()
    {
        if (_currentState == State.OutOfBooster)
        {
            UINotificationText.Create(Configs.TextNotifyBuyBooster);
            return;
        }
        if (_onToggleSelect == null) return;
        _currentState = _currentState == State.Selected ? State.NotSelected : State.Selected;
        UpdateUI();
        // Told last, so that a SetToggleUI from within the callback has the final word.
        _onToggleSelect(_currentState == State.Selected);
    }

    private void UpdateState()
    {
        // An empty stock overrides a selection. With stock at hand only OutOfBooster falls back to
        // NotSelected, and a selection is kept.
        if (GamePrefs.GetTotalBooster(Type) <= 0) _currentState = State.OutOfBooster;
        else if (_currentState == State.OutOfBooster) _currentState = State.NotSelected;
        UpdateUI();
    }

    private void UpdateUI()
    {
        rootAmount.Active = _currentState == State.NotSelected;
        selectObj.Active = _currentState == State.Selected;
        plusIcon.Active = _currentState == State.OutOfBooster;
        icon.Tint = _currentState == State.OutOfBooster ? Faded : Colour.White;
        // Without a callback it still takes clicks when out of stock, because OnClick then has its
        // notice to show.
        _button.Interactable = _currentState == State.OutOfBooster || _onToggleSelect != null;
    }
}

/// <summary>One thing that a stage holds, and how many of it.</summary>
public sealed class StageInfoItem(Image icon, Label text) : Component
{
    /// <summary>Whether it is enough for the present mission.</summary>
    public static readonly Colour EnoughColor = new(57 / 255f, 206 / 255f, 0), NotEnoughColor = new(254 / 255f, 79 / 255f, 1 / 255f);

    /// <param name="count">Less than 0 for none to show.</param>
    public void Construct(Sprite sprite, int count)
    {
        icon.Sprite = sprite;
        text.Node.Active = count >= 0;
        // For an item 256 wide, x becomes 128.
        if (count < 0) ((Widget)icon.Node).SetAnchoredPositionX(((Widget)Node).Size.X / 2); // alone in the middle
        text.Text = $"{count}";
    }

    public void SetTextColor(bool enough) => text.Tint = enough ? EnoughColor : NotEnoughColor;
}
