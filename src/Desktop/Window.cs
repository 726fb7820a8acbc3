using System.Numerics;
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
    private RaylibSound? _sound;

    public Window(int width = 1280, int height = 720)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        LoadContent();
        LoadingScene.Expect();
        Textures.ReadAhead();
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow | ConfigFlags.VSyncHint);
        Refusal.OpenWindow(width, height);
        Raylib.SetExitKey(KeyboardKey.Null);
        MeasureMonitor();
        _renderer = new Renderer(Textures);
        _world.Framed += Show;
        AllScenes.Define();
        Scenes.Load(AllScenes.First);
    }

    internal World World => _world;
    internal Textures Textures { get; } = new(Folder.Content.PathOf("Art"));

    /// <summary>Each key as it goes down, also while no time passes.</summary>
    internal event Action<KeyCode>? KeyPressed
    {
        add => _controls.Pressed += value;
        remove => _controls.Pressed -= value;
    }

    /// <summary>Why no message could be shown; null when one can, and the first scene tells what else is damaged.</summary>
    public static string? MissingContent() =>
        (Folder.Content.FindDamage("Art/index") ?? Folder.Content.FindDamage("Art/Letters")) is { } file
            ? string.Format(null, Configs.TextDamaged, file) : null;

    /// <summary>Until the player closes the window.</summary>
    public void Run()
    {
        using var files = Machine.HoldPlayersFolder();
        Device.RunsTwice = files == null;
        if (files != null) Folder.Data = Machine.PlayersFolder;
        ShowIcon();
        FitMonitor();
        Run(_world.Frame);
    }

    /// <summary>The same, but without the player's own files, and time passes as somebody else wants it.</summary>
    internal void Run(Action<float> pass)
    {
        Log.FaultsAreFatal = false;
        Device.Machine = new Machine();
        using var sound = _sound = RaylibSound.Open(Folder.Content.PathOf("Sounds"));
        SoundSource.Player = sound;
        using var end = new EndRequest();
        while (!Raylib.WindowShouldClose() && !Device.HasQuit && !end.Came)
        {
            _controls.Read();
            var (isHidden, took) = (Raylib.IsWindowMinimized() || Raylib.IsWindowHidden(), _pace.Next());
            _world.Pause(isHidden || _controls.IsLeft);
            if (isHidden) _controls.Listen(); // the game stands still until it is seen again
            else pass(took);
            sound?.Update(isHidden || Outside.Cover != null);
        }
        _world.Quit();
        SoundSource.Player = null;
    }

    /// <summary>Lets a script play instead of a player.</summary>
    /// <param name="pictures">A folder for those that it wants kept; without one it keeps none.</param>
    /// <param name="seen">Else only the pictures that it keeps are drawn, and it plays as fast as it can.</param>
    public void Play(Action<World> script, string? pictures = null, bool seen = true)
    {
        if (!seen) _world.Framed -= Show;
        if (pictures != null) Directory.CreateDirectory(pictures);
        if (pictures != null) _world.PictureWanted += name => SavePicture(Path.Combine(pictures, name));
        script(_world);
        _world.Quit();
    }

    public void Dispose()
    {
        _world.Dispose();
        _renderer.Dispose();
        Textures.Dispose();
        Raylib.CloseWindow();
    }

    /// <summary>Reads pictures and sounds as they are now; a scene that is shown keeps what it has.</summary>
    internal void LoadContent()
    {
        Atlas.Load(Folder.Content.PathOf("Art/index.txt"));
        SoundIndex.Load(Folder.Content.PathOf("Sounds/index.txt"));
        _sound?.ForgetCues();
    }

    /// <summary>The picture of this moment.</summary>
    internal void Show()
    {
        _world.Draw(_list);
        _renderer.Draw(_list);
        Raylib.SwapScreenBuffer();
        _controls.Listen();
    }

    private static unsafe void ShowIcon()
    {
        var picture = Picture.Of(Art.HeroAlex);
        fixed (uint* pixels = picture.Multiplied()) Raylib.SetWindowIcon(Textures.ImageOf(picture, pixels));
    }

    // It opens in the middle, and grows with a screen larger than 1920 x 1080: on one of 4K it would be a stamp.
    // With less room around it, its title bar would lie above the screen, or its lower edge behind the taskbar.
    private static void FitMonitor()
    {
        const int bars = 100; // px, above and below together
        var monitor = Raylib.GetCurrentMonitor();
        var screen = Vector2.Min(Display.Size, new(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor)));
        var window = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        if (screen.X < window.X || screen.Y < window.Y + bars) Raylib.MaximizeWindow();

        var growth = Math.Min(screen.X / 1920, screen.Y / 1080);
        if (growth <= 1) return;
        window = new Vector2(16, 9) * MathF.Floor(window.Y / 9 * growth); // exactly 16:9, or a black line would lie above the picture
        var corner = Raylib.GetMonitorPosition(monitor) + (screen - window) / 2;
        Raylib.SetWindowSize((int)window.X, (int)window.Y);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }

    private static void MeasureMonitor()
    {
        const float millimetres = 25.4f; // in an inch
        var monitor = Raylib.GetCurrentMonitor();
        var width = Raylib.GetMonitorPhysicalWidth(monitor);
        Screen.DotsPerInch = width > 0 ? Raylib.GetMonitorWidth(monitor) * millimetres / width : 0;
    }

    // Read back before the buffers are swapped.
    private void SavePicture(string file)
    {
        Raylib.PollInputEvents(); // the window may have got less room than it asked for
        _world.Draw(_list);
        _renderer.Draw(_list);
        var picture = Raylib.LoadImageFromScreen();
        Raylib.ExportImage(picture, file);
        Raylib.UnloadImage(picture);
    }
}
