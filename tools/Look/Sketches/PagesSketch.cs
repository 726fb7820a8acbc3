/*
 * Shows two pages side by side under a navigator: the first has a clock and four cells, the second
 * a list that scrolls. Each tick of the clock calls MarkNext, which moves the cursor one cell on.
 * Three Finger components feed Input by their own timers, so the pages and the list get their
 * drags as from real touches.
 */
using System.Numerics;

namespace WildFive.Look;

/// <summary>A clock moves the frame from cell to cell; then one finger turns the page while another one drags a list.</summary>
public sealed class PagesSketch : Sketch
{
    private const int Cells = 4;

    private readonly Widget _clock = Kit.Picture("Clock", Art.IconClock, 860, 200, 200, 200);
    /// <summary>
    /// Cells are 280 wide and start 380 apart, at 250, 630, 1010 and 1390, which leaves gaps of
    /// 100.
    /// </summary>
    private readonly Widget[] _cells = [.. Enumerable.Range(0, Cells).Select(static i => Cell(250 + 380 * i, 560, Art.IconGem))];
    /// <summary>
    /// Starts before the first cell, so that the first tick marks cell 0; after cell 3 the
    /// remainder leads back to 0.
    /// </summary>
    private int _marked = -1;

    public override void Build()
    {
        // The navigator and the tree must get this same object: one listens to the drags that the
        // other detects.
        var drag = new DragDetectPanel();
        var pages = new Widget("Pages", Anchor.TopLeft, default, Canvas.PictureSize, new(0, 1)) { new Row() };
        var clock = new UIClock(_clock);
        clock.OnTick += MarkNext;
        var first = new Widget("First", size: Canvas.PictureSize) { clock, _clock };
        foreach (var cell in _cells) first.Add(cell);
        pages.Add(first);
        pages.Add(new Widget("Second", size: Canvas.PictureSize)
        {
            new Widget("Panel", 620, 160, 680, 760) { new Image(Art.Panel, Fill.Sliced) { TakesHits = false }, List() },
        });
        Add(new Widget("Screen")
        {
            new Canvas(),
            new Widget("Navigator", Anchor.TopLeft, default, Canvas.PictureSize, new(0, 1))
            {
                new PageNavigatior { PageRoot = pages, DragDetectPanel = drag },
                drag,
                new Image { Tint = Colour.Clear },
                pages,
            },
        });
        // Finger 0 swipes to the left from 3 s to 3.8 s. Finger 1 drags along the list from 4.5 s
        // to 5.3 s, and finger 0 comes back at 4.7 s, so both are down together for about 0.6 s.
        Add(new("Fingers")
        {
            new Finger(0, begin: 3, new(0.8f, 0.2f), new(0.2f, 0.2f)),
            new Finger(1, begin: 4.5f, new(0.5f, 0.7f), new(0.5f, 0.3f)),
            new Finger(0, begin: 4.7f, new(0.1f, 0.2f), new(0.3f, 0.2f)),
        });
    }

    private void MarkNext()
    {
        _marked = (_marked + 1) % Cells;
        // The last child is the cell's picture, since Cell adds the icon at the end.
        ShopCursorObj.FocusTo(_cells[_marked], _cells[_marked].Children[^1]);
    }

    private static Widget List()
    {
        // 1200 high in a list of 690, so there is something to scroll.
        var content = new Widget("Content", 0, 0, 620, 300 * Cells);
        for (var i = 0; i < Cells; i++) content.Add(Cell(170, 10 + 300 * i, Art.IconCoin));
        return new("List", 30, 30, 620, 690) { new ScrollViewMultiTouchFix(), new Image { Tint = Colour.Clear }, content };
    }

    private static Widget Cell(float x, float y, Sprite picture) =>
        new("Cell", x, y, 280, 280) { new Image(Art.Cell, Fill.Sliced) { TakesHits = false }, Kit.Icon(picture, 150) };

    /// <summary>Drags once, between two places given in shares of the window.</summary>
    private sealed class Finger(int id, float begin, Vector2 from, Vector2 to) : Component
    {
        private const float Way = 0.8f; // s

        private float _time; // s

        protected override void Frame()
        {
            // The times before and after this frame tell in which frame the beginning or the end
            // is crossed, so press and release come once each.
            var before = _time;
            _time += Clock.Delta;
            if (_time < begin || before > begin + Way) return;
            // Moved before the press, so that the finger goes down at its starting place. The
            // share stops at 1: a late last frame still ends exactly at the goal.
            Input.Move(id, Vector2.Lerp(from, to, Math.Min(1, (_time - begin) / Way)) * Screen.Size);
            if (before < begin) Input.Press(id);
            if (_time > begin + Way) Input.Release(id);
        }
    }
}
