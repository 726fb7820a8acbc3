/*
 * Sorts the control types into directions and actions, and provides the button that the player
 * touches. A ControlButton decides nothing itself: it turns what the pointer does into a
 * PointerType and passes it to the callback given in Construct. PlayerController answers by
 * setting Selected and Active, and each change of these repaints the button.
 */
namespace WildFive;

public static class ExtentsionMethods
{
    public static bool IsNone(this ControlButtonType type) => type == ControlButtonType.None;
    public static bool IsLeft(this ControlButtonType type) => type == ControlButtonType.Left;
    public static bool IsRight(this ControlButtonType type) => type == ControlButtonType.Right;
    public static bool IsAttack(this ControlButtonType type) => type == ControlButtonType.Attack;
    public static bool IsJump(this ControlButtonType type) => type == ControlButtonType.Jump;
    public static bool IsSkill(this ControlButtonType type) => type == ControlButtonType.Skill;
    public static bool IsNavigation(this ControlButtonType type) => type is ControlButtonType.Left or ControlButtonType.Right;
    /// <summary>
    /// Whatever is not a direction, so None counts as an action too.
    /// </summary>
    public static bool IsAction(this ControlButtonType type) => !type.IsNavigation();

    public static HDirection Direction(this ControlButtonType type) => type switch
    {
        ControlButtonType.Left => HDirection.Left,
        ControlButtonType.Right => HDirection.Right,
        _ => HDirection.None,
    };
}

public enum PointerType { Down, Up, Enter, Exit, Cancel }

/// <summary>A button of the stage's controls. Its first child is the area that feels the fingers. Inactive, it still knows whether it is held.</summary>
public sealed class ControlButton : Component, IPress, IEnter
{
    /// <summary>
    /// DeactiveColor copies NormalColor and has to come after it. An inactive button thus looks
    /// like one that is not pressed.
    /// </summary>
    private static readonly Colour NormalColor = new(1, 1, 1, 0.5f), SelectedColor = Colour.White, DeactiveColor = NormalColor;

    /// <summary>
    /// Null until Construct, and until then touches are dropped.
    /// </summary>
    private Callback<PointerType>? _pointerCallback;

    public ControlButtonType ButtonType { get; private set; }
    public Widget Widget => (Widget)Node;

    /// <summary>
    /// Changes only the look here. Touches still reach the callback while it is false, and
    /// PlayerController decides which of them count.
    /// </summary>
    public bool Active
    {
        get;
        set
        {
            field = value;
            Paint();
        }
    } = true;

    public bool Selected
    {
        get;
        set
        {
            field = value;
            Paint();
        }
    }

    public void Construct(ControlButtonType buttonType, Callback<PointerType> pointerCallback) =>
        (ButtonType, _pointerCallback) = (buttonType, pointerCallback);

    public void SetSprite(Sprite sprite) => Node.Get<Image>()!.Sprite = sprite;

    void IPress.Pressed(Pointer pointer) => _pointerCallback?.Invoke(PointerType.Down);
    void IPress.Released(Pointer pointer) => _pointerCallback?.Invoke(PointerType.Up);
    void IEnter.Entered(Pointer pointer) => _pointerCallback?.Invoke(PointerType.Enter);
    void IEnter.Exited(Pointer pointer) => _pointerCallback?.Invoke(PointerType.Exit);

    private void Paint()
    {
        // Active wins over Selected: a held button that is inactive is drawn half transparent, and
        // turns full white again once active. Without a node or an image the values are kept and
        // nothing is painted.
        if (Node?.Get<Image>() is { } image) image.Tint = !Active ? DeactiveColor : Selected ? SelectedColor : NormalColor;
    }
}
