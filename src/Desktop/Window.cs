using System.Diagnostics;
using Raylib_cs;
using WildFive.Engine;

namespace WildFive.Desktop;

/// <summary>The game's window: frames at sixty a second, the picture in 16:9 with bars where the window is not.</summary>
internal sealed class Window : IDisposable
{
    private const double FrameTime = 1.0 / 60; // s

    private readonly World _world = new(Environment.TickCount);
    private readonly DrawList _list = new();
    private readonly Controls _controls = new();
    private readonly Renderer _renderer;

    public Window(int width = 1280, int height = 720)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow | ConfigFlags.VSyncHint);
        Raylib.InitWindow(width, height, "Wild Five");
        Raylib.SetExitKey(KeyboardKey.Null);
        var content = Path.Combine(AppContext.BaseDirectory, "content");
        Atlas.Load(Path.Combine(content, "Art", "index.txt"));
        _renderer = new Renderer(Path.Combine(content, "Art"));
        Meadow.Begin();
    }

    public void Run()
    {
        var clock = Stopwatch.StartNew();
        var last = 0.0;
        while (!Raylib.WindowShouldClose())
        {
            var now = clock.Elapsed.TotalSeconds;
            Frame((float)(now - last));
            last = now;
            // A virtual display has no vertical sync that would hold the loop back.
            var rest = FrameTime - (clock.Elapsed.TotalSeconds - now);
            if (rest > 0.001) Raylib.WaitTime(rest);
        }
        _world.Quit();
    }

    public void Dispose()
    {
        _world.Dispose();
        _renderer.Dispose();
        Raylib.CloseWindow();
    }

    private void Frame(float seconds)
    {
        _controls.Read();
        _world.Pause(Raylib.IsWindowMinimized() || Raylib.IsWindowHidden());
        _world.Frame(seconds);
        _world.Draw(_list);
        _renderer.Draw(_list);
        Raylib.SwapScreenBuffer();
        Raylib.PollInputEvents();
    }
}
