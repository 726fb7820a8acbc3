namespace WildFive;

/// <summary>Knows the platform that the hero stands on, for trying out ways from there.</summary>
public sealed class TestPathHelper : Component
{
    private MessengerListener? _onPlayerLanding;

    public enum ParabolaType { Parabola1, Parabola2 }

    public ParabolaType Type { get; set; }
    public Parabola2 Parabola1 { get; init; } = new(3, 2, 1);
    public Parabola2 Parabola2 { get; init; } = new(3, 3, 1);

    public ContactBox? Platform { get; private set; }
    public ContactBox? Entity { get; private set; }

    /// <summary>The jump that is tried.</summary>
    public Parabola2? Parabola => Type switch
    {
        ParabolaType.Parabola1 => Parabola1,
        ParabolaType.Parabola2 => Parabola2,
        _ => null,
    };

    /// <summary>Ways that were found with the other jump are forgotten.</summary>
    public void OnParabolaTypeChanged() => PathHelper.Clear();

    protected override void Started()
    {
        if (Scenes.Find<Player>() is { } player) (Platform, Entity) = (player.Platform, player.Collider);
        MessengerListener.Add<Player>(ref _onPlayerLanding, EventID.PlayerLanding, OnPlayerLanding);
    }

    protected override void Destroyed() => MessengerListener.Remove(ref _onPlayerLanding);

    private void OnPlayerLanding(Player player) => Platform = player.Platform;
}
