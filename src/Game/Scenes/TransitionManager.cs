using System.Numerics;

namespace WildFive;

/// <summary>Closes the screen like a sewn-up hole, changes the scene behind it, and opens again. In real time; meanwhile nobody hears the pointer.</summary>
public sealed class TransitionManager : Singleton<TransitionManager>
{
    public const float Delay = 0.1f, Duration = 0.5f; // s

    private MeshView _meshRenderer = null!; // made with it
    private Camera _camera = null!;

    /// <summary>Until the new scene is seen whole.</summary>
    public static bool IsRunning { get; private set; }

    /// <summary>Called once, when the next change is over.</summary>
    public static Action? OnFinished { get; set; }

    public static void LoadScene(string name) => Instance.Begin(name);
    public static void ReloadScene() => LoadScene(Scenes.Current);
    public static void LoadStageSelection() => LoadScene(Constants.StageSelection);
    public static void LoadStory() => LoadScene(Constants.Story);

    protected override void OnAwake()
    {
        var (height, width) = (Camera.UsualHalfHeight, Camera.UsualHalfHeight * Camera.Aspect);
        _meshRenderer = new() { Material = new(Look.Wipe) { Colour = Colour.Black }, SortLayer = SortLayers.Overlay };
        _meshRenderer.Show([new(-width, -height), new(-width, height), new(width, -height), new(width, height)],
            [new(0, 0), new(0, 1), new(1, 0), new(1, 1)], [0, 1, 2, 3, 2, 1]);
        _camera = new() { IsOverlay = true };
        Node.Add(_meshRenderer);
        Node.Add(_camera);
        Show(false);
    }

    // A second change waits for nothing: the first one goes on, and the screens that could ask for it are locked.
    private void Begin(string name)
    {
        if (IsRunning) return;
        IsRunning = true;
        Run(Change(name));
    }

    private IEnumerable<Wait> Change(string name)
    {
        for (var left = Delay; left > 0; left -= Clock.RealDelta) yield return Wait.Frame;
        Show(true);
        foreach (var wait in Progress(0, 1)) yield return wait;
        yield return Wait.Frame; // the picture stands still while the next scene is made: it shall be closed then
        if (Scenes.Load(name) is { } load)
            while (!load.Done) yield return Wait.Frame;
        else Log.Warning($"There is no scene '{name}'.");
        foreach (var wait in Progress(1, 0)) yield return wait;
        Show(false);
        IsRunning = false;
        var finished = OnFinished;
        OnFinished = null;
        finished?.Invoke();
    }

    private IEnumerable<Wait> Progress(float from, float to)
    {
        for (var elapsed = 0f; ; elapsed += Clock.RealDelta)
        {
            var share = Math.Min(1, elapsed / Duration);
            _meshRenderer.Material!.Set(Material.Progress, float.Lerp(from, to, share));
            if (share >= 1) yield break;
            yield return Wait.Frame;
        }
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        IsRunning = false;
    }

    private void Show(bool show) => _meshRenderer.Enabled = _camera.Enabled = show;
}
