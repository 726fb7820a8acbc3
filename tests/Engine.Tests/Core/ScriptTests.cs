/*
 * Waits for a condition that stays false and checks that the wait gives up by the world's clock,
 * at 3 within 0.01.
 */
namespace WildFive.Engine.Tests;

public class ScriptTests
{
    [Fact]
    public void Waiting_for_what_never_happens_fails_after_that_much_time_of_the_world()
    {
        using var world = new World();
        Assert.Throws<TimeoutException>(() => world.RunUntil(static () => false, atMost: 3));
        Assert.Equal(3, Clock.Now, 0.01);
    }
}
