using WildFive.Desktop;

namespace WildFive.Benchmarks;

/// <summary>What a stage keeps on the graphics card, and how often a fight in it waits for the disk.</summary>
internal static class StagePages
{
    private const int MostMegabytes = 200; // for a window of up to 1080 lines

    public static void Run()
    {
        using var window = new Window();
        var textures = window.Textures;
        window.Play(world =>
        {
            int? opening = null;
            world.PictureWanted += _ => opening ??= textures.Reads; // the script's first one: the hero stands in the stage
            Scripts.Fight(world);
            Report.Line("Picture pages that a stage keeps", textures.Bytes / 1e6, "MB", MostMegabytes);
            Report.Line("Pages read during a fight", textures.Reads - opening!.Value, "pages", 0);
        });
    }
}
