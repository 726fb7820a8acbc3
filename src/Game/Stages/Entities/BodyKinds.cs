/*
 * Sorts contact boxes by the components found with them, asked afresh at each call.
 */
namespace WildFive;

/// <summary>What kind of thing a contact box belongs to.</summary>
public static class BodyKinds
{
    public static bool IsBlinkable(this ContactBox col) => col.HasComponent<BlinkScript>() || col.HasComponent<BreakPlatform>();
    public static bool IsElasticable(this ContactBox col) => col.HasComponent<ElasticPlatform>();
    public static bool IsSnapCamera(this ContactBox col) => !col.IsElasticable();
    /// <summary>
    /// What is left over: a box that fits none of the three other kinds.
    /// </summary>
    public static bool IsStatic(this ContactBox col) => !col.IsMoveable() && !col.IsBlinkable() && !col.IsElasticable();
    public static bool IsStandable(this ContactBox col) => !col.HasComponent<ObstacleBehaviour>();

    public static bool IsPlayer(this ObjectBehaviour? obj) => obj.Exists() && obj.Type.IsPlayer();
    /// <summary>
    /// The pattern fails on null as well, so a box without a Player gives false.
    /// </summary>
    public static bool IsPlayerAndCanTrigger(this ContactBox col) => col.Node.Get<Player>() is { Died: false };
}
