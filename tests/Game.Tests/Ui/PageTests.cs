/*
 * Checks swiping between full-screen pages and how touches are shared between pages, buttons and
 * lists. The constructor lays four pages in a row, puts a button on the first and joins it to the
 * drag panel through PassDrag. Tests then press, drag and lift in the World and read PageLerp, the
 * position counted in pages, along with the counters for moves, arrivals and clicks that the
 * callbacks raise.
 */
using System.Numerics;

namespace WildFive.Tests;

public sealed class PageTests : IDisposable
{
    private readonly World _world = new();
    private readonly PageNavigatior _pages;
    private readonly PassDrag _pass = new();
    private int _moves, _arrivals, _clicks;

    public PageTests()
    {
        BuiltContent.Load();
        var (root, panel) = (new Widget("Pages", Anchor.Left, size: new(1920, 1080), pivot: new(0, 0.5f)) { new Row() }, new DragDetectPanel());
        // A click counts only if PassDrag is not handing a drag on at that moment; this is how the
        // tests tell a tap from a swipe that began on the button.
        var button = new Widget("Button", size: new(200, 200)) { new Image(), _pass, new Button(() => _clicks += _pass.PassingDrag ? 0 : 1) };
        for (var i = 0; i < 4; i++) root.Add(new Widget($"Page{i}", size: new(1920, 1080)));
        root.Children[0].Add(button);
        _pages = new() { PageRoot = root, DragDetectPanel = panel };
        _pages.OnMove += _ => _moves++;
        _pages.OnMoveComplete += _ => _arrivals++;
        _pass.AddListener(panel);
        new Node("Camera")
        {
            new Camera(),
            new Widget("Screen") { new Canvas(), new Widget("Surface", Anchor.Fill) { new Image(), panel, _pages, root } },
        }.Attach(null);
        _world.Run(0.1f);
    }

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData(0.3f, 120, 0)]
    [InlineData(0.6f, 240, 1)]
    [InlineData(0.2f, 6, 1)]  // a fling
    [InlineData(1.6f, 12, 1)] // never two pages at once
    [InlineData(-0.6f, 12, 0)]
    public void Pages_follow_the_finger_and_settle(float pagesToTheLeft, int frames, int expected)
    {
        var start = new Vector2(Screen.Size.X / 2, 10);
        _world.Press(start);
        _world.Drag(start - new Vector2(pagesToTheLeft * Screen.Size.X, 0), frames);
        // The pages may lag behind the finger by 0.05 at most: a drag of 0.3 must give 0.25 to
        // 0.3. To the right of the first page the way is cut at MaxDragPageRatio.
        Assert.InRange(_pages.PageLerp, Math.Max(-PageNavigatior.MaxDragPageRatio, pagesToTheLeft - 0.05f), Math.Max(0, pagesToTheLeft));
        _world.Lift();
        _world.Run(0.6f);
        // A slow drag of 0.3 falls back to page 0 and one of 0.6 goes on to page 1. A quick 0.2 in
        // 6 frames is enough for page 1, and 1.6 still ends there.
        Assert.Equal((expected, (float)expected), (_pages.CurrentPageIndex, _pages.PageLerp));
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(3440, 1440)] // bars beside the picture
    public void Pages_stay_under_the_finger_when_the_window_has_changed(int width, int height)
    {
        Screen.Resize(width, height);
        _world.Press(Camera.Main!.ToPixel(new(0, 5)));
        // The way is measured in the camera's picture and then turned into pixels, so bars at the
        // side do not count. Half of the right half is a quarter of the width, hence 0.25.
        _world.Drag(Camera.Main.ToPixel(new(-Camera.Main.Sight.Right / 2, 5)), 20);
        Assert.Equal(0.25f, _pages.PageLerp, 0.01f);
    }

    [Fact]
    public void A_way_to_a_page_is_gone_once_and_told_at_every_step()
    {
        Assert.Null(_pages.MoveToPage(0));
        Assert.Equal(0.5f, _pages.MoveToPage(2)!.Length);
        // The move to page 2 is still under way, yet asking for it again gives null and starts no
        // second one; so a single arrival is counted below.
        Assert.Null(_pages.MoveToPage(2));
        _world.Run(0.6f);
        Assert.True(_pages.IsShowingStageSelection);
        Assert.Equal(1, _arrivals);
        // A move of 0.5 seconds is told once a frame, about 30 times at 60 frames a second.
        Assert.InRange(_moves, 29, 32);
    }

    [Theory]
    [InlineData(600, 0, 0.3f, 0)]   // sideways: the pages go, the button keeps still
    [InlineData(600, 600, 0, 0)]    // down first: not for the pages, even if it turns
    public void A_drag_that_begins_on_a_button_is_for_the_pages(float way, float downFirst, float least, int clicks)
    {
        var start = _world.PixelOf("Button");
        _world.Press(start);
        if (downFirst > 0) _world.Drag(start + new Vector2(0, downFirst / 4), 5);
        // The way is given for a width of 1920 and scaled to the real window: 600 / 1920 is about
        // 0.31 of a page, within 0.1 of the expected 0.3.
        _world.Drag(start - new Vector2(way * Screen.Size.X / 1920, 0), 30);
        if (least > 0) Assert.InRange(_pages.PageLerp, least - 0.1f, least + 0.1f);
        else Assert.Equal(0, _pages.PageLerp);
        _world.Lift();
        Assert.Equal(clicks, _clicks);
    }

    [Fact]
    public void Two_fingers_do_not_take_anything_from_each_other()
    {
        const int thumb = 0, finger = 1, third = 2;
        var list = new ScrollViewMultiTouchFix();
        var clicks = 0;
        new Widget("Over")
        {
            new Canvas(order: 1), new Widget("Held", at: new(-500, 0), size: new(200, 200)) { new Image(), new Button(() => clicks++) },
            new Widget("List", at: new(300, 0), size: new(400, 400)) { list, new Image(), new Widget("Content", size: new(400, 2000)) },
        }.Attach(null);
        _world.Run(0.1f);
        list.Position = 1;
        var (button, middle) = (_world.PixelOf("Held"), _world.PixelOf("List"));

        Touch(thumb, button);
        Touch(finger, middle);
        Slide(finger, 0, -100);
        var position = list.Position;
        Assert.InRange(position, 0.5f, 0.99f);

        Touch(third, middle);
        Slide(third, 0, 80);
        // The third finger touches a list that the second already drags, so its slide must not
        // move it.
        Assert.Equal(position, list.Position);
        Assert.Equal(0, clicks);

        // The click comes only on release, after two other fingers have pressed and slid
        // elsewhere; the button has kept its own touch.
        Input.Release(thumb);
        _world.Frame();
        Assert.Equal(1, clicks);
        Slide(finger, -100, -150);
        Assert.True(list.Position < position);

        void Touch(int id, Vector2 pixel)
        {
            // The finger is moved before it is pressed, so that the press lands on the right pixel
            // and not where that finger was last.
            Input.Move(id, pixel);
            Input.Press(id);
            _world.Frame();
        }

        void Slide(int id, float from, float to)
        {
            // Steps of 0.125 add up to 1 without rounding, so the slide takes nine frames and
            // reaches its end exactly. It begins at from, which has to be where the finger already
            // is, or the list would see a jump.
            for (var way = 0f; way <= 1; way += 0.125f)
            {
                Input.Move(id, middle + new Vector2(0, float.Lerp(from, to, way)));
                _world.Frame();
            }
        }
    }
}
