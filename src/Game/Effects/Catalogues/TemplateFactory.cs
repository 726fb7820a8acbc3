/*
 * Turns enum values and zone numbers into the templates to create, so that callers need not know
 * the names in Templates. Most lookups are switches or array reads without side effects;
 * WarningBoss alone also creates something. Those with a nullable result need a check by the
 * caller.
 */
namespace WildFive;

/// <summary>Templates by what they stand for; what has none gives none.</summary>
public static class TemplateFactory
{
    public static Template? GetHighlightText(HighlightText text) => text switch
    {
        HighlightText.Fight => Templates.FightText,
        HighlightText.SecretArea => Templates.SecretAreaText,
        HighlightText.StageClear => Templates.StageClearText,
        HighlightText.FinalWave => Templates.FinalWaveText,
        _ => null,
    };

    public static Template? GetObstacle(ObstacleType type) => type switch
    {
        ObstacleType.Spike => Templates.Spikes1,
        ObstacleType.Spike2 => Templates.Spikes2,
        ObstacleType.Spike3 => Templates.Spikes3,
        ObstacleType.Gear => Templates.Gear,
        ObstacleType.Blade => Templates.Blade,
        ObstacleType.Water => Templates.Water1,
        ObstacleType.Water2 => Templates.Water2,
        ObstacleType.Water3 => Templates.Water3,
        ObstacleType.Laser => Templates.Laser1,
        ObstacleType.Laser2 => Templates.Laser2,
        ObstacleType.Laser3 => Templates.Laser3,
        _ => null,
    };

    /// <summary>
    /// Zones count from 1, so zone 1 reads index 0.
    /// </summary>
    public static Template GetZoneTemplate(int zone) => Templates.Zones.Get(zone - 1)!;

    /// <summary>
    /// Alex is the default, so an unknown type still gives a playable character and not null.
    /// PreviewCharacters instead indexes its array by the enum's number and throws outside it.
    /// </summary>
    public static Template GetPlayer(PlayerType type) => type switch
    {
        PlayerType.Clex => Templates.Clex,
        PlayerType.Dlex => Templates.Dlex,
        PlayerType.Elex => Templates.Elex,
        PlayerType.Flex => Templates.Flex,
        _ => Templates.Alex,
    };

    /// <summary>For screens.</summary>
    public static Template PreviewCharacters(PlayerType type) => Templates.PreviewCharacters[(int)type];

    /// <summary>
    /// Read from the data row of the type, so a new enemy needs its template there and no case
    /// here.
    /// </summary>
    public static Template? GetEnemy(EnemyType type) => type.Row().Template;

    /// <summary>On a screen, at that place of the world from left to right.</summary>
    public static Widget WarningBoss(Node parent, float deltaX)
    {
        var sign = Templates.WarningBoss.CreateUI(parent);
        // CreateUI takes only the parent, so the place is set afterwards.
        sign.SetPositionX(deltaX);
        return sign;
    }
}
