/*
 * Puts a single node at (5, 0) with a box, a plate and a Sample, whose members carry the
 * inspector's attributes in many combinations. When Sample starts, it shows the inspector and
 * sends a press at its own place. Attributes reach Jump, _tunes, IsLoud and the like by name, so
 * these members are in use even where no code calls them.
 */
using System.Numerics;

namespace WildFive.Look;

/// <summary>One value for each marker, in the inspector (F2).</summary>
public sealed class InspectorSketch : Sketch
{
    public override void Build() => Add(new("Sample", at: new(5, 0, 0)) { new ContactBox(2, 2), new Sample(), new Plate(new(2, 2), "#E5483F") });

    private sealed class Sample : Component
    {
        [InspectorButton(nameof(Jump))] private bool _isUp;

        private readonly string[] _tunes = ["Meadow", "Desert", "Ice"];

        public ActiveType Start { get; init; } = ActiveType.Time;
        /// <summary>
        /// Tied to the value Time of Start, which is its default, while Place is tied to Trigger;
        /// the two conditions are never met together.
        /// </summary>
        [ConditionalShow(nameof(Start), nameof(ActiveType.Time))] public float Delay { get; init; } = 1.5f;
        [ConditionalShow(nameof(Start), nameof(ActiveType.Trigger))] public Vector2 Place { get; init; } = new(1, 2);

        [InspectorLine, InspectorName("How fast it turns")] public float Speed { get; init; } = 90;
        [CheckChange(nameof(Jump))] public int Jumps { get; init; } = 3;
        [Time("Open until")] public float Closing { get; init; } = 5400;
        [MinMaxRange(0, 3)] public RangedFloat Pause { get; init; } = new(0.5f, 2);
        [MinMaxRangeInt(1, 9)] public RangedInt Coins { get; init; } = new(2, 4);

        [InspectorLine(200, 3), Enum("Level", 3)] public int Level { get; init; }
        /// <summary>
        /// An index into _tunes, whose names exist only at run time; 0 stands for "Meadow".
        /// </summary>
        [RuntimeEnum(nameof(_tunes))] public int Tune { get; init; }
        [EnumFlags] public CollisionSide Sides { get; init; } = CollisionSide.Top | CollisionSide.Left;
        [Element(typeof(PlayerType))] public int[] Wins { get; init; } = [4, 0, 2, 1, 3];
        [Toggle("Sound", nameof(IsLoud), "loud", nameof(IsHigh), "high")] public object? Sound { get; init; }
        [Show(nameof(Sound))] public bool IsLoud { get; init; } = true;
        [CheckShow(nameof(IsNeverShown))] public bool IsHigh { get; init; }
        [ShowAttribute2(nameof(IsLoud), nameof(Level), "Echo from level 2 on")] public bool HasEcho { get; init; }

        protected override void Started()
        {
            // The inspector is shown first; then comes the press with button 1, at the pixel where
            // the world's (5, 0) lies, which is where Build put this node.
            Inspector.Shown = true;
            Panel.Send(new(PanelEventKind.PointerDown) { Button = 1, Pointer = Camera.Main!.ToPixel(new(5, 0)) });
        }

        private void Jump()
        {
            // Flipped before the move, so the first call goes up to 2 and the second one back to
            // 0.
            _isUp = !_isUp;
            Node.MoveYTo(_isUp ? 2 : 0, 0.2f);
        }

        private static bool IsNeverShown() => false;
    }
}
