/*
 * Creates the chosen hero from his template at this node's position.
 */
namespace WildFive;

/// <summary>Where the hero begins.</summary>
public sealed class PlayerSpawner : Component
{
    public Player Spawn(PlayerType playerType) => TemplateFactory.GetPlayer(playerType).Create(Node.Position).Get<Player>()!;
}
