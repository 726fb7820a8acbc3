/*
 * Carries a grabbed enemy through a jump. OnEnter takes him up and leaps; once the hero moves
 * down, OnUpdate strikes at intervals at those in the way; OnLanding puts the enemy down, slams
 * him and starts a short ending. TakeUp changes the enemy's node and collider and may widen the
 * hero's box, and ReleaseEnemy and ResetCollider undo this. Both run on landing and again in
 * OnExit, so a jump that is cut short is cleaned up too.
 */
using System.Numerics;

namespace WildFive.HeroStates;

/// <summary>Jumps with the enemy upside down over him, hits who is in the way of the fall, and rams him into the ground.</summary>
public sealed class HoldJump(HoldJumpData data) : PlayerAgent
{
    private const float EnemyAngle = 180, AttackRate = 0.1f, None = -1; // degrees, s
    private const int EnemyOrder = 201;

    /// <summary>
    /// Boxes the fall has already struck, so that each is hit once in a jump. Slam gets the same
    /// list, and OnExit empties it.
    /// </summary>
    private readonly List<ContactBox> _damagedColliders = [];
    private Func<ContactBox, bool>? _isNew;
    private Callback<ContactBox>? _remember;
    private DamageData3? _bulletDamageData;
    private Vector2 _colliderSize, _colliderOffset; // as they were
    private Emitter? _trailRenderer;
    private float _attackTime, _stickTime, _endTime; // s
    private bool _isAttack, _isDirtyCollider;

    public override PlayerState State => PlayerState.HoldJump;
    public override bool CanBeDamagedBy(DamageData3 damage) => !damage.IsSenderNormalEnemy;

    /// <summary>Of the fall.</summary>
    public DamageData3 BulletDamageData
    {
        get
        {
            if (_bulletDamageData != null) return _bulletDamageData;
            _bulletDamageData = DamageData3.Create(Player, data.BulletDamage, data.BulletForce);
            _bulletDamageData.SetEffectTemplate(data.DamageEffect);
            return _bulletDamageData;
        }
    }

    /// <summary>
    /// None and a time that has run out both count as not ending, so EndDuration must be above 0
    /// for the ending to happen.
    /// </summary>
    private bool IsEnding => _endTime > 0;

    public override void OnEnter()
    {
        base.OnEnter();
        Player.StopMove();
        Player.AnimationTrigger = TriggerHelper.HoldJump;
        (_isAttack, _attackTime, _stickTime, _endTime) = (false, 0, None, None);
        if (Player.GrabbedEnemy is { } enemy) TakeUp(enemy);
        SoundManager.PlaySound(SoundID.PlayerJump);
        Player.JumpUp(data.JumpHeight);
        _trailRenderer?.Node.SetShow(true);
    }

    public override void OnUpdate()
    {
        // Runs from the first OnStickPlatform call; a later call that finds StickPlatformMaxTime
        // reached makes the hero drop.
        if (_stickTime >= 0) _stickTime += Clock.Delta;
        if (IsEnding)
        {
            _endTime -= Clock.Delta;
            if (_endTime <= 0) Player.OnStand();
            return;
        }
        // Stays set once the fall has begun, even if MovingDown turns false again.
        _isAttack |= Player.MovingDown;
        if (!_isAttack) return;
        _attackTime -= Clock.Delta;
        if (_attackTime > 0) return;
        // The first strike comes at once, as the timer starts at 0. With frames of 0.04 s it then
        // goes 0.06, 0.02, -0.02, so a strike falls in each third frame.
        _attackTime = AttackRate;
        Player.CreateBullet(data.EnemyBullet, BulletDamageData, _isNew ??= box => !_damagedColliders.Contains(box), _remember ??= _damagedColliders.Add);
    }

    public override void OnExit()
    {
        _trailRenderer?.Node.SetShow(false);
        _damagedColliders.Clear();
        ReleaseEnemy();
        ResetCollider();
        base.OnExit();
    }

    public override void OnNavigationButtonPressed(ControlButtonType type)
    {
        if (IsEnding) Player.OnWalk();
        else Player.ExecNavigationButton(type);
    }

    /// <summary>
    /// During the jump the button is reported as handled but does nothing; only the ending lets it
    /// act.
    /// </summary>
    public override bool OnActionButtonPressed(ControlButtonType type) => !IsEnding || Player.ExecActionButton(type);
    public override void OnLostPlatform() => Player.OnJumpDown();

    public override void OnStickPlatform()
    {
        if (_stickTime < 0) _stickTime = 0;
        else if (_stickTime >= Config.StickPlatformMaxTime)
        {
            _stickTime = None;
            Player.JumpDown();
        }
    }

    public override void OnLanding()
    {
        if (Player.GrabbedEnemy is not { } enemy)
        {
            Player.OnStand();
            return;
        }
        Player.StopMove();
        _trailRenderer?.Stop();
        Player.AnimationTrigger = TriggerHelper.HoldJumpEnd;
        Player.CheckShootable();
        SoundManager.PlaySound(data.EndAttackSound);
        Player.PlayDownShake2();
        Player.PlayEffect(data.EndAttackEffect, Player.Node.Position with { X = enemy.Node.Position.X });
        // Comes before Slam so that the enemy is upright, with his collider on, when the blow
        // falls. The local variable keeps hold of him after Player lets go.
        ReleaseEnemy();
        Player.Slam(enemy, data.Damage, data.Force, data.DamageEffect, data.EndBullet, data.BulletDamage, data.BulletForce, _damagedColliders);
        ResetCollider();
        if (IsExited) return;
        Player.BroadcastLanding();
        // A held direction that is taken up skips the ending.
        if (!IsExited && !Player.ExecNavigationButton()) _endTime = data.EndDuration;
    }

    public void ReleaseEnemy()
    {
        if (Player.GrabbedEnemy is not { } enemy) return;
        enemy.Node.Attach(null);
        // The offset is in world space here, so its X must be turned by the facing. The with binds
        // tighter than the plus and changes only the offset.
        enemy.Node.PutDown(Player.Node.Position
            + data.EnemyOffset with { X = data.EnemyOffset.X * Player.Direction.Sign(), Y = data.EnemyOffset.Y + Configs.CollisionEps });
        enemy.Node.Angle = 0;
        enemy.Direction = Player.OppositeDirection;
        enemy.SortingLayerID = SortLayers.Character;
        enemy.SetColliderEnabled(true);
        Player.ReleaseEnemy(false);
    }

    public void ResetCollider()
    {
        if (!_isDirtyCollider) return;
        (Player.Collider.Size, Player.Collider.Offset, _isDirtyCollider) = (_colliderSize, _colliderOffset, false);
    }

    protected override void OnStart()
    {
        (_colliderSize, _colliderOffset) = (Player.Collider.Size, Player.Collider.Offset);
        _trailRenderer = Player.Node.GetChild("Trail")?.Get<Emitter>();
        _trailRenderer?.Node.SetShow(false);
    }

    // The hero's box covers both of them.
    private void TakeUp(Enemy enemy)
    {
        var height = enemy.Collider.Height();
        enemy.DetachPlatform();
        enemy.SetColliderEnabled(false);
        // Counts the carried enemy as already struck, so the fall's own bullets pass him by.
        _damagedColliders.Add(enemy.Collider);
        enemy.Node.Attach(Player.Node);
        // Turned by 180 degrees, what was above his node lies below it, so he is raised by his own
        // height.
        enemy.Node.LocalPosition = data.EnemyOffset with { Y = data.EnemyOffset.Y + height };
        enemy.Node.LocalAngle = EnemyAngle;
        enemy.Node.Scale = new(-Math.Abs(enemy.Node.Scale.X), enemy.Node.Scale.Y);
        enemy.SetSortingGroup(SortLayers.Default, EnemyOrder);

        var (own, his) = (Player.Collider.Edges(), enemy.Collider.Edges());
        // How far the enemy's box juts out past the hero's on the facing side. Facing left with
        // edges at -0.5 and -0.9, that is 0.4.
        var beyond = Player.Direction.IsLeft() ? own.Left - his.Left : his.Right - own.Right;
        if (beyond <= 0) return;
        Player.Collider.SetWidth(_colliderSize.X + beyond);
        // Widening by 0.4 adds 0.2 at each side; shifting the offset by half puts the whole gain
        // on one side.
        Player.Collider.TranslateOffsetX(beyond / 2);
        _isDirtyCollider = true;
    }
}
