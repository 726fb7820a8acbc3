/*
 * Checks which addresses Device.Open passes on and how Device.Now moves in a test. Browser stands
 * in for the machine and notes the pages it is asked to open.
 */
namespace WildFive.Engine.Tests;

public class DeviceTests
{
    private sealed class Browser : IMachine
    {
        public readonly List<string> Opened = [];

        public DateTime Now => default;
        public bool IsOnline => false;

        public bool Open(Uri page)
        {
            Opened.Add(page.AbsoluteUri);
            return true;
        }
    }

    [Fact]
    public void Only_pages_of_the_web_are_opened()
    {
        using var world = new World();
        var (browser, lines) = (new Browser(), new List<string>());
        (Device.Machine, Log.Writer) = (browser, lines.Add);
        var addresses = new[] { "https://example.org/a?b=c d;e", "http://example.org/", "file:///etc/passwd", "xterm", "", null };
        Assert.Equal([true, true, false, false, false, false], addresses.Select(Device.Open));
        // Pages arrive in escaped form, the space as %20, while the four refused addresses leave
        // one log line apiece.
        Assert.Equal(["https://example.org/a?b=c%20d;e", "http://example.org/"], browser.Opened);
        Assert.Equal(4, lines.Count);
    }

    [Fact]
    public void In_a_test_the_date_runs_with_the_world()
    {
        using var world = new World();
        world.Run(5);
        Device.Now = new(2026, 3, 1, 8, 0, 0);
        Clock.Scale = 0;
        // 600 frames of 0.1 make 60 seconds, so the date gains one minute even though the clock's
        // scale is zero.
        for (var second = 0; second < 600; second++) world.Frame(0.1f);
        Assert.Equal(new(2026, 3, 1, 8, 1, 0), Device.Now);
    }
}
