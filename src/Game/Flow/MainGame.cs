/*
 * Runs one stage from set-up to clean-up. Created clears the shared state, spawns the hero and
 * builds the stage, and shortly afterwards Play starts it. From then on Step, LateSteps and
 * AfterFrame drive the entities and the scheduler, unless the stage is paused. Much of the state
 * is static and shared with other classes, so Destroyed has to empty it again.
 */
namespace WildFive;

/// <summary>The root of a running stage: steps everybody in it, and holds them in a pause.</summary>
public sealed partial class MainGame : Component
{
    private static MainGame? _instance;

    private const float StartTime = 0.02f; // s until everybody has started

    private Stage? _stage;
    private float _pauseTimeScale = 1;
    private Callback? _playerSkillFinishedCallback;

    /// <summary>
    /// OrNone and Exists stand between callers and the field, which may still hold a component that
    /// is gone.
    /// </summary>
    public static MainGame? Instance => _instance.OrNone();
    public static bool Active => _instance.Exists();

    /// <summary>The hero that the player controls.</summary>
    public static Player? MainPlayer { get; set; }

    public static Scheduler Scheduler { get; } = new();
    public static int CurrentZone { get; private set; }
    public static int CurrentStage { get; private set; }

    /// <summary>Begins without the truck.</summary>
    public bool SkipDeploy { get; init; }
    public Sound? Song { get; init; }

    public bool Paused { get; private set; }
    public bool IsFinished { get; private set; }
    public bool CanPause => !Paused && !IsFinished;

    /// <summary>What waits for the end of a special skill goes on.</summary>
    public void OnPlayerSkillFinished()
    {
        // Cleared before the call, so a callback that sets a new one doesn't have it wiped out
        // afterwards.
        var next = _playerSkillFinishedCallback;
        _playerSkillFinishedCallback = null;
        next?.Invoke();
    }

    /// <summary>Of everything in the stage; a skill slows it down.</summary>
    public float Speed
    {
        get;
        set => Clock.Scale = field = value;
    } = 1;

    public void SetPaused(bool paused)
    {
        // A second pause in a row would store the scale of 0, and the game could then never resume
        // its speed.
        if (Paused == paused) return;
        Paused = paused;
        // Must be read before the next line sets it to 0. A stage slowed to 0.5 thus goes on at
        // 0.5 after the pause.
        if (paused) _pauseTimeScale = Clock.Scale;
        Clock.Scale = paused ? 0 : _pauseTimeScale;
        EntityManager.SetPaused(paused);
    }

    protected override void Created()
    {
        _instance = this;
        Clock.Scale = 1;
        // Scheduler and pools are static, so leftovers of an earlier stage must go before anything
        // new is made.
        Scheduler.Clear();
        FloatSprite.ClearPool();
        ItemManager.InitPool();
        var effects = new Node("Effects");
        effects.Attach(null);
        // Given a parent before the hero and the stage are made, as these may already play
        // effects.
        EffectManager.ParentTransform = effects;
        InitServices();
        (CurrentZone, CurrentStage) = (GamePrefs.CurrentZone, GamePrefs.CurrentStage);
        _stage = Scenes.Find<Stage>();
        PCInfo.Init();
        // Must come before the camera is placed, which needs MainPlayer.
        SpawnHero();
        _stage?.Construct(0);
        // Puts the camera a sixth of its width to the right of the hero: with a view 18 wide that
        // is 3, so he stands a third of the way in from the left and sees more of what lies ahead.
        if (CameraManager.Instance is { } camera && MainPlayer is { } hero) camera.Node.SetPositionX(hero.Node.Position.X + camera.MainCamera.GetWidth() / 6);
        Node.Add(new SpawnItem());
        Star.InitStarFlag(StarFlag.None, StarFlag.None);
        // Waits, so that the components have started before the stage plays.
        Node.DelayCall(StartTime, Play);
    }

    protected override void Started() => Run(LateSteps());

    protected override void Step()
    {
        if (!Paused) EntityManager.FixedUpdate();
    }

    protected override void AfterFrame()
    {
        if (!Paused) Scheduler.OnLateUpdate();
    }

    protected override void Destroyed()
    {
        Clock.Scale = 1;
        SoundManager.StopMusic();
        EffectManager.Destroy();
        DamageData3.ClearPool();
        ShakeManager.Clear();
        EntityManager.Clear();
        ItemManager.ClearPools();
        Scheduler.Clear();
        Cache.Clear();
        MainPlayer = null;
        // Cleared last, so Instance still answers while the managers above are being emptied.
        _instance = null;
    }

    private static void SpawnHero()
    {
        // A scene without a spawner leaves MainPlayer as it is, and the camera is then placed only
        // if it is set.
        if (Scenes.Find<PlayerSpawner>() is not { } spawner) return;
        MainPlayer = spawner.Spawn(GamePrefs.PlayerType);
        // The spawner has done its work once the hero stands there.
        spawner.Node.Destroy();
    }

    private void Play()
    {
        _stage?.Play();
        CameraManager.Instance?.OnStart();
        MainGameUI.Instance?.SetShowControlButtons(true);
        // Without a song of its own the stage leaves the music untouched.
        if (Song == null) return;
        SoundManager.Song = Song;
        SoundManager.PlayMusic();
    }

    // After the contacts of each step.
    private IEnumerable<Wait> LateSteps()
    {
        // Runs as long as the component does; a pause only skips the work and doesn't end the
        // loop.
        while (true)
        {
            yield return Wait.Step;
            if (!Paused) EntityManager.LateFixedUpdate();
        }
    }
}
