/*
 * Builds the hero's on-screen controls: five buttons of one size, two at the bottom left and three
 * at the bottom right. BuildControls creates the controller, adds the buttons to the node and then
 * hands them over to the controller.
 */
using System.Numerics;

namespace WildFive;

// How it is laid out.
public sealed partial class MainGameUI
{
    private static readonly Vector2 ControlSize = new(180, 180);

    private void BuildControls()
    {
        _playerController = new PlayerController();
        var buttons = new Widget("Controls", Anchor.Fill);
        ControlButton Add(ControlButtonType type, Anchor anchor)
        {
            var button = new ControlButton();
            // The picture takes no hits of its own; the touch area is a child with a clear image.
            buttons.Add(new Widget(type.ToString(), anchor, size: ControlSize) { new Image(SpriteFactory.GetControlButton(type)) { TakesHits = false }, button, new Widget("Touch") { new Image { Tint = Colour.Clear } } });
            return button;
        }
        var (left, right) = (Add(ControlButtonType.Left, Anchor.BottomLeft), Add(ControlButtonType.Right, Anchor.BottomLeft));
        var (attack, jump, skill) = (Add(ControlButtonType.Attack, Anchor.BottomRight), Add(ControlButtonType.Jump, Anchor.BottomRight), Add(ControlButtonType.Skill, Anchor.BottomRight));
        Node.Add(buttons);
        // The buttons go in by position, so this order must match the parameters of Construct.
        _playerController.Construct(left, right, attack, jump, skill);
    }
}
