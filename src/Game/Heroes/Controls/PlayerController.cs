/*
 * Turns touches and keys into one stream of pressed, released and cancelled messages. Both ways
 * in, OnNavigation and OnAction for pointers and Key for the keyboard, end in Press, Release and
 * Cancel, which keep one holder for directions and one for actions. Construct has to bind the
 * buttons first; then OnUpdate reads the keys each frame. SetActive mutes the messages but lets a
 * held direction live on, while a held action is dropped. ControlLayout places the buttons and
 * their touch areas once, during Construct.
 */
using System.Numerics;

namespace WildFive;

/// <summary>The stage's five buttons and their keys. Of each group one is held at a time; who acts on them hears it on the bus.</summary>
public sealed class PlayerController
{
    private const float ContainerOffsetY = -900, SlideTime = 0.3f; // units of widgets, s

    private const float FaintAlpha = 0.15f; // while somebody plays by keys alone; the first press of the mouse brings them back

    private readonly ShowHideTransition _containerTransition = new();
    private ControlButton _left = null!, _right = null!, _attack = null!, _jump = null!, _skill = null!; // set by Construct
    /// <summary>
    /// Press keeps a button's Selected and its holder in step; Release and Cancel undo both
    /// together.
    /// </summary>
    private ControlButton? _holdingNavigationButton, _holdingActionButton;
    private Group? _look;
    /// <summary>
    /// _isTouched is set by the first press of a pointer on a button and not cleared again, so from
    /// then on keys no longer fade the buttons.
    /// </summary>
    private bool _isActive, _isTouched;

    public PlayerController() => Instance = this;

    /// <summary>The one made last.</summary>
    public static PlayerController Instance { get; private set; } = new();

    public bool Showing { get; private set; }
    public ControlButtonType HoldingNavigationButtonType => TypeOf(_holdingNavigationButton);
    public ControlButtonType HoldingActionButtonType => TypeOf(_holdingActionButton);

    /// <summary>
    /// A new array at each read; its entries are null before Construct.
    /// </summary>
    private ControlButton[] Buttons => [_left, _right, _attack, _jump, _skill];

    public void Construct(ControlButton left, ControlButton right, ControlButton attack, ControlButton jump, ControlButton skill)
    {
        (_left, _right, _attack, _jump, _skill) = (left, right, attack, jump, skill);
        ControlLayout.Place(left.Widget, right.Widget, attack.Widget, jump.Widget, skill.Widget);
        left.Construct(ControlButtonType.Left, type => OnNavigation(left, type));
        right.Construct(ControlButtonType.Right, type => OnNavigation(right, type));
        attack.Construct(ControlButtonType.Attack, type => OnAction(attack, type));
        jump.Construct(ControlButtonType.Jump, type => OnAction(jump, type));
        skill.Construct(ControlButtonType.Skill, type => OnAction(skill, type));
        var container = (Widget)left.Node.Parent!;
        _look = container.Get<Group>();
        // Kept before the container is moved 900 down, because the transition has to slide it back
        // to this height. Read afterwards, it would be the hidden place.
        var place = container.Place;
        container.Place += new Vector2(0, ContainerOffsetY);
        _containerTransition.Construct(container.PlaceYTo(place.Y, SlideTime).Eased(Eases.InBack).InRealTime(), isShowing: false);
        // Matches _isActive, which starts false; SetActive does nothing when its value is
        // unchanged.
        foreach (var button in Buttons) button.Active = false;
    }

    public void SetShow(bool show)
    {
        if (Showing == show) return;
        Showing = show;
        SetActive(show);
        if (show) _containerTransition.Show();
        else _containerTransition.Hide();
    }

    /// <summary>Inactive buttons tell nobody. A direction that is still held begins anew when they are active again.</summary>
    public void SetActive(bool active)
    {
        if (_isActive == active) return;
        if (!active)
        {
            // Both messages must go out before the buttons turn inactive below, since Tell is
            // silent for an inactive button. The direction is only announced as cancelled and
            // keeps its holder; the action is really let go.
            Tell(_holdingNavigationButton, EventID.ControlButtonCanceled);
            Cancel(ref _holdingActionButton);
        }
        _isActive = active;
        if (_left == null) return;
        foreach (var button in Buttons) button.Active = active;
        // Comes after the buttons are active, or Tell would swallow it. Somebody who held left
        // through a pause walks on without pressing again.
        if (active) Tell(_holdingNavigationButton, EventID.ControlButtonPressed);
    }

    public void SetShowButton(ControlButton button, bool show)
    {
        button.Node.Active = show;
        // A hidden button can no longer be let go by the finger, so its action ends here.
        // Node.Active is not the button's own Active, so the cancel is still told.
        if (!show && button == _holdingActionButton) Cancel(ref _holdingActionButton);
    }

    /// <summary>The keys, once a frame.</summary>
    public void OnUpdate()
    {
        if (_left == null) return;
        if (Input.PrimaryPressed) _look?.Alpha = 1;
        // Directions are read even while inactive, so that the holder is right when the buttons
        // wake; actions wait behind the check below.
        Key(_left, ref _holdingNavigationButton, KeyCode.A, KeyCode.Left);
        Key(_right, ref _holdingNavigationButton, KeyCode.D, KeyCode.Right);
        if (!_isActive) return;
        Key(_attack, ref _holdingActionButton, KeyCode.J, KeyCode.J);
        Key(_jump, ref _holdingActionButton, KeyCode.Space, KeyCode.Space);
        // A hidden skill button must not be reachable by its key.
        if (_skill.Node.ActiveInTree) Key(_skill, ref _holdingActionButton, KeyCode.Return, KeyCode.Return);
    }

    /// <summary>
    /// None while the button is inactive, even if a direction is still held.
    /// </summary>
    private static ControlButtonType TypeOf(ControlButton? button) => button is { Selected: true, Active: true } ? button.ButtonType : ControlButtonType.None;

    private void Key(ControlButton button, ref ControlButton? holder, KeyCode one, KeyCode other)
    {
        // Also brings back an older key: hold A, press D, let D go, and the next frame finds no
        // holder with A still down, so left is pressed again. Actions are left out, so a key held
        // from before does not strike.
        var isHeldAlready = holder == null && button.ButtonType.IsNavigation() && (Input.IsHeld(one) || Input.IsHeld(other)); // since before the stage
        if (isHeldAlready || Input.WentDown(one) || Input.WentDown(other))
        {
            if (!_isTouched) _look?.Alpha = FaintAlpha;
            Press(button, ref holder);
        }
        // With two keys for one direction, letting one go while the other is down releases
        // nothing.
        if ((Input.WentUp(one) || Input.WentUp(other)) && !Input.IsHeld(one) && !Input.IsHeld(other)) Release(button, ref holder);
    }

    // A finger may slide from one direction to the other.
    private void OnNavigation(ControlButton button, PointerType type)
    {
        // Works while inactive too: the holder changes and Tell keeps quiet.
        _isTouched |= type == PointerType.Down;
        if (type is PointerType.Down or PointerType.Enter) Press(button, ref _holdingNavigationButton);
        else if (type == PointerType.Cancel) Cancel(ref _holdingNavigationButton);
        else Release(button, ref _holdingNavigationButton);
    }

    private void OnAction(ControlButton button, PointerType type)
    {
        _isTouched |= type == PointerType.Down;
        // Sliding onto an action button does not press it, though sliding off releases it.
        if (!_isActive || type == PointerType.Enter) return;
        if (type == PointerType.Down) Press(button, ref _holdingActionButton);
        else if (type == PointerType.Cancel) Cancel(ref _holdingActionButton);
        else Release(button, ref _holdingActionButton);
    }

    private static void Press(ControlButton button, ref ControlButton? holder)
    {
        // A key and a finger on the same button make one press, not two.
        if (button.Selected) return;
        // The old button is cancelled first, so listeners hear its end before the new beginning.
        // State is set before Tell, so a listener who asks for the held type gets the new one.
        Cancel(ref holder);
        button.Selected = true;
        holder = button;
        Tell(button, EventID.ControlButtonPressed);
    }

    private static void Release(ControlButton button, ref ControlButton? holder)
    {
        // When a finger slides over, the new button may already have cancelled this one; its late
        // exit then changes nothing and sends no second message.
        if (!button.Selected) return;
        if (holder == button) holder = null;
        button.Selected = false;
        Tell(button, EventID.ControlButtonReleased);
    }

    private static void Cancel(ref ControlButton? holder)
    {
        if (holder is not { } button) return;
        // Cleared before the message, so a listener sees nothing held and may start a new press.
        holder = null;
        button.Selected = false;
        Tell(button, EventID.ControlButtonCanceled);
    }

    private static void Tell(ControlButton? button, EventID what)
    {
        if (button is { Active: true }) Messenger.Broadcast(what, button.ButtonType);
    }
}

/// <summary>Where the buttons lie, for thumbs on a phone or on a tablet. The areas that feel them meet halfway between two buttons.</summary>
public static class ControlLayout
{
    public static void Place(Widget left, Widget right, Widget attack, Widget jump, Widget skill)
    {
        var isTablet = Helper.IsTablet();
        float Of(float phone, float tablet) => isTablet ? tablet : phone;
        var edge = Of(Configs.PhoneNavButtonsPaddingLeft, Configs.TabletNavButtonsPaddingLeft);
        var bottom = Of(Configs.PhoneNavButtonsPaddingBottom, Configs.TabletNavButtonsPaddingBottom);
        var space = Of(Configs.PhoneNavButtonsSpace, Configs.TabletNavButtonsSpace);
        var right2 = Of(Configs.PhoneActionButtonsPaddingRight, Configs.TabletActionButtonsPaddingRight);
        var bottom2 = Of(Configs.PhoneActionButtonsPaddingBottom, Configs.TabletActionButtonsPaddingBottom);
        var across = Of(Configs.PhoneActionButtonsHSpace, Configs.TabletActionButtonsHSpace);
        var up = Of(Configs.PhoneActionButtonsVSpace, Configs.TabletActionButtonsVSpace);
        var touch = Of(Configs.PhoneButtonsTouchPadding, Configs.TabletButtonsTouchPadding);

        FromLeft(left, edge, bottom);
        // Sizes are read here, so the widgets must have theirs before Place is called.
        FromLeft(right, edge + left.Size.X + space, bottom);
        FromRight(jump, right2, bottom2);
        FromRight(attack, right2 + jump.Size.X + across, bottom2);
        // Stands above jump, at the same distance from the right edge.
        FromRight(skill, right2, bottom2 + jump.Size.Y + up);

        // Each neighbour takes half the gap: with a space of 40 both areas grow by 20 and meet
        // without overlapping. Outer sides get the full touch padding.
        Feel(left, touch, touch, space / 2, touch);
        Feel(right, space / 2, touch, touch, touch);
        Feel(attack, touch, up / 2, across / 2, touch);
        Feel(jump, across / 2, up / 2, touch, touch);
        Feel(skill, touch, touch, touch, up / 2);
    }

    /// <summary>
    /// Adding the pivot's share of the size makes x and y the gaps to the button's edges. With a
    /// centred pivot, width 100 and x 20, the place is 70.
    /// </summary>
    private static void FromLeft(Widget button, float x, float y) => button.Place = new Vector2(x, y) + button.Pivot * button.Size;
    /// <summary>
    /// The mirror image: width 100, a centred pivot and x 20 give -20 - 50 = -70.
    /// </summary>
    private static void FromRight(Widget button, float x, float y) => button.Place = new Vector2(-x, y) + (button.Pivot - Vector2.UnitX) * button.Size;

    private static void Feel(Widget button, float left, float top, float right, float bottom)
    {
        if (button.Children.Count == 0 || button.Children[0] is not Widget area) return;
        area.Size = button.Size + new Vector2(left + right, top + bottom);
        // Uneven padding moves the centre by half the difference: 10 on the left and 30 on the
        // right widen the area by 40 and shift it 10 to the right.
        area.Place = new((right - left) / 2, (top - bottom) / 2);
    }
}
