/*
 * Plays one attack: OnEnter stops the soldier and draws the length, OnUpdate fires once and then
 * resets him, and OnOwnerUpdate runs down the pause that IsReady waits for.
 */
namespace WildFive.SoldierStates;

/// <summary>One blow or shot.</summary>
public sealed class Attack : Agent
{
    private Node? _effect;
    private float _attackTime, _time, _attackRate; // s
    private bool _isFired;

    public override bool IsReady => _attackRate <= 0;
    public override bool FallWhenLostPlatform => false;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.StopMove();
        AnimationTrigger = TriggerHelper.Attack;
        SoundManager.PlaySound(Config.AttackSoundID);
        _effect = Owner.PlayAttackEffect(Config.AttackBulletEffect, _ => _effect = null);
        (_attackTime, _time, _isFired) = (Config.AttackAttackTime.Random, 0, false);
    }

    public override void OnUpdate()
    {
        _time += Clock.Delta;
        if (!_isFired && _time >= Config.AttackBulletTime)
        {
            _isFired = true;
            Fire();
            _attackRate = Config.AttackRate.Random;
        }
        // He may not leave before the shot is out. With a bullet time of 0.5 and a drawn length of
        // 0.3, he fires at 0.5 and resets in the same update.
        if (_isFired && _time >= _attackTime) Owner.OnReset();
    }

    public override void OnOwnerUpdate()
    {
        if (_attackRate > 0) _attackRate -= Clock.Delta;
    }

    public override void OnExit()
    {
        EffectManager.DestroyEffect(ref _effect);
        base.OnExit();
    }

    private void Fire()
    {
        if (Config.AttackBullet is not { } bullet) return;
        if (Config.AttackType == EnemyAttackType.Prepare && bullet.Prototype.Get<BombBullet>() != null) CreateThrowBullet(bullet, Owner.PlayerAttackPos);
        else CreateBullet(bullet);
    }
}
