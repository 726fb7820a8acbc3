/*
 * Moves the hero forward along a curve while a bullet that travels with him rams what it touches.
 * OnUpdate runs two clocks: one switches the bullet on and off, the other gives a single chance to
 * turn the dash into a smash on an enemy in reach. The bullet and the damage data are made once
 * and used again in later dashes, so entry must renew position and direction. The end of the move
 * resets him, unless another state has taken over.
 */
namespace WildFive.HeroStates;

/// <summary>Dashes through enemies. He never dashes off an edge.</summary>
public sealed class RunAttack : PlayerAgent
{
    private const float None = -1, SoonestSmash = 0.01f; // s

    private RunAttackDataAdapter? _adapter;
    private DamageData3 _damageData = null!; // made at the start
    /// <summary>
    /// The bullet stays for the next dash, only hidden; the other two are destroyed at each exit.
    /// </summary>
    private Node? _attackEffect, _bullet, _blocker;
    private float _time, _smashDownTime; // s
    private bool _isBulletFired;

    public override PlayerState State => PlayerState.RunAttack;
    public override bool Shootable => true;
    public override bool CanBeDamagedBy(DamageData3 data) => !data.IsSenderNormalEnemy;

    private RunAttackData Data => _adapter!.Data;

    public override void OnEnter()
    {
        base.OnEnter();
        SoundManager.PlaySound(Data.AttackSound);
        Player.ShowAnimation(TriggerHelper.RunAttack, standing: false);
        _bullet ??= MakeBullet();
        _bullet.CopyPositionFlipX(Player.Node);
        (_time, _isBulletFired) = (0, false);
        // 0 would read as switched off in OnUpdate, so it is raised to 0.01; 0.3 stays 0.3, and a
        // negative time turns the smash off.
        _smashDownTime = Player.SmashDownEnabled && Data.SmashDownTime >= 0 ? Math.Max(Data.SmashDownTime, SoonestSmash) : None;
        _attackEffect = Player.CreateChild(_adapter!.AttackEffect);
        _damageData.SetDirection(Player.Direction);
        // Placed only when the full length of the curve would take him over an edge.
        if (Player.WillFall(Data.MoveCurve.Target)) _blocker = Player.AddBlocker();
        Player.HMoveBy(Data.MoveCurve, Player.Direction, () =>
        {
            // The move may end after the state was left, and a reset would then disturb its
            // successor.
            if (!IsExited) Player.OnReset();
        });
    }

    public override void OnUpdate()
    {
        if (_smashDownTime > 0)
        {
            _smashDownTime -= Clock.Delta;
            // True only in the step in which the clock passes 0, so the search is made once in a
            // dash. Without an enemy the dash goes on.
            if (_smashDownTime <= 0 && Data.SmashDownData is { } smash && FindEnemy(smash) is { } enemy)
            {
                Player.SmashDown(enemy, smash);
                // The smash may have ended this state, so the bullet is not touched any more.
                return;
            }
        }
        if (_time < 0) return;
        _time += Clock.Delta;
        if (_isBulletFired)
        {
            // Moved by hand in each step, since it is not tied to his node here. With a start of
            // 0.1 and an end of 0.3 it rams in between, and _time then goes to -1 to end this
            // part.
            _bullet!.Position = Player.Node.Position;
            if (_time < Data.BulletEndTime) return;
            _time = None;
            _bullet.Active = false;
        }
        else if (_time >= Data.BulletStartTime)
        {
            _isBulletFired = true;
            _bullet!.Position = Player.Node.Position;
            _bullet.Active = true;
            SoundManager.PlaySound(Data.BulletSound);
        }
    }

    public override void OnExit()
    {
        _bullet.SetShow(false);
        Player.DestroyEffect(_attackEffect);
        Player.DestroyEffect(_blocker);
        (_attackEffect, _blocker) = (null, null);
        base.OnExit();
    }

    public override void OnOutOfPlatform() => Player.OnJumpDown();
    public override void OnLostPlatform() => Player.OnJumpDown();

    protected override void OnStart()
    {
        _adapter = Player.RunAttackDataAdapter;
        // Without an adapter the state must not be entered, as Data would throw.
        if (_adapter == null) return;
        _damageData = DamageData3.Create(Player, Data.Damage, Data.Force);
        _damageData.SetEffectTemplate(_adapter.DamageEffect);
        _damageData.SetDestroyEnemyBullet(Player.IsRunAttackDestroyEnemyBullet);
    }

    private Node MakeBullet()
    {
        var bullet = Data.Bullet.Copy();
        bullet.GetOrAddComponent<ColliderTrigger>().EnterCallback = OnTouched;
        bullet.Active = false;
        return bullet;
    }

    private void OnTouched(ContactBox other)
    {
        // A destroyed shot does not end the method; the same contact is still tested for ramming.
        if (other.Node.Get<BaseEnemyBullet>() is { Destroyable: true } shot && _damageData.IsDestroyEnemyBullet) shot.OnDestroyed();
        if (!BulletHelper.CanRam(other)) return;
        // Set at the moment of contact, because the bullet has moved since the dash began.
        _damageData.SetAABB(_bullet!.Get<ContactBox>()!);
        other.Node.Get<IDamageable>()!.OnDamaged(_damageData);
    }

    private Enemy? FindEnemy(SmashDownData smash)
    {
        var count = Contacts.In(BulletHelper.GetAABB(smash.Collider.Prototype, Player.Node.Position, Player.Direction), Cache.Colliders);
        // Colliders is a shared buffer, so only the first count entries belong to this search. The
        // first enemy that can be grabbed wins, not the nearest.
        for (var i = 0; i < count; i++)
            if (Cache.Colliders[i].IsEnemy() && Cache.Colliders[i].Node.Get<Enemy>() is { CanBeGrabbed: true } enemy) return enemy;
        return null;
    }
}
