using Raylib_cs;
using WildFive.Engine;

namespace WildFive.Desktop;

/// <summary>The game's window: frames at sixty a second, the picture in 16:9 with bars where the window is not.</summary>
internal sealed class Window : IDisposable
{
    private readonly World _world = new(Environment.TickCount);
    private readonly DrawList _list = new();
    private readonly Controls _controls = new();
    private readonly Pace _pace = new();
    private readonly Renderer _renderer;

    public Window(int width = 1280, int height = 720)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow | ConfigFlags.VSyncHint);
        Raylib.InitWindow(width, height, "Wild Five");
        Raylib.SetExitKey(KeyboardKey.Null);
        MeasureMonitor();
        Atlas.Load(Folder.Content.PathOf("Art/index.txt"));
        _renderer = new Renderer(Folder.Content.PathOf("Art"));
        SoundIndex.Load(Folder.Content.PathOf("Sounds/index.txt"));
        _world.Framed += Show;
        AllScenes.Define();
        Scenes.Load(AllScenes.First);
    }

    /// <summary>Until the player closes the window.</summary>
    public void Run()
    {
        Log.FaultsAreFatal = false;
        Device.Machine = new Machine();
        Folder.Data = Machine.PlayersFolder;
        using var sound = RaylibSound.Open(Folder.Content.PathOf("Sounds"));
        SoundSource.Player = sound;
        while (!Raylib.WindowShouldClose() && !Device.HasQuit)
        {
            _controls.Read();
            _world.Pause(Raylib.IsWindowMinimized() || Raylib.IsWindowHidden());
            _world.Frame(_pace.Next());
            sound?.Update();
        }
        _world.Quit();
        SoundSource.Player = null;
    }

    /// <summary>Lets a script play instead of a player.</summary>
    public void Play(Action<World> script)
    {
        _world.PictureWanted += SavePicture;
        script(_world);
        _world.Quit();
    }

    public void Dispose()
    {
        _world.Dispose();
        _renderer.Dispose();
        Raylib.CloseWindow();
    }

    private static void MeasureMonitor()
    {
        const float millimetres = 25.4f; // in an inch
        var monitor = Raylib.GetCurrentMonitor();
        var width = Raylib.GetMonitorPhysicalWidth(monitor);
        Screen.DotsPerInch = width > 0 ? Raylib.GetMonitorWidth(monitor) * millimetres / width : 0;
    }

    private void Show()
    {
        _world.Draw(_list);
        _renderer.Draw(_list);
        Raylib.SwapScreenBuffer();
        Raylib.PollInputEvents();
    }

    // The picture of the present moment, before the buffers are swapped.
    private void SavePicture(string file)
    {
        _world.Draw(_list);
        _renderer.Draw(_list);
        var picture = Raylib.LoadImageFromScreen();
        Raylib.ExportImage(picture, file);
        Raylib.UnloadImage(picture);
    }
}
