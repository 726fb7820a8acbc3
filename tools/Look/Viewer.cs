using System.Diagnostics;
using System.Reflection.Metadata;
using WildFive.Desktop;
using WildFive.Look;

[assembly: MetadataUpdateHandler(typeof(Viewer))]

namespace WildFive.Look;

/// <summary>The developer's hands on the window: time stands still or goes step by step, and what is not seen shows.</summary>
internal sealed class Viewer(Window window, string[] words)
{
    private static Viewer? _current;

    private bool _isHeld, _stepWanted;

    /// <summary>Called by <c>dotnet watch</c> when code was edited.</summary>
    internal static void UpdateApplication(Type[]? changed) => Outside.Post(static () => _current?.Restart());

    public void Run()
    {
        _current = this;
        window.KeyPressed += Hear;
        window.Run(Pass);
    }

    private void Pass(float seconds)
    {
        if (!_isHeld) window.World.Frame(seconds);
        else if (_stepWanted) window.World.Frame(Clock.StepLength);
        else window.Show();
        _stepWanted = false;
    }

    private void Hear(KeyCode key)
    {
        if (key == KeyCode.P) _isHeld = !_isHeld;
        if (key == KeyCode.Period) (_isHeld, _stepWanted) = (true, true);
        if (key == KeyCode.F1) InsideView.Shown = !InsideView.Shown;
        if (key == KeyCode.F2) Inspector.Shown = !Inspector.Shown;
        if (key == KeyCode.F5) MakeContent();
    }

    // What is wrong with a file is said in the terminal; the old content stays.
    private void MakeContent()
    {
        var project = Path.Combine(AppContext.BaseDirectory, "../../..");
        using var build = Process.Start(new ProcessStartInfo("dotnet", ["msbuild", project, "-t:RefreshContent", "-v:quiet", "-nologo"]))!;
        build.WaitForExit();
        if (build.ExitCode != 0) return;
        window.LoadContent();
        Restart();
    }

    private void Restart()
    {
        Assets.Refresh();
        Subjects.Show(words);
    }
}
