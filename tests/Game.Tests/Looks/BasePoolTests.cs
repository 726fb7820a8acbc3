/*
 * Checks which nodes a pool hands out again. Nodes come from a template, go back through
 * ReturnObject and are taken out by GetObject.
 */
namespace WildFive.Tests;

public sealed class BasePoolTests : IDisposable
{
    private readonly World _world = new();
    private readonly BasePool _pool = new(new Template(static () => new Node("Coin")));

    public void Dispose() => _world.Dispose();

    [Fact]
    public void What_is_returned_is_used_again_unless_it_was_destroyed()
    {
        Node one = _pool.GetObject(), other = _pool.GetObject(), third = _pool.GetObject();
        _pool.ReturnObject(one);
        _pool.ReturnObject(other);
        _pool.ReturnObject(third);
        // The node returned first comes out first; the destroyed one is passed over.
        Assert.Same(one, _pool.GetObject());
        other.DestroyNow();
        Assert.Same(third, _pool.GetObject());
    }

    [Fact]
    public void A_coin_on_a_platform_that_was_switched_off_is_seen_when_it_drops_again()
    {
        var (platform, coin) = (new Node("Platform"), _pool.GetObject());
        platform.Attach(null);
        coin.Attach(platform);
        platform.Active = false;
        // The coin was never returned; being inactive through its platform is enough for reuse. It
        // must leave that platform to be active in the tree.
        Assert.Same(coin, _pool.GetObject());
        Assert.True(coin.ActiveInTree);
    }
}
