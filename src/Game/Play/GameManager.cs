namespace WildFive;

/// <summary>What holds for one run of a stage.</summary>
public static partial class GameManager
{
    public static bool EnableBoosterDamage { get; set; }
    public static bool EnableBoosterShield { get; set; }
    public static bool EnableBoosterMana { get; set; }
    public static bool BoosterEquipped => EnableBoosterDamage || EnableBoosterShield || EnableBoosterMana;

    /// <summary>On which popups open and coins fly: the one that a screen names, else the scene's first.</summary>
    public static Canvas? MainCanvas
    {
        get => field.Exists() ? field : field = Scenes.Find<Canvas>();
        set;
    }

    public static void ResetBoosters() => EnableBoosterDamage = EnableBoosterShield = EnableBoosterMana = false;
}
