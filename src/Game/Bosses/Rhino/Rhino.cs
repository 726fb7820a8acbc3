using System.Numerics;

namespace WildFive;

/// <summary>
/// Walks to the middle of his ring, crouches and charges, faster and faster, until a wall stuns him. Only then can he be hurt.
/// He waits out of sight until a <see cref="RhinoTrigger"/> brings him in.
/// </summary>
public sealed partial class Rhino(RhinoConfig config) : Boss
{
    private const float RoarTime = 0.6f, ShakeRadius = 0.2f, ShakeSpeed = 7; // s into the show

    private MessengerListener? _onLoseGame;

    /// <summary>Between his death and the screen of the win.</summary>
    public float DieDuration { get; init; } = 2.5f;

    public override EnemyType EnemyType => config.EnemyType;
    public override int ConfigHp => config.TotalHp;
    public override bool HasShadow => true;
    public override Vector2 ShadowScale => new(4, 2);

    private bool IsFighting => _currentState != null && !Died;
    private bool IsCrawling => _currentState == _crawlAttackPrepareState || _currentState == _crawlAttackState;
    private bool IsVulnerable => _currentState == _stunState || (!config.OnlyDamagedWhenStun && _currentState != _dieState);

    public override bool EnableToOverlap(Player player) =>
        _currentState == _crawlAttackState || ((_currentState == _stunState || _currentState == _standUpState) && player.Stunning);

    public void StartFight()
    {
        Enabled = true;
        MainGameUI.Instance!.ConstructBossHPBar(this, SpriteFactory.IconBoss(GamePrefs.CurrentZone));
        ChangeState(_standState);
    }

    /// <summary>Roars.</summary>
    public void PlayCinematic(Callback? onComplete)
    {
        var length = Animator!.LengthOf(nameof(HashDictionary.Stand2));
        SetAnimationTrigger(HashDictionary.Summon);
        Node.DelayCall(RoarTime, () => Shake(length - RoarTime));
        Node.DelayCall(length, () => onComplete?.Invoke());
    }

    /// <summary>Breaks out of his lift.</summary>
    public void PlayKnightCinematic() => SetAnimationTrigger(HashDictionary.Crazy);

    internal static void Shake(float duration) => CameraManager.Instance!.ManualShake(ShakeRadius, ShakeSpeed, duration);

    /// <summary>A blow against his charge comes back to the one who dealt it.</summary>
    public override bool OnDamaged(DamageData3 data)
    {
        if (_currentState == _crawlAttackState && data.Sender is Player hero)
        {
            if (hero.Skilling) return true;
            hero.OnDamaged(this, config.Damage, config.Force, Direction);
            return false;
        }
        if (IsVulnerable) return base.OnDamaged(data);
        if (!Died) ShrugOff();
        return true;
    }

    public override void OnDie(HDirection direction)
    {
        base.OnDie(direction);
        ChangeState(_dieState);
    }

    public override void OnPlayerRevived()
    {
        if (_currentState != null) Enabled = true;
        base.OnPlayerRevived();
    }

    public override void SetCollider(Vector2 size, Vector2 offset) => base.SetCollider(size, offset + new Vector2(0, size.Y / 2));

    protected override void OnStart()
    {
        base.OnStart();
        Direction = HDirection.Left;
        MainGameUI.Instance!.DelayWinUI = DieDuration;
        InitPoints();
        InitState();
        _summonCD = config.SummonRate;
        Enabled = Node.Active = false;
        MessengerListener.Add(ref _onLoseGame, EventID.LoseGame, OnLoseGame);
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        MessengerListener.Remove(ref _onLoseGame);
    }

    protected override void Touched(ContactBox other)
    {
        if (other.IsPlayer()) OnHitPlayer();
        else if (other.IsEnemy() && other.Node.Get<Enemy>() is { } enemy) OnHitEnemy(enemy);
    }

    private void OnHitPlayer()
    {
        if (IsCrawling && !Player.Stunning) Player.OnDamaged(this, config.Damage, config.Force, OppositeDirection);
        else if (_currentState == _standState && Player.IsCollideBottom(this)) Player.OnSlip(Collider);
    }

    private void OnHitEnemy(Enemy enemy)
    {
        if (IsCrawling) enemy.OnDamaged(this, 0, config.Force, Direction);
    }

    // Who has not begun yet, or is dead, goes on with that.
    private void OnLoseGame()
    {
        if (!IsFighting) return;
        ChangeState(_standState);
        Enabled = false;
    }
}
