/*
 * Holds the booster switches as static state, so they outlive the stage objects and keep their
 * values until they are set again or ResetBoosters clears them all.
 */
namespace WildFive;

/// <summary>What holds for one run of a stage.</summary>
public static partial class GameManager
{
    public static bool EnableBoosterDamage { get; set; }
    public static bool EnableBoosterShield { get; set; }
    public static bool EnableBoosterMana { get; set; }
    public static bool BoosterEquipped => EnableBoosterDamage || EnableBoosterShield || EnableBoosterMana;

    public static void ResetBoosters() => EnableBoosterDamage = EnableBoosterShield = EnableBoosterMana = false;
}
