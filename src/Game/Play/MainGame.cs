/*
 * Runs one stage from set-up to clean-up. OnAwake resets the shared pools and counters, finds the
 * stage, spawns the hero at the start or at the saved checkpoint, and delays the call of Play a
 * moment. Step then moves the entities before the contacts and LateSteps finishes them afterwards,
 * while AfterFrame runs the scheduler; a pause skips all three. Pause, Speed and slow motion meet
 * in SetTime, which sets the clock. Much of the state is static and outlives the object, so
 * Destroyed has to empty what OnAwake and the play filled.
 */
namespace WildFive;

/// <summary>The root of a running stage: sets it up, steps everybody in it, holds them in a pause, and clears up behind itself.</summary>
public sealed partial class MainGame : SceneBehaviour
{
    private const float StartTime = 0.02f; // s until everybody has started

    private static MainGame? _instance;

    private Stage? _stage;
    private float _slowMotion = 1;

    public static MainGame? Instance => _instance.OrNone();
    public static bool Active => _instance.Exists();

    /// <summary>The hero that the player controls.</summary>
    public static Player? MainPlayer { get; set; }
    public static Entity? Boss { get; set; }
    public static BossHPBar? BossHpBar { get; set; }
    public static Node? EffectParent { get; set; }

    public static Scheduler Scheduler { get; } = new();
    public static int CurrentZone { get; private set; }
    public static int CurrentStage { get; private set; }

    // Of this run of the stage
    public static int DieCount { get; set; }
    public static bool ReviveAds { get; set; }
    public static int CollectedCoin { get; set; }

    /// <summary>
    /// The counters are static, so they are zeroed when the world is cleared as well as at the
    /// start of each stage.
    /// </summary>
    static MainGame() => World.Cleared += static () => (DieCount, ReviveAds, CollectedCoin) = (0, false, 0);

    /// <summary>Begins without the truck.</summary>
    public bool SkipDeploy { get; init; }
    public Sound? Song { get; init; }

    /// <summary>Of what lies about in the stage.</summary>
    public required Node MapTransform { get; init; }

    public bool Paused { get; private set; }
    public bool IsFinished { get; private set; }
    /// <summary>
    /// Only an answer for callers: SetPaused itself does not ask it.
    /// </summary>
    public bool CanPause => !Paused && !IsFinished;

    /// <summary>Of everything in the stage; a skill slows it down.</summary>
    public float Speed
    {
        // A value set during a pause is stored, but the clock stays at 0 until the pause ends.
        get;
        set
        {
            field = value;
            SetTime();
        }
    } = 1;

    private float SlowMotion
    {
        set
        {
            _slowMotion = value;
            SetTime();
        }
    }

    /// <summary>
    /// Counted from 1: area index 0 gives 1, and so does having no stage.
    /// </summary>
    private int AreaNumber => (_stage?.CurrentAreaIndex ?? 0) + 1;

    /// <summary>
    /// False as well when there is no hero, no running game or no stage.
    /// </summary>
    public static bool IsHeroHeldUp => MainPlayer is { } hero && Instance?._stage?.IsHeldUp(hero) == true;

    /// <summary>For the end of a body's step: see <see cref="Stage.KeepInside"/>.</summary>
    public static void KeepInside(Entity body) => Instance?._stage?.KeepInside(body);

    public void SetPaused(bool paused)
    {
        // A repeated request ends here, so EntityManager hears only of real changes.
        if (Paused == paused) return;
        Paused = paused;
        SetTime();
        EntityManager.SetPaused(paused);
    }

    /// <summary>By the player. Whoever pauses or goes on while the numbers count down to the game has it back at once, as he wants it.</summary>
    public void SetPauseGame(bool paused)
    {
        // The sound is told before SetPaused and apart from it, because SetPaused returns early
        // when the state is already as wanted.
        SoundManager.SetPaused(paused);
        _countdown.OrNone()?.Cancel();
        _staysPaused = paused; // also between a video and its count
        SetPaused(paused);
    }

    /// <summary>The player gives up.</summary>
    public void OnQuit() => Manager.LogEventStageQuit(CurrentZone, CurrentStage, AreaNumber);

    protected override void OnAwake()
    {
        // Set first, so that Instance already answers during the rest of the set-up.
        _instance = this;
        EffectParent = new Node("Effects");
        EffectParent.Attach(null);
        Atlas.Current.Expect("Characters", "Costumes", "Effects", "FxRays", "Heroes", "Highlight", "Icons", "Interface", "Opening", "ShopTruck", "World");
        // The scale belongs to the whole program, not to this object, so it is put back to 1 here
        // and again in Destroyed.
        Clock.Scale = 1;
        Scheduler.Clear();
        FloatSprite.ClearPool();
        (DieCount, ReviveAds, CollectedCoin) = (0, false, 0);
        ItemManager.InitPool();
        Messenger.AddListener<bool>(EventID.PauseGame, SetPauseGame);
        Messenger.AddListener<ItemObject>(EventID.ItemCollected, OnItemCollected);
        Messenger.AddListener<Node>(EventID.StarCollected, OnStarCollected);
        _stage = Scenes.Find<Stage>();
        (CurrentZone, CurrentStage) = (GamePrefs.CurrentZone, GamePrefs.CurrentStage);
        EffectManager.ParentTransform = EffectParent;
        InitServices();
        MissionNotification.Init();

        // Null means a start from the beginning; the hero's type then comes from the preferences
        // instead of the saved run.
        var checkpoint = StageDataManager.GetCurrentCheckpoint(CurrentZone, CurrentStage);
        Manager.LogEventStageStart(CurrentZone, CurrentStage, checkpoint?.CheckpointIndex ?? 0);
        SpawnHero(checkpoint?.PlayerType ?? GamePrefs.PlayerType);
        // Checkpoint index 3 passes 2; index 1 and no checkpoint both pass 0. The hero has been
        // spawned by now.
        _stage?.Construct(checkpoint == null ? 0 : checkpoint.CheckpointIndex - 1);
        // The camera starts ahead of the hero by a sixth of its width: with a width of 18 it
        // stands 3 units further along x.
        if (CameraManager.Instance is { } camera && MainPlayer is { } hero) camera.Node.SetPositionX(hero.Node.Position.X + camera.MainCamera.GetWidth() / 6);
        Node.Add(new SpawnItem());
        // Negative values are raised to 0 before the cast, because -1 has every bit set and would
        // read as all stars found. The second argument below is what this run already holds: the
        // checkpoint's stars, or the same as the first without one.
        var begin = (StarFlag)Math.Max(0, StageDataManager.GetStageData(CurrentZone, CurrentStage).Star);
        Star.InitStarFlag(begin, checkpoint == null ? begin : (StarFlag)Math.Max(0, checkpoint.CheckpointStar));
        Node.DelayCall(StartTime, Play);
        Messenger.AddListener(EventID.StageFinished, OnWin);
        Messenger.AddListener(EventID.PlayerDied, OnPlayerDied);
        GamePrefs.PreviewSkillLevel = 0;
    }

    protected override void Started() => Run(LateSteps());

    protected override void Step()
    {
        // First half of a step; the second is in LateSteps. The navigation below goes on during a
        // pause and stops only when the stage is finished.
        if (!Paused) EntityManager.FixedUpdate();
        if (!IsFinished) UpdateNavigation();
    }

    protected override void AfterFrame()
    {
        if (!Paused) Scheduler.OnLateUpdate();
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        if (Manager.Active) Manager.Instance.TrackAdsEnabled = false;
        Clock.Scale = 1;
        SoundManager.StopMusic();
        SoundManager.ClearAllSounds();
        PathHelper.Clear();
        ClearSpecialSkillOverlay();
        EffectManager.Destroy();
        DamageData3.ClearPool();
        ShakeManager.Clear();
        EntityManager.Clear();
        ItemManager.ClearPools();
        Core.FloatController.ClearPools();
        GameManager.ResetBoosters();
        GameManager.MainCanvas = null;
        Scheduler.Clear();
        Cache.Clear();
        (MainPlayer, Boss, BossHpBar, EffectParent) = (null, null, null, null);
        // Cleared last, so that the clean-up above can still reach the instance.
        _instance = null;
    }

    private static void SpawnHero(PlayerType type)
    {
        // Without a spawner MainPlayer stays as it was. The spawner serves once and is destroyed
        // after use.
        if (Scenes.Find<PlayerSpawner>() is not { } spawner) return;
        MainPlayer = spawner.Spawn(type);
        spawner.Node.Destroy();
    }

    /// <summary>
    /// The factors are kept apart, so leaving a pause brings back the right pace by itself: Speed
    /// 0.5 with slow motion 0.4 gives 0.2, during a pause 0, and afterwards 0.2 again.
    /// </summary>
    private void SetTime() => Clock.Scale = Paused ? 0 : Speed * _slowMotion;

    // After the contacts of each step.
    private IEnumerable<Wait> LateSteps()
    {
        // The loop keeps waiting through a pause and only leaves out the work, so nothing has to
        // start it again.
        while (true)
        {
            yield return Wait.Step;
            if (!Paused) EntityManager.LateFixedUpdate();
        }
    }
}
