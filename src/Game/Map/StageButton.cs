/*
 * Shows one stage on the map and opens its menu on a click. Construct sets the zone and the stage,
 * and UpdateUI then reads the data anew and redraws from it, as it also does at each
 * StageSelectionStageDataChanged. The number, the stars and the flag are copied from templates
 * when first needed and then reused. PlayUnlock lays the closed look over the present one and runs
 * a timeline, which calls UpdateUI on the way to bring the true state back.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A stage on the road: its number or its boss, its stars, and a flag where the player has saved.</summary>
public sealed class StageButton(Button button, Image imgButton, PassDrag passDrag) : Component
{
    public const float UnlockDelay = 0.2f, UnlockDuration = 0.3f; // s; the pulse goes out and back
    public static readonly Vector2 NormalPivot = new(0.5f, 0.2f), StartPivot = new(0.5f, 0.5f);

    private const float PulseScale = 1.3f;

    private StageData _stageData = null!; // set when constructed
    private int _stage, _zone;
    private bool _isCheckpoint;
    private Node? _checkpointIcon, _stageText, _starObj;
    private Timeline? _unlockSequence;

    /// <summary>Opens no menu.</summary>
    public bool UnlockAds { private get; init; }

    private bool IsBossStage => StageDataManager.IsLastStageOfZone(_zone, _stage);
    private Label? Number => _stageText?.Get<Label>();

    public void Construct(int zone, int stage, DragDetectPanel passDragListener)
    {
        passDrag.AddListener(passDragListener);
        (_zone, _stage) = (zone, stage);
        UpdateUI();
    }

    public void Reconstruct() => UpdateUI();

    public void UpdateUI()
    {
        _stageData = StageDataManager.GetStageData(_zone, _stage);
        _isCheckpoint = StageDataManager.GetCurrentCheckpoint(_zone, _stage) != null;
        // The parts are attached while the pivot is in the middle; the normal one is put back at
        // the end.
        SetPivot(StartPivot);
        var isOpen = button.Interactable = _stageData.IsUnlocked;
        if (IsBossStage)
        {
            imgButton.Sprite = SpriteFactory.IconBoss(_zone);
            // A boss keeps his picture while closed, and only the image's enabled look changes.
            imgButton.SetEnabled(isOpen);
        }
        else ShowNumber(isOpen);
        if (isOpen) ShowStars();
        else _starObj?.Active = false;
        // A flag already there is kept; otherwise each refresh would add another.
        if (_isCheckpoint) _checkpointIcon ??= Templates.StageButtonCheckpoint.Copy(Node);
        else
        {
            _checkpointIcon?.Destroy();
            // Forgotten as well as destroyed, so that a later checkpoint gets a new copy.
            _checkpointIcon = null;
        }
        SetPivot(NormalPivot);
    }

    /// <summary>It looks as if it were still closed.</summary>
    public void LockManually()
    {
        // Brings the parts and the data up to date first; the closed look then goes over them.
        UpdateUI();
        if (IsBossStage) imgButton.SetLocked(true);
        else ShowNumber(isOpen: false);
        _starObj?.Active = false;
    }

    public Timeline PlayUnlock()
    {
        LockManually();
        var flash = EffectFactory.FXUnlockButton.Copy(Node);
        flash.Active = false;
        var glow = flash.Get<Image>()!;
        // Times from the start: the flash shows at 0, and the parts vanish at 0.2 s and fade in
        // until 0.5 s. The pulse takes 2 * 0.3 s and so peaks at 0.5 s, where UpdateUI brings back
        // the open look. At 0.8 s the flash is destroyed.
        _unlockSequence = new Timeline().Call(() => flash.Active = true).Rest(UnlockDelay).Call(FadeOut)
            .Then(Node.ScaleTo(PulseScale, UnlockDuration).Looped(2, Loop.BackAndForth))
            .With(glow.FadeTo(1, UnlockDuration).Looped(2, Loop.BackAndForth)).With(imgButton.FadeTo(1, UnlockDuration))
            .With(Tween.Value(0, 1, UnlockDuration, ShowParts))
            .At(UnlockDelay + UnlockDuration, UpdateUI).OnEnded(flash.Destroy);
        // Starts clear, so that the fade to 1 has something to raise.
        glow.Tint = glow.Tint with { A = 0 };
        return _unlockSequence;
    }

    public void OnClick()
    {
        // A drag passed on to the map must not end in opening the menu.
        if (!passDrag.PassingDrag && !UnlockAds) StageMenu.Construct(GameManager.MainCanvas!.Node, _zone, _stage);
    }

    protected override void Created()
    {
        passDrag.Construct(PassDrag.Mode.Horizontal);
        button.Clicked += OnClick;
        Messenger.AddListener(EventID.StageSelectionStageDataChanged, UpdateUI);
    }

    protected override void Destroyed()
    {
        // A timeline still running would go on to change the parts of a destroyed button.
        _unlockSequence.SafeKill();
        Messenger.RemoveListener(EventID.StageSelectionStageDataChanged, UpdateUI);
    }

    // About which it grows; it stays where it is.
    private void SetPivot(Vector2 pivot)
    {
        var widget = (Widget)Node;
        // Moves the place by as much as the pivot shifts within the widget. At 150 high, going
        // from 0.2 to 0.5 adds 0.3 * 150 = 45, and going back takes 45 off again.
        widget.Place += (pivot - widget.Pivot) * widget.Size;
        widget.Pivot = pivot;
    }

    private void ShowNumber(bool isOpen)
    {
        _stageText ??= Templates.StageButtonText.Copy(Node);
        Number!.Text = $"{_stage}";
        Number.Outline = isOpen ? SpriteFactory.StageNormalColor : SpriteFactory.StageLockedColor;
        imgButton.Sprite = isOpen ? SpriteFactory.StageButtonNormal : SpriteFactory.StageButtonLocked;
    }

    private void ShowStars()
    {
        _starObj ??= Templates.StageButtonStars.Copy(Node);
        _starObj.Active = true;
        // With StarCount 2, the stars 0 and 1 show, and the third leaves its empty place.
        for (var i = 0; i < 3; i++) _starObj.Children[i].Children[0].Active = i < _stageData.StarCount;
    }

    private void FadeOut()
    {
        imgButton.Tint = imgButton.Tint with { A = 0 };
        // LockManually hid the stars; they come back at alpha 0, to be faded in with the number.
        _starObj?.Active = true;
        ShowParts(0);
    }

    /// <summary>
    /// Also called by the tween with values from 0 to 1. Parts that were never made, such as a boss
    /// stage's number, are passed over.
    /// </summary>
    private void ShowParts(float alpha)
    {
        Number?.Tint = Number.Tint with { A = alpha };
        _starObj?.Get<Group>()!.Alpha = alpha;
    }
}
