/*
 * Measures what one frame costs while many soldiers chase a hero who keeps changing platforms. Run
 * builds the stage from Lines, plays 3600 frames to warm up, then has the same Frame measured and
 * reports its time and memory.
 */
using WildFive.Engine;

namespace WildFive.Benchmarks;

/// <summary>A whole street of soldiers after one hero, who stands somewhere else every two seconds.</summary>
internal static class ChasingSoldiers
{
    /// <summary>
    /// With 60 platforms on 4 storeys, 15 stand in a row, and the street is 15 * 5 = 75 tiles long.
    /// </summary>
    private const int Soldiers = 40, Platforms = 60, Storeys = 4, InARow = Platforms / Storeys;
    private const int PlatformWidth = 4, Gap = 1, StoreyHeight = 2, Length = InARow * (PlatformWidth + Gap); // tiles
    private const double TimeInPlace = 2; // s

    public static void Run()
    {
        using var world = SteadyStage.Begin(StageFile.Read(Lines()));
        var (hero, before) = (MainGame.MainPlayer!, Clock.Now);
        void Frame()
        {
            // Refilled each frame, so that the soldiers' hits do not add up and end the chase.
            hero.HPCmp.Count = hero.TotalHp;
            // As 7 and 60 share no factor, each platform has its turn before one comes again.
            var place = (int)((Clock.Now - before) / TimeInPlace) * 7 % Platforms; // far off each time
            if (hero.IsGround)
                hero.Node.SetPositionXY((place / Storeys * (PlatformWidth + Gap) + 1) * Configs.TileWidth,
                    (2 + (place % Storeys + 1) * StoreyHeight) * Configs.TileHeight + 0.1f);
            world.Frame();
        }
        for (var frame = 0; frame < 60 * 60; frame++) Frame(); // all ways are known by then
        var steps = Cost.Of(Frame);
        Report.Line($"A step of {Soldiers} soldiers after the hero on {Platforms} platforms", steps.Milliseconds, "ms", 1);
        Report.Line("The same, allocated at most", steps.Bytes, "bytes");
    }

    private static IEnumerable<string> Lines()
    {
        yield return "stage look=Meadow skipDeploy height=16";
        yield return $"area {Length}";
        yield return "  hero 8 2";
        yield return $"  ground 0 2 {Length} 2";
        // Frame finds the platforms by the same sums, so change both together: number 7 lies at
        // tile 5, height 10.
        for (var i = 0; i < Platforms; i++)
            yield return $"  plank {i / Storeys * (PlatformWidth + Gap)} {2 + (i % Storeys + 1) * StoreyHeight} {PlatformWidth}";
        yield return "  wave";
        for (var i = 0; i < Soldiers; i++) yield return $"    {(i % 2 == 0 ? "wolf" : "puss")} {2 + i * (Length - 4) / Soldiers} 2";
    }
}
