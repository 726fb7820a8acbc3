/*
 * Collects what a sketch asks for in Build and turns it into the root nodes of a scene. Piece,
 * Ground and Hero write lines of a stage, Add takes finished nodes, Press notes key events. Roots
 * calls Build and then puts the lines together, reads them and builds the stage, with a Hands
 * component that plays the presses. A sketch without any piece gets just a camera and a plain
 * background.
 */
namespace WildFive.Look;

/// <summary>A small scene to look at one thing, with its own presses of buttons. Lengths in tiles, times in seconds.</summary>
public abstract class Sketch
{
    private const float Floor = 2; // tiles
    private const float NarrowestArea = 22;

    // A last foe who does not come: the stage is never won.
    private static readonly string[] NeverWon = ["area 22", "  ground 0 2 22 2", "  wave", "    wolf 5 2 delay=9999"];

    private readonly List<string> _pieces = [];
    private readonly List<Node> _nodes = [];
    private readonly List<(float At, KeyCode Key, bool Down)> _presses = [];
    /// <summary>
    /// Only grows: Ground widens it when it reaches further, and no area is narrower than this.
    /// </summary>
    private float _width = NarrowestArea;

    public abstract void Build();

    /// <summary>
    /// To be called once, as Build adds to the same lists each time.
    /// </summary>
    internal Node[] Roots()
    {
        Build();
        if (_pieces.Count == 0) return [new("Camera") { new Camera(), new Plate(new(100), "#BFE6F5") { Order = -1 } }, .. _nodes];
        // Two spaces put each piece under the area. A piece that brings two of its own, such as "
        // wolf 9 2", ends up four deep and so under the wave before it.
        string[] lines = ["stage look=Meadow skipDeploy height=16", $"area {_width}", .. _pieces.Select(static piece => "  " + piece), .. NeverWon];
        var stage = StageFile.Read(lines);
        // Stops at a misspelt piece and names the first fault, instead of showing half a stage.
        if (stage.Faults.Count > 0) throw new InvalidOperationException($"This sketch can't be built: {stage.Faults[0].Text}");
        return [.. StageBuilder.Build(stage), new("Hands") { new Hands(_presses) }, .. _nodes];
    }

    /// <summary>Anything of a stage, written as in its file: "plank 10 5 4".</summary>
    protected void Piece(string line) => _pieces.Add(line);

    /// <summary>
    /// The top lies at Floor and the depth is Floor too, so it reaches down to 0. From 32 to 44
    /// gives "ground 32 2 12 2" and an area at least 44 wide.
    /// </summary>
    protected void Ground(float from, float to)
    {
        _width = Math.Max(_width, to);
        Piece($"ground {from} {Floor} {to - from} {Floor}");
    }

    protected void Hero(PlayerType type, float x, float y = Floor)
    {
        // The line holds only the place; which hero comes is read from the saved value.
        GamePrefs.PlayerType = type;
        Piece($"hero {x} {y}");
    }

    protected void Add(Node node) => _nodes.Add(node);

    /// <param name="at">Counted from when he listens.</param>
    protected void Press(ControlButtonType button, float at, float seconds = 0.1f)
    {
        // Attack and all other buttons not named here become J.
        var key = button switch
        {
            ControlButtonType.Left => KeyCode.Left,
            ControlButtonType.Right => KeyCode.Right,
            ControlButtonType.Jump => KeyCode.Space,
            ControlButtonType.Skill => KeyCode.Return,
            _ => KeyCode.J,
        };
        _presses.AddRange([(at, key, true), (at + seconds, key, false)]);
    }

    private sealed class Hands(List<(float At, KeyCode Key, bool Down)> presses) : Component
    {
        /// <summary>
        /// Below 0, so that a press at 0 still falls into the first step.
        /// </summary>
        private float _before = -1, _time; // s

        protected override void Frame()
        {
            // Time stands still while the buttons are hidden, so presses wait for the hero to be
            // ready.
            if (MainGameUI.Instance is not { ShowingControlButtons: true }) return;
            foreach (var (at, key, down) in presses)
            {
                // Takes what lies after the last step and up to this one, so each event comes
                // once: with 0.38 and 0.42, a press at 0.4 is played now and not again. In a long
                // frame the list's order keeps down before up.
                if (at <= _before || at > _time) continue;
                if (down) Input.Press(key);
                else Input.Release(key);
            }
            _before = _time;
            _time += Clock.Delta;
        }
    }
}
