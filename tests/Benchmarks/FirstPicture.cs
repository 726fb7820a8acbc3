using System.Diagnostics;
using Raylib_cs;

namespace WildFive.Benchmarks;

/// <summary>From the start of a process to its first picture: the game, and an empty window.</summary>
internal static class FirstPicture
{
    public const string Argument = "--first-picture";

    private const string Game = "game", Empty = "empty";
    private const int Starts = 5;

    public static void Run() => Report.Compare("Start to first picture", Start(Game), "an empty window", Start(Empty), 2.5);

    /// <summary>In a process of its own: says so when the picture stands.</summary>
    public static void Show(string program)
    {
        if (program == Game)
        {
            using var window = new Desktop.Window();
            window.Play(static world =>
            {
                world.Frame();
                Console.WriteLine(Game);
            });
            return;
        }
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.InitWindow(1280, 720, Empty);
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
        Raylib.EndDrawing();
        Console.WriteLine(Empty);
        Raylib.CloseWindow();
    }

    // The best of a few, in milliseconds.
    private static double Start(string program)
    {
        var best = double.MaxValue;
        for (var i = 0; i < Starts; i++)
        {
            var begin = Stopwatch.GetTimestamp();
            using var process = Process.Start(new ProcessStartInfo("dotnet",
            [
                typeof(FirstPicture).Assembly.Location,
                Argument,
                program,
            ]) { RedirectStandardOutput = true })!;
            if (process.StandardOutput.ReadLine() != program) throw new InvalidOperationException($"No picture came from {program}.");
            best = Math.Min(best, Stopwatch.GetElapsedTime(begin).TotalMilliseconds);
            process.WaitForExit();
        }
        return best;
    }
}
