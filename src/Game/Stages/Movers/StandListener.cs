namespace WildFive;

/// <summary>Hears when the hero comes to stand somewhere: he lands there, walks on to it, or gets up on it.</summary>
internal sealed class StandListener
{
    private MessengerListener? _onLanding, _onForward, _onStandUp;

    public void Add(Callback<Player> heard)
    {
        MessengerListener.Add(ref _onLanding, EventID.PlayerLanding, heard);
        MessengerListener.Add(ref _onForward, EventID.PlayerForwardPlatform, heard);
        MessengerListener.Add(ref _onStandUp, EventID.PlayerStandUp, heard);
    }

    public void Remove()
    {
        MessengerListener.Remove(ref _onLanding);
        MessengerListener.Remove(ref _onForward);
        MessengerListener.Remove(ref _onStandUp);
    }
}
