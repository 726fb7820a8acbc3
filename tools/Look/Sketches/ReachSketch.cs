/*
 * Sets up platforms at several heights around a hero and a node with three components that work
 * together. TestPathHelper holds the platform, the hero and the jump; Ways lets one choose the
 * kind of jump and draws the result; TestItemSpread throws coins when the button is pressed.
 */
namespace WildFive.Look;

/// <summary>Which platforms a jump of the chosen kind reaches from the hero's, and coins on demand. Needs --inside.</summary>
public sealed class ReachSketch : Sketch
{
    public override void Build()
    {
        Ground(from: 0, to: 22);
        Piece("plank 8 4 3");
        Piece("plank 13 5 3");
        Piece("plank 6 7 3");
        Piece("plank 17 8 3");
        Hero(PlayerType.Alex, x: 5);
        // All three must sit on the same node, because Ways finds the other two through Node.Get.
        Add(new("Test", at: new(12, 8, 0)) { new TestPathHelper(), new TestItemSpread(2, 4, ForceRangeType.Normal), new Ways() });
    }

    private sealed class Ways : Component
    {
        private readonly ComboBox _types = new("Jump", Enum.GetNames<TestPathHelper.ParabolaType>());

        private TestPathHelper _test = null!; // set when created

        protected override void Created() => _test = Node.Get<TestPathHelper>()!;

        protected override void ShowPanel() => GUIHelper.LayoutTopRight(paddingTop: 150, paddingRight: 10, () =>
        {
            // The box works with an index, which is cast to the enum and back; this holds only
            // while the enum's values run from 0 without gaps.
            var type = (int)_test.Type;
            if (_types.OnGUI(ref type))
            {
                _test.Type = (TestPathHelper.ParabolaType)type;
                // Must follow the assignment, so that the helper works with the new type.
                _test.OnParabolaTypeChanged();
            }
            if (Panel.Button("Coins")) Node.Get<TestItemSpread>()!.Test();
        });

        protected override void ShowShapes()
        {
            // Draws nothing until platform, hero and jump are all there.
            if (_test is not { Platform: { } platform, Entity: { } hero, Parabola: { } jump }) return;
            GizmosHelper.DrawCollider(platform, MyColor.Start, thickness: 0.1f);
            GizmosHelper.DrawParabola(hero.Node, jump, color: MyColor.Magenta);
            // Asks for the neighbours afresh at each drawing, so a new choice shows without
            // further steps.
            foreach (var next in PathHelper.GetNeighbours(jump.Id, platform, hero, jump))
                GizmosHelper.DrawCollider(next.Platform, MyColor.Magenta, thickness: 0.1f);
        }
    }
}
