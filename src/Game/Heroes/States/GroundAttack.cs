/*
 * Runs one blow of the combo on a clock that OnUpdate advances: past Hit.Time.Bullet the blow's
 * bullet controller fires, past Time.Ready the shield and GoOn are tried, and past Time.Attack the
 * hero stands. OnStart builds one damage record and one controller for each blow, in arrays
 * parallel to _hits that _hitCount indexes. A strike that lands sets _isHitEnemy, which the next
 * OnEnter reads to choose the blow.
 */
namespace WildFive.HeroStates;

/// <summary>The combo. A blow that hits leads on to the next one; after a miss it begins anew.</summary>
public sealed class GroundAttack : Blow
{
    private const float NoCheck = -1;

    private static readonly int[] Triggers = [TriggerHelper.Attack1, TriggerHelper.Attack2, TriggerHelper.Attack3, TriggerHelper.Attack4,
        TriggerHelper.Attack5];

    private GroundAttackHit[] _hits = [];
    private DamageData3[] _damageDatas = [];
    private IBulletController[] _bulletControllers = [];
    private DefendData? _defendData;
    private int _hitCount; // of the present blow, from 1
    private float _time, _defendTime = NoCheck; // s
    private bool _isFired, _isHitEnemy;

    public override PlayerState State => PlayerState.GroundAttack;

    private bool Turns => !Player.ControlDirection.IsNone() && Player.ControlDirection != Player.Direction;
    private GroundAttackHit Hit => _hits[_hitCount - 1];
    private IBulletController BulletController => _bulletControllers[_hitCount - 1];

    public static int GetAnimationTrigger(int hit) => Triggers[hit - 1];

    /// <summary>
    /// With three blows, 1 leads to 2, 2 to 3, and 3 back to 1.
    /// </summary>
    public int GetNextHit(int hit) => hit < _hits.Length ? hit + 1 : 1;

    public override void OnEnter()
    {
        base.OnEnter();
        Player.StopMove();
        // Reads _isHitEnemy before the next line clears it. OnExit clears it too, so the combo
        // advances only when the state is entered again without an exit in between.
        _hitCount = _isHitEnemy ? GetNextHit(_hitCount) : 1;
        _isHitEnemy = _isFired = false;
        (_time, _defendTime) = (0, _defendData?.HoldTime ?? NoCheck);
        SoundManager.PlaySound(Hit.Sound);
        Player.ShowAnimation(GetAnimationTrigger(_hitCount), standing: true);
        if (Hit.AttackEffect is { } effect) ShowEffect(effect);
    }

    public override void OnUpdate()
    {
        _time += Clock.Delta;
        if (IsReady && Defends()) return;
        if (!_isFired && _time >= Hit.Time.Bullet)
        {
            _isFired = true;
            BulletController.OnFire(_time);
        }
        else if (_isFired && !BulletController.Finished) BulletController.OnUpdate(Clock.Delta);
        if (IsExited) return;
        if (!IsReady && _time >= Hit.Time.Ready)
        {
            IsReady = true;
            // In the frame the blow becomes ready, a held turn lets GoOn go before the shield; if
            // GoOn declines, the check at the top tries the shield in the next frame.
            if ((!Turns && Defends()) || GoOn()) return;
        }
        if (_time >= Hit.Time.Attack) Player.OnStand();
    }

    public override void OnExit()
    {
        _isHitEnemy = false;
        base.OnExit();
    }

    public override void OnActionButtonReleased(ControlButtonType type)
    {
        // Letting go even briefly gives up the shield until OnEnter sets the time again.
        if (type.IsAttack()) _defendTime = NoCheck;
    }

    protected override void OnStart()
    {
        (_hits, _defendData) = (Player.GroundAttackHits, Player.DefendData);
        _damageDatas = [.. _hits.Select((hit, i) => MakeDamage(hit, isLast: i == _hits.Length - 1))];
        _bulletControllers = [.. _hits.Select((hit, i) => MakeController(hit, _damageDatas[i]))];
    }

    private DamageData3 MakeDamage(GroundAttackHit hit, bool isLast)
    {
        var damage = hit.Damage + (isLast && GameManager.EnableBoosterDamage ? BoosterConfig.Instance.GetBonusDamage(hit.Damage) : 0);
        var data = DamageData3.Create(Player, damage, hit.Force, isCritical: isLast);
        data.SetEffectTemplate(isLast ? Player.GroundAttackDamageEffect.Last : Player.GroundAttackDamageEffect.First);
        data.SetDestroyEnemyBullet(Player.IsGroundAttackDestroyEnemyBullet);
        return data;
    }

    private IBulletController MakeController(GroundAttackHit hit, DamageData3 data)
    {
        if (hit.Bullet.Prototype.Get<DiscreteBullet>() is not { } discrete)
            return new SingleBulletController(hit.Bullet.Prototype, (position, box) => Strike(position, box, data));
        return new DiscreteBulletController(discrete, (position, box, force) =>
        {
            // The strikes of this blow share one record, so the force is set anew each time; a
            // negative one means the blow's own force.
            data.SetForce(force < 0 ? hit.Force : force);
            Strike(position, box, data);
        });
    }

    private void Strike(System.Numerics.Vector3 position, ContactBox box, DamageData3 data)
    {
        if (!Player.CreateBullet(position, box, data)) return;
        if (data.IsCritical) Player.PlayHorizontalShake();
        // A hit that comes after the state was left must not set the flag again, or the next combo
        // would begin at a later blow.
        if (!IsExited) _isHitEnemy = true;
    }

    // Once in a blow: whoever has held the button so long raises his shield.
    private bool Defends()
    {
        // Zero or less turns the check off. The time is cleared before the button is looked at, so
        // a failed try is not repeated within the blow.
        if (_defendTime <= 0 || _time < _defendTime) return false;
        _defendTime = NoCheck;
        if (!Player.HoldingActionButtonType.IsAttack()) return false;
        Player.OnDefend();
        return true;
    }
}
