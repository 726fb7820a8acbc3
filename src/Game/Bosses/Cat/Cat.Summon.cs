/*
 * Builds one timeline when the summon state is entered: a flight to the first stop, a descent, a
 * pause at each spawn point, then up again and over to the other side, where NextAction takes
 * over. AddStop appends to that timeline, and its callback SpawnMinion asks BossSummon for the
 * minions that Prepare has loaded into it beforehand. Leaving the state kills the timeline, so an
 * interrupted flight neither switches sides nor starts an action.
 */
using System.Numerics;

namespace WildFive;

// Flies along her arena and lets a minion down at each stop.
public sealed partial class Cat
{
    public const float SpawnHeight = 4;

    private const float SummonBulletDelay = 0.2f; // s

    private static readonly int _summonTrigger = Names.Hash("Summon");

    /// <summary>
    /// Kept after the state ends: in phase 3 ByPhase hands back the settings used last, or those of
    /// phase 2 if she has not summoned yet.
    /// </summary>
    private CatConfig.SummonConfig? _summonConfig;
    private Tween? _summonTween;

    public float SummonMoveVerticalDuration { get; init; } = 1;
    public float SummonStartDelay { get; init; } = 1;
    public float SummonSpawnDelay { get; init; } = 1;
    public float SummonSpawnDuration { get; init; } = 1;
    public float SummonEndDelay { get; init; } = 1;

    private void OnEnterSummon()
    {
        if (BossSummon.Instance is not { CanSummon: true } summoner)
        {
            NextAction();
            return;
        }
        var config = _summonConfig = ByPhase(Config.P1Summon, Config.P2Summon, _summonConfig ?? Config.P2Summon);
        Prepare(summoner, config);
        var points = config.SpawnPoints;
        // The stops lead away from her own side, so SpawnPoints must be sorted and hold at least
        // one value. From the right, [-4, 0, 4] gives 4 here, then 0 for i = 1 and -4 for i = 2.
        var x = _centerPos.X + (points.Length == 1 ? 0 : _isRight ? points[^1] : points[0]);
        var flight = Flight().Rest(SummonStartDelay).Then(FlyX(x, Math.Abs(x - Node.Position.X) / config.MoveSpeed)).Call(() =>
        {
            SetAnimationTrigger(_summonTrigger);
            // Stretches the clip over the descent: 2 s of clip in 1 s of flight would need speed
            // 2.
            AnimationSpeed = _summonAnimLength / SummonMoveVerticalDuration;
        }).Then(FlyY(SpawnHeight, SummonMoveVerticalDuration)).Call(() => AnimationSpeed = 1);
        AddStop(flight, config);
        for (var i = 1; i < points.Length; i++)
        {
            var next = _centerPos.X + (_isRight ? points[^(i + 1)] : points[i]);
            AddStop(flight.Then(FlyX(next, Math.Abs(next - x) / config.MoveSpeed)), config);
            x = next;
        }
        _summonTween = flight.Then(FlyY(FlyHeight, SummonMoveVerticalDuration)).Then(FlyX(OtherFlyPos.X, Math.Abs(OtherFlyPos.X - x) / config.MoveSpeed))
            .Call(SwitchSide).Rest(SummonEndDelay).Call(NextAction);
    }

    private void OnExitSummon()
    {
        _summonTween.SafeKill();
        // A descent that is cut short never reaches the call that sets the speed back.
        AnimationSpeed = 1;
        ShowTrail(FlyFXIdle);
    }

    // They look the way she flies.
    private void Prepare(BossSummon summoner, CatConfig.SummonConfig config)
    {
        summoner.MaxSummon = config.MaxSummon;
        summoner.EnemySummon = [.. config.SpawnInfos.Select(static info => new EnemySummon(info.Type, info.Level, info.Amount))];
        foreach (var point in summoner.Node.Children)
            if (point.Get<EnemySpawner>() is { } spawner) spawner.IsRight = !_isRight;
    }

    private void AddStop(Timeline flight, CatConfig.SummonConfig config) => flight.Call(() =>
    {
        SetAnimationTrigger(_standTrigger);
        ShowTrail(FlyFXIdle);
        config.SummonBottomEffect.CreateLocal(_figure.Node);
        CreateHere(config.SummonLaserEffect);
    }).Rest(SummonSpawnDelay).Call(SpawnMinion).Rest(SummonSpawnDuration);

    private void SpawnMinion()
    {
        // This delay is not part of _summonTween, so leaving the state does not stop the throw.
        // Position and direction are read when it fires.
        if (Config.SummonBullet is { } bullet)
            Node.DelayCall(SummonBulletDelay,
                () => BulletManager.CreateEnemyBullet(bullet, Node.Position, this,
                    Node.Position.X > Player.CenterPosition.X ? HDirection.Left : HDirection.Right));
        BossSummon.Instance?.Summon(Node.Position with { Y = _centerPos.Y }, forceSummon: true);
    }
}
