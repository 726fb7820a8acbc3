/*
 * Takes the panels through the passes of a frame and keeps what they leave behind. Run gathers
 * input into Waiting, then calls the same delegate once for the layout, twice for each event and
 * once for the picture. A layout pass builds a tree of cells under Top; the other passes walk it
 * in the same order, so a control finds its place by its turn alone. The picture pass only records
 * what to paint, and Draw shows that record without calling the panels again.
 */
using System.Numerics;

namespace WildFive.Engine;

public static partial class Panel
{
    private const float DoubleClick = 0.4f; // s

    private static readonly List<PanelEvent> Waiting = [];
    private static readonly List<PanelCell> Cells = [];
    private static readonly List<Painted> Picture = [];
    private static readonly PanelCell Top = new();
    private static readonly Lettering Ruler = new();
    private static PanelCell? _group;
    /// <summary>
    /// _cells and _painted count how much of the pools Cells and Picture is in use; the pools only
    /// grow. _held is the number of the pressed control and outlives the frame; 0 is none, as
    /// NewControl starts at 1.
    /// </summary>
    private static int _cells, _painted, _controls, _held, _clicks;
    private static double _lastClick;

    /// <summary>What no key or pointer of the engine tells: other mouse buttons, commands, things dragged in from outside.</summary>
    public static void Send(PanelEvent happened) => Waiting.Add(happened);

    internal static void Run(Action? showAll)
    {
        _painted = 0;
        if (showAll == null)
        {
            // Dropped, so that nothing sent while no panel shows reaches one that opens later.
            Waiting.Clear();
            return;
        }
        ReadInput();
        // Events are tested against places, so the tree has to be laid out before the first of
        // them.
        Pass(new(PanelEventKind.Layout), showAll);
        foreach (var happened in Waiting)
        {
            Pass(happened, showAll);
            Pass(new(PanelEventKind.Layout), showAll); // the answer may have changed what there is
        }
        Waiting.Clear();
        Pass(new(PanelEventKind.Picture) { Pointer = PointerPosition }, showAll);
    }

    internal static void Draw(DrawList list)
    {
        if (_painted == 0 || Camera.Main is not { } camera) return;
        var corner = camera.ToWorld(Vector2.Zero);
        var pixel = camera.ToWorld(Vector2.One).X - corner.X;
        // Painted.Set has already turned y upwards, so this only scales by the width of a pixel in
        // the world and moves to the window's upper left corner.
        var place = Matrix3x2.CreateScale(pixel) * Matrix3x2.CreateTranslation(corner);
        list.Wear(null);
        for (var i = 0; i < _painted; i++) Picture[i].Draw(list, place);
    }

    internal static void Reset()
    {
        Waiting.Clear();
        _painted = _held = _clicks = 0;
        _lastClick = 0;
    }

    /// <summary>
    /// Without a pointer it is (-1, -1), outside any area that starts within the window.
    /// </summary>
    private static Vector2 PointerPosition => Input.Pointers.Count > 0 ? Input.Pointers[0].Position : new(-1);

    private static void Pass(PanelEvent happened, Action showAll)
    {
        Event = happened;
        Enabled = true;
        _controls = 0;
        _group = Top;
        if (happened.Kind == PanelEventKind.Layout)
        {
            _cells = 0;
            Top.Begin(isRow: false);
        }
        Top.Rewind();
        showAll();
    }

    private static void ReadInput()
    {
        var plain = new PanelEvent(PanelEventKind.KeyDown)
        {
            Shift = Input.IsHeld(KeyCode.LeftShift) || Input.IsHeld(KeyCode.RightShift),
            Control = Input.IsHeld(KeyCode.LeftControl) || Input.IsHeld(KeyCode.RightControl),
            Alt = Input.IsHeld(KeyCode.LeftAlt) || Input.IsHeld(KeyCode.RightAlt),
            Pointer = PointerPosition,
        };
        foreach (var key in Enum.GetValues<KeyCode>())
        {
            if (Input.WentDown(key)) Send(plain.As(PanelEventKind.KeyDown) with { Key = key });
            if (Input.WentUp(key)) Send(plain.As(PanelEventKind.KeyUp) with { Key = key });
        }
        if (Input.Pointers.Count == 0) return;
        var pointer = Input.Pointers[0];
        if (pointer.WentDown)
        {
            // Each press within 0.4 s of the one before counts on: presses at 5, 5.3 and 5.6 s
            // give 1, 2 and 3, one at 6.1 s gives 1 again.
            _clicks = Clock.RealNow - _lastClick < DoubleClick ? _clicks + 1 : 1;
            _lastClick = Clock.RealNow;
            Send(plain.As(PanelEventKind.PointerDown) with { Clicks = _clicks });
        }
        else if (pointer.IsDown && pointer.Delta != Vector2.Zero) Send(plain.As(PanelEventKind.PointerDrag));
        if (pointer.WentUp) Send(plain.As(PanelEventKind.PointerUp) with { Clicks = _clicks });
    }

    private static PanelCell? Group(bool isRow, Action controls)
    {
        var outer = _group!;
        var cell = Next(outer);
        if (cell == null) return null;
        if (Event.Kind == PanelEventKind.Layout) cell.Begin(isRow);
        cell.Rewind();
        _group = cell;
        controls();
        _group = outer;
        // Only now are the sizes of its parts known; inner groups have been measured already, so
        // sizes add up from the inside out.
        if (Event.Kind == PanelEventKind.Layout) cell.Measure();
        return cell;
    }

    private static PanelCell? Next(PanelCell group)
    {
        if (Event.Kind != PanelEventKind.Layout) return group.Next();
        if (_cells == Cells.Count) Cells.Add(new());
        group.Add(Cells[_cells]);
        return Cells[_cells++];
    }

    private static Area Take(Vector2 size, bool stretchesX, bool stretchesY)
    {
        var cell = Next(_group!);
        if (Event.Kind == PanelEventKind.Layout) cell!.Set(size, stretchesX, stretchesY);
        // In the layout pass this is still an old place: Panel.In hands out new ones after its
        // controls have run.
        return cell?.Place ?? default;
    }

    /// <summary>
    /// A text of 80 × 20 with padding (10, 5) and margin (2, 2) asks for a cell of 104 × 34; unless
    /// stretched, the area inside the margin is 100 × 30. Only the layout pass measures, as the
    /// others read the finished place.
    /// </summary>
    private static Area Take(string text, PanelStyle style)
    {
        var size = Vector2.Zero;
        if (Event.Kind == PanelEventKind.Layout)
        {
            (Ruler.Text, Ruler.Size) = (text, style.TextSize);
            size = Ruler.Extent + 2 * style.Padding;
            size = new(style.Width > 0 ? style.Width : Math.Max(size.X, style.MinWidth), style.Height > 0 ? style.Height : size.Y);
        }
        var (x, y, width, height) = Take(size + 2 * style.Margin, style.Wide, false);
        return new(x + style.Margin.X, y + style.Margin.Y, width - 2 * style.Margin.X, height - 2 * style.Margin.Y);
    }

    private static void Paint(Area area, string text, PanelStyle style)
    {
        if (Event.Kind != PanelEventKind.Picture) return;
        if (_painted == Picture.Count) Picture.Add(new());
        Picture[_painted++].Set(area, text, style);
    }

    /// <summary>A control as it was in the last pass for the picture.</summary>
    private sealed class Painted
    {
        private readonly Lettering _letters = new();
        private Bounds _area, _text;
        private Colour _back, _ink;

        public void Set(Area area, string text, PanelStyle style)
        {
            // Area (10, 20, 100, 30) becomes left 10, bottom -50, right 110, top -20.
            _area = new(area.X, -area.Y - area.Height, area.X + area.Width, -area.Y);
            _text = new(_area.Left + style.Padding.X, _area.Bottom + style.Padding.Y, _area.Right - style.Padding.X, _area.Top - style.Padding.Y);
            (_back, _ink) = (style.Back, style.Ink);
            (_letters.Text, _letters.Size, _letters.Align) = (text, style.TextSize, style.Align.Min);
        }

        public void Draw(DrawList list, in Matrix3x2 place)
        {
            if (_back.A > 0) list.Plain(place, _area, _back);
            _letters.Draw(list, place, _text, _ink);
        }
    }
}
