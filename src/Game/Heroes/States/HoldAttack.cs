/*
 * Times one blow at the held enemy: Strike runs once after Time.Bullet, GoOn is tried once after
 * Time.Ready, and the hero stands after Time.Attack. The damage record is built in OnStart and
 * reused by later blows.
 */
namespace WildFive.HeroStates;

/// <summary>Strikes the enemy in his hands, and draws mana from him.</summary>
public sealed class HoldAttack(HoldAttackData data) : Blow
{
    private DamageData3 _damageData = null!; // made at the start
    private Enemy? _grabbedEnemy;
    private float _time; // s
    private bool _isFired;

    public override PlayerState State => PlayerState.HoldAttack;

    public override void OnEnter()
    {
        base.OnEnter();
        Player.StopMove();
        (_grabbedEnemy, _time, _isFired) = (Player.GrabbedEnemy, 0, false);
        SoundManager.PlaySound(data.Sound);
        Player.AnimationTrigger = TriggerHelper.HoldAttack;
        ShowEffect(data.AttackEffect);
    }

    public override void OnUpdate()
    {
        _time += Clock.Delta;
        if (!_isFired && _time >= data.Time.Bullet)
        {
            _isFired = true;
            Strike();
            // The strike can end this state, and then the later steps must not run.
            if (IsExited) return;
        }
        if (!IsReady && _time >= data.Time.Ready)
        {
            IsReady = true;
            if (GoOn()) return;
        }
        if (_time >= data.Time.Attack) Player.OnStand();
    }

    protected override void OnStart()
    {
        _damageData = DamageData3.Create(Player, data.Damage, data.Force);
        _damageData.SetEffectTemplate(data.DamageEffect);
    }

    private void Strike()
    {
        // The enemy was noted on entry and may be gone by the time the blow falls.
        if (!_grabbedEnemy.Exists()) return;
        _damageData.SetAABB(_grabbedEnemy.Collider);
        _damageData.SetDirection(Player.Direction);
        if (!_grabbedEnemy.OnDamaged(_damageData)) return;
        // Reached only if the enemy took the damage, so a refused blow yields no mana.
        data.RegenEffect?.Copy().Get<RegenManaEffect>()!.Construct(_grabbedEnemy.Node, Player.Node, Player.Node);
        Player.AddMana(data.Mana);
    }
}
