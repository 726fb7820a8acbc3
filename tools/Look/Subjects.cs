/*
 * Puts the game into a fixed starting state and loads the scene called by the first word; a sketch
 * type or an atlas rig is defined under that name beforehand, while other names rely on
 * Scenes.Load alone.
 */
namespace WildFive.Look;

/// <summary>What can be looked at by name.</summary>
internal static class Subjects
{
    public static IEnumerable<Type> Sketches =>
        typeof(Sketch).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Sketch)) && type.GetConstructor([]) != null);

    /// <summary>From the beginning, the same way each time. False when nothing has this name.</summary>
    public static bool Show(string[] words)
    {
        var name = words[0];
        if (Sketches.FirstOrDefault(type => type.Name == name) is { } sketch) Scenes.Define(name, () => ((Sketch)Activator.CreateInstance(sketch)!).Roots());
        else if (Atlas.Current.Rig(name) != null) Scenes.Define(name, () => new ClipsSketch(new(name), words.ElementAtOrDefault(1) ?? "").Roots());

        // Seeded before the scene is built, so that chance runs alike on each Show.
        Chance.Seed(1);
        Manager.Instance.Init();
        LearnEverything();
        // Reads one digit after "Stage" and the last character: "Stage2-4" would give 2 and 4.
        if (Stages.All.Contains(name)) GamePrefs.SetCurrentStage(name["Stage".Length] - '0', name[^1] - '0');
        return Scenes.Load(name) != null;
    }

    private static void LearnEverything() =>
        (GamePrefs.GroundAttackLevel, GamePrefs.AirAttackLevel, GamePrefs.RunAttackLevel, GamePrefs.HoldThrowLevel, GamePrefs.ShootingAttackLevel,
            GamePrefs.SpecialSkillLevel, GamePrefs.DoubleJumpLevel) = (1, 1, 2, 1, 1, 1, 1);
}
