/*
 * Measures a walking hero, the garbage of a fight and the frames of each special skill. Each part
 * gets a world of its own from Enter, which sets the hero's type, loads the stage and returns once
 * the control buttons show; the caller disposes of it. The stage is put together from Ground,
 * Crowd where foes are needed, and Later. Run loads the art and sound indexes once, before the
 * first world is made.
 */
using System.Diagnostics;
using WildFive.Engine;

namespace WildFive.Benchmarks;

/// <summary>The hero walks; then each of the five lets his special skill loose on a crowd.</summary>
internal static class HeroAtWork
{
    private const float HeroStep = 0.02f, SkillFrame = 4, SkillLength = 4; // ms, ms, s
    private const int Rounds = 8;
    private const int FightLength = 30, FightGarbage = 100; // s, kB/s

    private static readonly string[] Ground = ["stage look=Meadow skipDeploy height=16", "area 40", "  hero 8 2", "  ground 0 2 40 2"];
    // who does not come: the stage is never won
    private static readonly string[] Later = ["area 10", "  ground 0 2 10 2", "  wave", "    wolf 5 2 delay=999999"];
    /// <summary>
    /// Fourteen wolves from 1 to 20.5, 1.5 apart. These lines name no area, so they must follow
    /// Ground directly; after Later they would belong to the second area.
    /// </summary>
    private static readonly string[] Crowd = ["  wave", .. Enumerable.Range(0, 14).Select(static i => $"    wolf {1 + 1.5f * i} 2 idle")];

    public static void Run()
    {
        Atlas.Load(Folder.Content.PathOf("Art/index.txt"));
        SoundIndex.Load(Folder.Content.PathOf("Sounds/index.txt"));
        Walk();
        Fight();
        // Values below zero are passed over, so Skill gets only types from zero up.
        foreach (var type in Enum.GetValues<PlayerType>())
            if (type >= 0) Skill(type);
    }

    private static void Walk()
    {
        using var world = Enter(PlayerType.Alex, [.. Ground, .. Later]);
        var hero = MainGame.MainPlayer!;
        var begin = hero.Node.Position;
        world.Press(KeyCode.Right);
        var cost = Cost.Of(() =>
        {
            // The ground is 40 long and the number of calls is open, so the hero is set back past
            // 20 and never comes to its end.
            if (hero.Node.Position.X > 20) hero.Node.Position = begin;
            world.Frame(Clock.StepLength);
        });
        Report.Line("A step of a stage in which the hero walks", cost.Milliseconds, "ms", HeroStep);
        Report.Line("The same, allocated", cost.Bytes, "bytes", 0);
    }

    // Blows, hits, coins and whoever falls: enough to let nobody wait while the garbage is fetched.
    private static void Fight()
    {
        using var world = Enter(PlayerType.Alex, [.. Ground, .. Crowd, .. Later]);
        MainGame.MainPlayer!.SetImmortal(-1);
        var before = GC.GetAllocatedBytesForCurrentThread();
        // A blow takes 0.1 + 0.1 + 0.3 = half a second, so 60 of them fill the 30 seconds. Four go
        // right, then four left, which keeps him among the wolves.
        for (var blow = 0; blow < 2 * FightLength; blow++)
        {
            world.Hold(blow % 8 < 4 ? KeyCode.Right : KeyCode.Left, 0.1f);
            world.Hold(KeyCode.J, 0.1f);
            world.Run(0.3f);
        }
        // Per second of game time, not of the clock: 3,000,000 bytes in the 30 seconds are 100
        // kB/s.
        Report.Line("Allocated in a fight", (GC.GetAllocatedBytesForCurrentThread() - before) / 1000.0 / FightLength, "kB/s", FightGarbage);
    }

    // All rounds are alike, so the best time of each frame is its own; other programs can only make it longer.
    private static void Skill(PlayerType type)
    {
        var frames = new (double Milliseconds, long Bytes)[(int)(SkillLength * 60)];
        // With the greatest value to begin with, the first round's time is taken in any case.
        Array.Fill(frames, (double.MaxValue, 0));
        for (var round = 0; round < Rounds; round++)
        {
            using var world = Enter(type, [.. Ground, .. Crowd, .. Later]);
            var list = new DrawList();
            MainGame.MainPlayer!.SetImmortal(-1);
            world.Hold(KeyCode.Return, 0.05f);
            for (var i = 0; i < frames.Length; i++)
            {
                var (before, begin) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.GetTimestamp());
                world.Frame();
                world.Draw(list);
                // The time is the least of all rounds, but the bytes are written over, so those of
                // the last round stay.
                frames[i] = (Math.Min(frames[i].Milliseconds, Stopwatch.GetElapsedTime(begin).TotalMilliseconds),
                    GC.GetAllocatedBytesForCurrentThread() - before);
            }
        }
        // A frame that takes 3, 9 and 3 ms in three rounds counts as 3; only one that is slow in
        // all rounds shows here.
        Report.Line($"The longest frame of {type}'s skill", frames.Max(static frame => frame.Milliseconds), "ms", SkillFrame);
        // The middle one of 240 sorted frames, so a few that allocate do not count: a zero here
        // means that at least 121 allocated nothing.
        Report.Line("Allocated in a frame of it, as a rule", frames.Select(static frame => frame.Bytes).Order().ElementAt(frames.Length / 2), "bytes", 0);
    }

    private static World Enter(PlayerType type, string[] stage)
    {
        var world = new World();
        // Type and skill level are set before the scene is loaded, so the hero finds them there.
        Scenes.Define("Hero", () => StageBuilder.Build(StageFile.Read(stage)));
        (GamePrefs.PlayerType, GamePrefs.SpecialSkillLevel) = (type, 4);
        Manager.Instance.Init();
        world.Frame();
        Scenes.Load("Hero");
        world.RunUntil(static () => MainGameUI.Instance is { ShowingControlButtons: true }, 12);
        return world;
    }
}
