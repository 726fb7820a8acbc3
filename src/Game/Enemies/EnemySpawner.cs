/*
 * Counts down a delay, shows the enemy coming and then puts the real one into the stage. OnStart
 * sets the clock, Frame runs it down and calls OnAppear, which spawns at once or plays a cloud or
 * a fall with a powerless double; both shows end in Arrive, which swaps the double for the real
 * enemy. _spawnTime is positive only while waiting. With a SpawnCallback the spawner outlives its
 * enemy, but waits again only after another OnStart.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Brings one enemy into the stage when its wave says so, or one after another for a boss.</summary>
public sealed class EnemySpawner(EnemyType enemyType = EnemyType.Wolf) : Component
{
    public const float AppearDelayTime = 0.15f, AppearDuration = 0.5f; // s, in which the cloud hides him; until he can act

    private const float FallSpeed = 10, FallAcc = 1, FallOffset = 1; // from above the picture

    private MessengerListener? _onPlayerDied, _onPlayerRevived;
    private Node? _anim;      // looks like the enemy while it comes
    private float _spawnTime; // s
    /// <summary>
    /// Read only in Frame, so it holds the countdown but not an arrival that has begun.
    /// </summary>
    private bool _isPaused;

    public EnemyType EnemyType { get; set; } = enemyType;
    public int EnemyLevel { get; set; } = 1;
    public DifficultType DifficultType { get; set; } = DifficultType.Normal;
    public float DelayTime { get; init; } // s
    public EnemyAppearType AppearType { get; set; }
    public EnemyItem Item { get; init; } = EnemyItem.Default;

    /// <summary>As the author wrote it. Whoever a boss calls has none, and takes what is usual for his kind.</summary>
    public StageLine? Line { private get; init; }

    /// <summary>For those without a line.</summary>
    public bool IsRight { private get; set; }

    public Wave? Wave { get; set; }
    public bool IsTarget { get; set; }

    /// <summary>Hears of each enemy; the spawner then stays for the next one.</summary>
    public Callback<EnemySpawner, Enemy>? SpawnCallback { get; set; }

    public void OnStart()
    {
        // Frame takes zero for no countdown, so a delay of 0 becomes the smallest positive float
        // and runs out as soon as time passes.
        _spawnTime = Math.Max(DelayTime, float.Epsilon);
        MessengerListener.Add(ref _onPlayerDied, EventID.PlayerDied, () => _isPaused = true);
        MessengerListener.Add(ref _onPlayerRevived, EventID.PlayerRevived, () => _isPaused = false);
    }

    /// <summary>Nobody comes any more.</summary>
    public void Stop()
    {
        if (_spawnTime > 0)
        {
            // Nothing is on show yet; a negative time is enough to keep Frame from calling
            // OnAppear.
            _spawnTime = -1;
            return;
        }
        // The cloud's sequence runs on this node and would still call Arrive; the fall runs on the
        // double, which goes next.
        Node.StopAllActions();
        if (_anim.Exists()) _anim.DestroyNow();
        _anim = null;
    }

    protected override void Frame()
    {
        if (_isPaused || _spawnTime <= 0) return;
        _spawnTime -= Clock.Delta;
        if (_spawnTime <= 0) OnAppear();
    }

    protected override void Destroyed()
    {
        MessengerListener.Remove(ref _onPlayerDied);
        MessengerListener.Remove(ref _onPlayerRevived);
    }

    private void OnAppear()
    {
        if (EnemyType.IsBoss() || EnemyType == EnemyType.Spider || AppearType == EnemyAppearType.None)
        {
            OnSpawn();
            return;
        }
        // Run has no show of its own here, and a bird set to Fall gets the cloud as well.
        if (AppearType == EnemyAppearType.Run || EnemyType == EnemyType.Bird) AppearType = EnemyAppearType.Effect;
        if (AppearType == EnemyAppearType.Fall) PlayFall();
        else PlayEffect();
    }

    private void PlayEffect()
    {
        var cloud = EffectManager.PlayEnemyAppearEffect(Node);
        if (EnemyType == EnemyType.Bird) cloud.TranslateY(-0.5f); // a bomb may hang below it
        // The cloud is alone for 0.15 s, then the double is there for 0.5 s, so the real enemy
        // comes 0.65 s after the countdown.
        Node.PlayAction(SequenceAction.Create(
            DelayAction.Create(AppearDelayTime),
            CallFuncAction.Create(() => _anim = CreateAnim(Node.Position, TriggerHelper.Null)),
            DelayAction.Create(AppearDuration)), Arrive);
    }

    private void PlayFall()
    {
        _anim = CreateAnim(Node.Position with { Y = Camera.Main!.Sight.Top + FallOffset }, TriggerHelper.Jump);
        _anim.PlayAction(VMoveAccAction.MoveTo(Node.Position.Y, FallSpeed, FallAcc), () =>
        {
            SoundManager.PlaySound(SoundID.PlayerLanding);
            // Must come before Arrive, which destroys the double and clears _anim.
            EffectManager.PlayLandingEffect(_anim!);
            Arrive();
        });
    }

    private void Arrive()
    {
        _anim?.DestroyNow();
        _anim = null;
        OnSpawn();
    }

    // Can neither act nor be hit.
    private Node CreateAnim(Vector3 position, int trigger)
    {
        // A whole enemy is built and then stripped, so that the double looks like the one who
        // follows.
        var anim = CreateEnemy(position);
        anim.Tag = "";
        anim.Get<Enemy>()!.RemoveNow();
        anim.Get<ContactBox>()!.RemoveNow();
        // Place is called only on the real enemy, so the double has to be turned by hand.
        anim.SetDirection(LooksRight() ? HDirection.Right : HDirection.Left);
        if (trigger != TriggerHelper.Null) anim.Below<ClipPlayer>()?.Fire(trigger);
        return anim;
    }

    private bool LooksRight()
    {
        if (!EnemyType.Flipable()) return true;
        var word = EnemyType == EnemyType.Chameleon ? "aheadFirst" : "right";
        // A kind that lacks the word counts as looking left.
        return PlainOrWritten() is { } line && line.Kind.ContainsKey(word) && line.Get<bool>(word);
    }

    private StageLine? PlainOrWritten()
    {
        // Kinds are looked up by the lower-case name, CrimsonBull as crimsonbull; for an unknown
        // one the answer is null, and OnSpawn skips Place.
        if (Line != null || !PieceKinds.All.TryGetValue($"{EnemyType}".ToLowerInvariant(), out var kind)) return Line;
        var plain = new StageLine(0, kind, []);
        if (kind.ContainsKey("right")) plain["right"] = IsRight;
        return plain;
    }

    private void OnSpawn()
    {
        var enemy = CreateEnemy(Node.Position).Get<Enemy>()!;
        (enemy.Level, enemy.Wave, enemy.Item, enemy.IsTarget) = (EnemyLevel, Wave, Item, IsTarget);
        if (PlainOrWritten() is { } line) enemy.Place(line);
        // Comes after level, wave, item, target and Place, so that listeners find them set.
        Messenger.Broadcast(EventID.EnemySpawned, enemy);
        if (SpawnCallback != null) SpawnCallback(this, enemy);
        else Node.Destroy();
    }

    private Node CreateEnemy(Vector3 position)
    {
        var template = TemplateFactory.GetEnemy(EnemyType) ?? throw new InvalidOperationException($"There is no {EnemyType} yet");
        var node = Node.Parent is { } parent ? template.Create(parent, position) : template.Create(position);
        // Soldiers and birds get their config here, for the double too; a level without one
        // throws. Only soldiers' configs depend on the difficulty.
        if (node.Get<Soldier>() is { } soldier)
            soldier.Construct(ConfigFactory.GetSoldierConfig(EnemyType, EnemyLevel, DifficultType)
                ?? throw new InvalidOperationException($"There is no {EnemyType} of level {EnemyLevel}"), EnemyLevel);
        node.Get<Bird>()?.Construct(ConfigFactory.GetBirdConfig(EnemyLevel)
            ?? throw new InvalidOperationException($"There is no bird of level {EnemyLevel}"), EnemyLevel);
        return node;
    }
}
