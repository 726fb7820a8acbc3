using System.Diagnostics;
using Raylib_cs;

namespace WildFive.Benchmarks;

/// <summary>What a process works from its start to its first picture: the game, and an empty window.</summary>
internal static class FirstPicture
{
    public const string Argument = "--first-picture";

    private const string Game = "game", Empty = "empty";
    private const int Starts = 5;

    public static void Run() => Report.Compare("Work up to the first picture", Start(Game), "an empty window", Start(Empty), 4.5);

    /// <summary>In a process of its own: says what it has worked when the picture stands.</summary>
    public static void Show(string program)
    {
        if (program == Game)
        {
            using var window = new Desktop.Window();
            window.Play(static world =>
            {
                world.Frame();
                TellWork();
            });
            return;
        }
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.InitWindow(1280, 720, Empty);
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
        Raylib.EndDrawing();
        TellWork();
        Raylib.CloseWindow();
    }

    // Of all its threads, in milliseconds.
    private static void TellWork() => Console.WriteLine(Environment.CpuUsage.TotalTime.TotalMilliseconds);

    // The least of a few.
    private static double Start(string program)
    {
        var least = double.MaxValue;
        for (var i = 0; i < Starts; i++)
        {
            using var process = Process.Start(new ProcessStartInfo("dotnet",
            [
                typeof(FirstPicture).Assembly.Location,
                Argument,
                program,
            ]) { RedirectStandardOutput = true })!;
            if (!double.TryParse(process.StandardOutput.ReadLine(), out var work)) throw new InvalidOperationException($"No picture came from {program}.");
            least = Math.Min(least, work);
            process.WaitForExit();
        }
        return least;
    }
}
