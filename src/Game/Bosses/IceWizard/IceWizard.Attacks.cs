/*
 * Runs the wizard's attacks as states. On entry a state reads the config that ExecuteAction stored
 * just before and starts its clips, sounds and effects; its update then watches _stateTime until
 * it calls NextAction. Progress is held in _step, except that the shots use _attackState and the
 * timed pillars use an index into their list. A lost game, a new phase or his death can cut an
 * attack short, so what would outlast it, such as the clip speed or the flood, is put right in the
 * exit handlers.
 */
using System.Numerics;

namespace WildFive;

// Minions, bullets, pillars and the flood.
public sealed partial class IceWizard
{
    private const float WaterSpellForceDownSpeed = 8; // units per second, of a flood that ends early

    /// <summary>
    /// A sorted copy of the config's array, so that sorting leaves the config as it was.
    /// </summary>
    private readonly List<IceWizardActionMultiPillarAttack.PillarAttack> _multiPillarAttackDatas = [];
    private readonly List<float> _pillarDelays = []; // s

    // Of the last action of each kind
    private IceWizardActionSummon _summonConfig = null!;
    private IceWizardActionSimpleAttack _simpleAttackConfig = null!;
    private IceWizardActionWaterSpell _waterSpellConfig = null!;
    private IceWizardActionPillarAttack _pillarAttackConfig = null!;
    private IceWizardActionMultiPillarAttack _multiPillarAttackConfig = null!;

    private float _attackClipLength; // s
    private float _chargeSpeed = -1; // of its clip; not known before the first shot
    private int _attackCount;        // from 1
    private AttackState _attackState;
    private int _multiPillarAttackIndex;
    private float _waterMoveDuration; // s
    private Node? _waterSpellCharge;

    /// <summary>
    /// One shot runs through these in order: charging until the bullet leaves, playing out the rest
    /// of the clip, then pausing before the next shot.
    /// </summary>
    public enum AttackState { BeginAttack, Attacked, WaitForNextAttack }

    private void OnEnterSummon()
    {
        AnimationTrigger = HashDictionary.Summon;
        SoundManager.PlaySound(_summonConfig.SummonSound);
    }

    private void OnUpdateSummon()
    {
        // The step test comes first, so IsReached runs until it succeeds once and the minions are
        // called a single time. It leaves _stateTime alone, so SummonDuration below still counts
        // from the start of the action.
        if (_step == 0 && IsReached(_summonConfig.SummonTime)) BossSummon.Instance?.Summon(false);
        if (_stateTime >= _summonConfig.SummonDuration) NextAction();
    }

    private void OnEnterSimpleAttack()
    {
        _attackCount = 1;
        BeginShot();
    }

    private void BeginShot()
    {
        (_attackState, _stateTime) = (AttackState.BeginAttack, 0);
        AnimationTrigger = HashDictionary.Attack;
        // Fits the clip to the shot: a clip of 1 s with an AttackDuration of 0.5 s plays at speed
        // 2.
        AnimationSpeed = _attackClipLength / _simpleAttackConfig.AttackDuration;
        var charge = PlayEffect(_simpleAttackConfig.ChargeAttackEffect, Direction);
        charge?.Attach(Node);
        if (charge?.Below<ClipPlayer>() is { } clips)
        {
            // Lets the charge clip last just until the bullet leaves: 0.6 s of clip with an
            // AttackTime of 0.3 s gives speed 2.
            if (_chargeSpeed < 0) _chargeSpeed = clips.LengthOf(nameof(HashDictionary.Appear)) / _simpleAttackConfig.AttackTime;
            clips.Speed = _chargeSpeed;
        }
        SetDirectionToPlayer();
    }

    private void OnUpdateSimpleAttack()
    {
        // Shoot leaves _stateTime running, so AttackTime and AttackDuration both count from
        // BeginShot, while EndShot restarts it for the pause. With 0.3, 0.8 and a pause of 0.5 s,
        // the bullet leaves at 0.3 s, the shot ends at 0.8 s and the next begins just after 1.3 s.
        switch (_attackState)
        {
            case AttackState.BeginAttack when _stateTime >= _simpleAttackConfig.AttackTime:
                Shoot();
                break;
            case AttackState.Attacked when _stateTime >= _simpleAttackConfig.AttackDuration:
                EndShot();
                break;
            case AttackState.WaitForNextAttack when _stateTime > _simpleAttackConfig.DelayBetweenAttacks:
                BeginShot();
                break;
        }
    }

    private void Shoot()
    {
        _attackState = AttackState.Attacked;
        // He turns first because the effects and the bullet below are given Direction. The bullet
        // gets the hero's centre as it is now, not as it was when the charge began.
        SetDirectionToPlayer();
        PlayEffect(_simpleAttackConfig.AttackEffect, Direction);
        PlayEffect(_simpleAttackConfig.BulletTemplate, Direction)!.Get<IceWizardBullet>()!.Construct(Player.CenterPosition, _simpleAttackConfig);
        SoundManager.PlaySound(_simpleAttackConfig.AttackSound);
    }

    private void EndShot()
    {
        (_attackState, _stateTime) = (AttackState.WaitForNextAttack, 0);
        // The count starts at 1 and is raised after a shot. With NumAttack 3 it becomes 2, 3 and
        // then 4, which ends the action after the third shot; a NumAttack of 0 still gives one.
        if (++_attackCount > _simpleAttackConfig.NumAttack)
        {
            NextAction();
            return;
        }
        AnimationSpeed = 1;
        AnimationTrigger = HashDictionary.Idle;
    }

    /// <summary>
    /// Needed for an action that ends or is cut short in mid-shot, as the fitted speed would
    /// otherwise carry over into the clips that follow.
    /// </summary>
    private void OnExitSimpleAttack() => AnimationSpeed = 1;

    private void OnEnterPillarAttack()
    {
        AnimationTrigger = HashDictionary.PreSummon;
        SetDirectionToPlayer();
        var (row, pillar) = (_pillarAttackConfig, _pillarAttackConfig.PillarConfig);
        _pillarDelays.Clear();
        // The delays are even steps, 0, 0.2, 0.4 and so on for a DelayBetween of 0.2. Shuffling
        // them makes the pillars rise in random order while their places stay evenly spaced.
        for (var i = 0; i < row.NumPillar; i++) _pillarDelays.Add(row.DelayBetween * i);
        _pillarDelays.Shuffle();
        var left = _manager.ClampPillarPosX(Player.Node.Position.X, row.Range) - row.Range / 2;
        for (var i = 0; i < row.NumPillar; i++)
        {
            var size = Chance.Between(row.MinSize, row.MaxSize) * (Chance.Whole(0, 2) == 1 ? -1 : 1);
            // Four pillars over a Range of 8 around 0 stand at -4, -2, 0 and 2. Both x and size
            // are declared inside the loop, so each delayed call keeps its own values.
            var x = left + row.Range / row.NumPillar * i;
            Node.DelayCall(_pillarDelays[i], () => PlacePillar(pillar, x, size));
        }
        SoundManager.PlaySound(row.AttackSound);
    }

    private void OnUpdatePillarAttack()
    {
        // IsOver restarts the clock, so the three durations add up: 1, 2 and 0.5 s end the action
        // after 3.5 s. The delays of the single pillars play no part in this.
        switch (_step)
        {
            case 0 when IsOver(_pillarAttackConfig.PillarConfig.Delay):
                AnimationTrigger = HashDictionary.Summon;
                break;
            case 1 when IsOver(_pillarAttackConfig.PillarConfig.HoldDuration):
                AnimationTrigger = HashDictionary.SummonEnd;
                break;
            case 2 when IsOver(_pillarAttackConfig.EndDuration):
                NextAction();
                break;
        }
    }

    private void OnEnterMultiPillarAttack()
    {
        _multiPillarAttackDatas.Clear();
        _multiPillarAttackDatas.AddRange(_multiPillarAttackConfig.PillarAttacks);
        _multiPillarAttackDatas.Sort();
        _multiPillarAttackIndex = 0;
        AnimationTrigger = HashDictionary.Summon;
        SoundManager.PlaySound(_multiPillarAttackConfig.AttackSound);
    }

    private void OnUpdateMultiPillarAttack()
    {
        // Once all pillars are placed, the clock runs from the last of them, because it was set to
        // 0 there. Until then it runs from the start of the action, as the delays of the pillars
        // require.
        if (_multiPillarAttackIndex == _multiPillarAttackDatas.Count)
        {
            if (_stateTime > _multiPillarAttackConfig.AttackEndDuration) NextAction();
            return;
        }
        var next = _multiPillarAttackDatas[_multiPillarAttackIndex];
        // One pillar at most is placed per frame, so pillars with equal delays follow each other
        // frame by frame.
        if (_stateTime < next.Delay) return;
        PlacePillar(_multiPillarAttackConfig.PillarConfig, _manager.ClampPillarPosX(_manager.Node.Position.X + next.XPos, 0), next.Size);
        if (++_multiPillarAttackIndex == _multiPillarAttackDatas.Count) _stateTime = 0;
    }

    private void PlacePillar(IceWizardActionPillarAttack.IceWizardPillarConfig pillar, float x, float size)
    {
        var copy = pillar.Template.Copy();
        copy.Get<IceWizardPillar>()!.Construct(new(x, _manager.Node.Position.Y + pillar.Template.Prototype.LocalPosition.Y, 0), pillar);
        // A negative size mirrors the pillar without turning it upside down: -1.2 gives a scale of
        // (-1.2, 1.2).
        copy.Scale = new(size, Math.Abs(size));
    }

    private void OnEnterWaterSpell()
    {
        _manager.ResetWater();
        _manager.SetEnabledRandomWoodenPlatform(_waterSpellConfig.NumPlatformHiden);
        _manager.SpawnWaterWarning(_waterSpellConfig.WarningEffect, _waterSpellConfig.WarningEffectDuration);
        CameraManager.Instance?.Shake(ShakeRadius, ShakeSpeed, _waterSpellConfig.PrepareDuration);
        AnimationTrigger = HashDictionary.Summon;
        PlayEffect(_waterSpellConfig.CastEffect, Direction);
        _waterSpellCharge = PlayEffect(_waterSpellConfig.ChargeEffect, Direction);
        // Keeps the charge at his muzzle bone while he moves through the casting clip.
        _waterSpellCharge?.Add(new BoneFollower(Node.Below<RigView>()!, "muzzle"));
        _waterSpellConfig.ShakeEffect?.CreateLocal(_manager.Node);
        SoundManager.PlaySound(_waterSpellConfig.SoundBegin);
    }

    private void OnUpdateWaterSpell()
    {
        switch (_step)
        {
            case 0 when IsOver(_waterSpellConfig.PrepareDuration):
                _waterMoveDuration = _manager.MoveUpWater(_waterSpellConfig.WaterHeight, _waterSpellConfig.MoveUpSpeed);
                break;
            // The time the water takes to rise is added, so that HoldDuration counts from the full
            // height: 1.5 s of rising and 4 s of holding make 5.5 s.
            case 1 when IsOver(_waterSpellConfig.HoldDuration + _waterMoveDuration):
                AnimationTrigger = HashDictionary.SummonEnd;
                _waterSpellCharge?.Below<ClipPlayer>()?.Play(HashDictionary.End);
                break;
            case 2 when IsOver(_waterSpellConfig.MoveDownDelay):
                _waterMoveDuration = MoveDownWater(_waterSpellConfig.MoveDownSpeed);
                SoundManager.PlaySound(_waterSpellConfig.SoundDown);
                break;
            case 3 when IsOver(_waterMoveDuration):
                NextAction();
                break;
        }
    }

    private void OnExitWaterSpell()
    {
        if (_waterSpellCharge.Exists()) _waterSpellCharge.Destroy();
        CameraManager.Instance?.StopShake();
        // ChangeState resets _step only after this handler, so it still tells how far the spell
        // came. From step 3 on the water has already been sent down; before that it must be done
        // here, or the flood would stay after a spell that was cut short.
        if (_step < 3) MoveDownWater(WaterSpellForceDownSpeed);
    }

    private float MoveDownWater(float speed) =>
        _manager.MoveDownWater(speed, _waterSpellConfig.WoodenPlatformDownDelay, _waterSpellConfig.WoodenPlatformDownSpeed);
}
