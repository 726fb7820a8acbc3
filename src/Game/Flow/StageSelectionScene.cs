/*
 * Builds the map screen for GamePrefs.CurrentZone: two background pictures, a row with a button
 * for each stage, and the music.
 */
using System.Numerics;

namespace WildFive;

/// <summary>The map: one zone after another, its stages along the road.</summary>
public static class StageSelectionScene
{
    public static Node[] Build()
    {
        var screen = new Widget("Screen") { new Canvas(), new IgnoreRaycast(), Kit.Picture("Sky", Art.MapSky, 0, 0, 1920, 1080), Kit.Picture("Far", Art.MapMeadow1, 0, 0, 1920, 1080) };
        var row = new Widget("StageButtonGroup", 195, 692, 1580, 150) { new Row(54) };
        for (var stage = 1; stage <= Configs.MaxStage; stage++) row.Add(StageButton(GamePrefs.CurrentZone, stage));
        screen.Add(row);
        return [new("Camera") { new Camera(), screen }, new("Music") { new SceneMusic(Songs.Map) }];
    }

    private static Widget StageButton(int zone, int stage)
    {
        // Asked while the map is built, so a stage unlocked later needs a new Build to show it. A
        // locked one keeps its place in the row but can't be pressed.
        var isOpen = StageDataManager.GetStageData(zone, stage).IsUnlocked;
        return Kit.Button($"Stage{zone}_{stage}", isOpen ? Art.Stage : Art.StageLocked, 0, 0, 150, 150, new(() => StageMenu.PlayStage(zone, stage)) { Interactable = isOpen }, Kit.Words(Kit.Light($"{stage}", 66)));
    }
}
