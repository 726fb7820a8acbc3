/*
 * Checks who hears a broadcast, in which order, and which payloads an event accepts. First and
 * Second write into _heard, so its contents show both the calls and their order. Messenger is
 * static, so each test opens a World of its own and disposes it afterwards.
 */
namespace WildFive.Tests;

public sealed class MessengerTests : IDisposable
{
    private readonly World _world = new();
    private readonly List<string> _heard = [];

    public void Dispose() => _world.Dispose();

    private void First() => _heard.Add("first");
    private void Second() => _heard.Add("second");

    [Fact]
    public void Whoever_is_removed_during_a_broadcast_still_hears_it()
    {
        // The first listener removes the second in the middle of the broadcast. That round still
        // reaches Second, the next one does not, so two broadcasts leave one entry. In the second
        // round the removal finds nothing and must not throw.
        Messenger.AddListener(EventID.WinGame, () => Messenger.RemoveListener(EventID.WinGame, Second));
        Messenger.AddListener(EventID.WinGame, Second);
        Messenger.Broadcast(EventID.WinGame);
        Messenger.Broadcast(EventID.WinGame);
        Assert.Equal(["second"], _heard);
    }

    [Fact]
    public void Permanent_listeners_hear_last_and_outlive_the_scene()
    {
        // The permanent listener is added first and still heard last. Clear drops only First, so
        // the entries are first and second from the first broadcast and second from the next.
        Messenger.AddListener(EventID.WinGame, Second, permanent: true);
        Messenger.AddListener(EventID.WinGame, First);
        Messenger.Broadcast(EventID.WinGame);
        Messenger.Clear();
        Messenger.Broadcast(EventID.WinGame);
        Assert.Equal(["first", "second", "second"], _heard);
    }

    [Fact]
    public void Added_twice_is_heard_twice_and_removed_once_at_a_time()
    {
        Messenger.AddListener(EventID.WinGame, First);
        Messenger.AddListener(EventID.WinGame, First);
        Messenger.RemoveListener(EventID.WinGame, First);
        Messenger.Broadcast(EventID.WinGame);
        Assert.Equal(["first"], _heard);
    }

    [Fact]
    public void Another_payload_is_refused_and_the_listeners_stay()
    {
        // The first listener settles that the event carries an int. Adding or broadcasting without
        // a payload then throws, and neither may disturb the listener that is there.
        Messenger.AddListener<int>(EventID.CoinChanged, coins => _heard.Add($"{coins}"));
        Assert.Throws<ArgumentException>(() => Messenger.AddListener(EventID.CoinChanged, First));
        Assert.Throws<ArgumentException>(() => Messenger.Broadcast(EventID.CoinChanged));
        Messenger.Broadcast(EventID.CoinChanged, 5);
        Assert.Equal(["5"], _heard);
    }

    [Fact]
    public void An_event_that_nobody_hears_any_more_takes_another_payload()
    {
        // The delegate is kept in a variable because the same one is needed for its removal. With
        // it the last int listener goes, and the event is free to be used without a payload.
        Callback<int> last = coins => _heard.Add($"{coins}");
        Messenger.AddListener(EventID.CoinChanged, last, permanent: true);
        Messenger.Broadcast(EventID.CoinChanged, 5);
        Messenger.RemoveListener(EventID.CoinChanged, last, permanent: true);
        Messenger.AddListener(EventID.CoinChanged, First, permanent: true);
        Messenger.Broadcast(EventID.CoinChanged);
        Assert.Equal(["5", "first"], _heard);
    }

    [Fact]
    public void A_handle_subscribes_once_and_can_subscribe_again_after_a_refusal()
    {
        // A refused Add must leave the handle free, so the next one succeeds. While the handle is
        // in use a further Add returns false, even for another event. Remove frees it, so a second
        // Remove returns false.
        MessengerListener? handle = null;
        Messenger.AddListener<int>(EventID.CoinChanged, _ => { });
        Assert.Throws<ArgumentException>(() => MessengerListener.Add(ref handle, EventID.CoinChanged, First));
        Assert.True(MessengerListener.Add(ref handle, EventID.WinGame, First));
        Assert.False(MessengerListener.Add(ref handle, EventID.LoseGame, First));
        Assert.True(MessengerListener.Remove(ref handle));
        Assert.False(MessengerListener.Remove(ref handle));
        Messenger.Broadcast(EventID.WinGame);
        Assert.Empty(_heard);
    }
}
