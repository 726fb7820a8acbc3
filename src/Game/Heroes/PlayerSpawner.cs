namespace WildFive;

/// <summary>Where the hero begins.</summary>
public sealed class PlayerSpawner : Component
{
    public Player Spawn(PlayerType playerType) => TemplateFactory.GetPlayer(playerType).Create(Node.Position).Get<Player>()!;
}

public static class PlayerTypeHelper
{
    public static int TotalPlayer { get; } = Enum.GetValues<PlayerType>().Length;

    /// <summary>-1 for a name that no hero has.</summary>
    public static int GetPlayerTypeIndex(string name) => Enum.GetNames<PlayerType>().Contains(name) ? (int)Enum.Parse<PlayerType>(name) : -1;
}

/// <summary>A wall at the edge of a platform that stops only who comes from inside.</summary>
public sealed class PlayerBlocker : Component, ICollidable
{
    private const float HalfColliderWidth = 0.1f;

    public HDirection Direction { get; private set; } = HDirection.None;

    public CollisionSide CollisionSide => Direction switch
    {
        HDirection.Left => CollisionSide.Left,
        HDirection.Right => CollisionSide.Right,
        _ => CollisionSide.None,
    };

    /// <param name="direction">The side of the wall that blocks: the left one stands at the right edge.</param>
    public void Construct(ContactBox platform, HDirection direction)
    {
        Direction = direction;
        Node.SetPositionXY(direction.IsLeft() ? platform.Right() + HalfColliderWidth : platform.Left() - HalfColliderWidth, platform.Top());
    }
}
