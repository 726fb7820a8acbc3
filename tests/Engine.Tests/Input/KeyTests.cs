/*
 * Presses and releases a key before any frame has run, then expects the first frame to report it
 * down, the second up and the third neither.
 */
namespace WildFive.Engine.Tests;

public class KeyTests
{
    [Fact]
    public void A_tap_shorter_than_a_frame_is_not_missed()
    {
        using var world = new World();
        Engine.Input.Press(KeyCode.J);
        Engine.Input.Release(KeyCode.J);
        world.Frame();
        Assert.True(Engine.Input.WentDown(KeyCode.J));
        world.Frame();
        Assert.True(Engine.Input.WentUp(KeyCode.J));
        world.Frame();
        Assert.False(Engine.Input.WentUp(KeyCode.J) || Engine.Input.IsHeld(KeyCode.J));
    }
}
