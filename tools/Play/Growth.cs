namespace WildFive.Play;

/// <summary>How far Alex has grown, and what he has bought, when a player first comes to a stage.</summary>
public static class Growth
{
    public static void Grow(int zone, int stage, bool skilled)
    {
        var late = stage > 4 ? 1 : 0;
        GamePrefs.PlayerLevel = zone switch { 1 => 1 + late, 2 => 5 + late, 3 => 7, 4 => 8 + late, _ => 9 + late };
        if (!skilled) return;
        GamePrefs.GroundAttackLevel = zone;
        GamePrefs.AirAttackLevel = Math.Min(zone, Configs.AirAttackMaxLevel);
        GamePrefs.SpecialSkillLevel = zone - 1;
        GamePrefs.DoubleJumpLevel = zone > 1 ? 1 : 0;
    }
}
