/*
 * Plays the parts of the fight that are not attacks: his rise from the water, the change of phase,
 * the flight to another place and his death. Each is a state whose update takes at most one step
 * of its switch per frame. The rise ends by calling NextPhase, the change of phase leads straight
 * into the flight, and the flight hands back to NextAction, while death is not left again. Layer
 * and collider are saved on entering a state and restored on leaving it.
 */
using System.Numerics;

namespace WildFive;

// How he comes, changes, moves about and ends.
public sealed partial class IceWizard
{
    private const float FlashFadeInDuration = 0.8f; // s

    private Vector3 _appearStartPos, _appearEndPos;
    /// <summary>
    /// Holds his own layer from OnEnterAppear to OnExitAppear, while he is drawn in that of the
    /// water.
    /// </summary>
    private string _appearCacheSortingLayer = "";
    private Node? _shield;
    private IceWizardConfig.Position _currentPosition = IceWizardConfig.Position.Middle;
    /// <summary>
    /// Starts with the default values because the flight after a change of phase can come before
    /// any ChangePosition action has set it. Later such flights use the config of the last action.
    /// </summary>
    private IceWizardActionChangePosition _changePositionConfig = new();
    private Vector3 _changePositionDestination;
    private Vector2 _changePositionCacheSize, _changePositionCacheOffset;
    private int _slowMotionStep; // 1 while it lasts

    // Out of the water, and so drawn as a part of it.
    private void OnEnterAppear()
    {
        var arena = _manager.Node.Position;
        _appearCacheSortingLayer = SortingLayerID;
        SortingLayerID = _manager.GetWaterSortingLayer();
        Direction = HDirection.Left;
        (_appearStartPos, _appearEndPos) = (arena + config.AppearStartPosition, arena + config.AppearEndPosition);
        Node.Position = _appearStartPos;
        config.AppearWaterEffect?.Create(new Vector3(_appearStartPos.X, arena.Y + config.WaterStartHeight, 0));
        // The shaking stops halfway through the rise: a delay of 2 s and a rise of 3 s give 3.5 s.
        CameraManager.Instance?.Shake(ShakeRadius, ShakeSpeed, config.BossAppearDelay + 0.5f * config.BossAppearDuration);
        config.AppearShakeEffect?.CreateLocal(_manager.Node);
    }

    private void OnUpdateAppear()
    {
        switch (_step)
        {
            case 0 when IsOver(config.BossAppearDelay):
                AnimationTrigger = HashDictionary.Appear;
                AddChildEffect(config.AppearBossEffect);
                break;
            // This step has no guard, as Rise must move him in each frame and calls IsOver itself
            // when the time is up.
            case 1:
                Rise();
                break;
            case 2 when IsOver(config.BossTalkDelay):
                AnimationTrigger = HashDictionary.Talk;
                break;
            case 3 when IsOver(config.BossTalkDuration):
                AnimationTrigger = HashDictionary.SummonEnd;
                break;
            case 4 when IsOver(config.BossWaterDownDelay):
                _manager.MoveDownWater(config.AppearWaterDownSpeed, 0, 1);
                break;
            case 5 when IsOver(config.BossFightDelay):
                // NextPhase raises the phase before it acts, so it is set one lower here. With
                // StartPhase P1 it becomes Appear and then P1; with Die it becomes P3 and leads
                // straight to his death.
                _currentPhase = config.StartPhase - 1;
                NextPhase();
                break;
        }
    }

    private void Rise()
    {
        var time = _stateTime / config.BossAppearDuration;
        // Without a curve he rises evenly, so 1.5 s of 3 s puts him halfway. The clamp keeps a
        // late frame or a curve that leaves 0 to 1 from carrying him past either end.
        var way = Math.Clamp(config.BossAppearSpeedCurve?.At(time) ?? time, 0, 1);
        Node.Position = Vector3.Lerp(_appearStartPos, _appearEndPos, way);
        if (IsOver(config.BossAppearDuration)) Node.Position = _appearEndPos;
    }

    private void OnExitAppear()
    {
        MainGameUI.Instance?.ConstructBossHPBar(this, SpriteFactory.IconBoss(GamePrefs.CurrentZone));
        SortingLayerID = _appearCacheSortingLayer;
        _manager.FinishAppear();
    }

    private void OnEnterPhaseTransition()
    {
        _currentPosition = Before(config.PhaseStartPosition); // the move that follows brings him there
        AnimationTrigger = HashDictionary.PhaseTransition;
        SoundManager.PlaySound(config.PhaseTransitionSound);
    }

    private void OnUpdatePhaseTransition()
    {
        // IsReached does not restart the clock, so the three times all count from the start of the
        // state and should ascend. With 0.5, 1 and 2 s the state lasts 2 s, not 3.5 s.
        switch (_step)
        {
            case 0 when IsReached(config.PhaseTranstionEffectDelay):
                config.PhaseTransitionEffect?.Create(Node.Position, Direction);
                Dress();
                break;
            case 1 when IsReached(config.PhaseTransitionBulletDelay):
                if (config.PhaseTransitionBullet is { } bullet) BulletManager.CreateEnemyBullet(bullet, Node.Position, this, Direction);
                break;
            case 2 when IsReached(config.PhaseTransitionDuration):
                // NextPhase has already set the action state to Before, so when this flight ends,
                // NextAction begins with the rest before the first action of the new phase.
                ChangeState(_changePositionState);
                break;
        }
    }

    // The later phases have robes of their own.
    private void Dress() => Node.Below<RigView>()!.Drawing = new($"{Art.IceWizard.Name}.Phase{Animator!.Get(HashDictionary.Phase)}");

    private void OnEnterChangePosition()
    {
        var box = Node.Get<ContactBox>()!;
        (_changePositionCacheSize, _changePositionCacheOffset) = (box.Size, box.Offset);
        // The larger or smaller box of the shield counts for the whole state; the size and offset
        // saved above are put back by OnExitChangePosition, also when the flight is cut short.
        SetCollider(config.ShieldColliderSize, config.ShieldColliderOffset);
        _currentPosition = After(_currentPosition);
        _changePositionDestination = _manager.GetPosition(_currentPosition);
        SetDirectionToPlayer();
        AnimationTrigger = HashDictionary.Idle;
        _shield.SetShow(true);
        PlayShield(HashDictionary.Appear);
    }

    private void OnUpdateChangePosition()
    {
        switch (_step)
        {
            case 0 when IsOver(_changePositionConfig.DelayBefore):
                // IsOver has already moved to step 1, so if he is in place he keeps his pose and
                // Fly ends the flight in the next frame.
                if (Node.Position == _changePositionDestination) break;
                SetDirection(right: Node.Position.X <= _changePositionDestination.X);
                AnimationTrigger = HashDictionary.MoveForward;
                break;
            case 1:
                Fly();
                break;
            case 2 when IsOver(_changePositionConfig.DelayAfter):
                NextAction();
                break;
        }
    }

    private void Fly()
    {
        var way = _changePositionDestination - Node.Position;
        var step = _changePositionConfig.MoveSpeed * Clock.Delta;
        // At speed 5 and a frame of 0.02 s a step is 0.1 long; from 0.25 away he goes to 0.15, to
        // 0.05 and then exactly onto the goal. A distance of 0 also ends here, so Normalize never
        // gets a zero vector.
        if (way.Length() > step)
        {
            Node.Position += Vector3.Normalize(way) * step;
            return;
        }
        Node.Position = _changePositionDestination;
        (_stateTime, _step) = (0, _step + 1);
        // At either side he looks towards the middle of the hall; in the middle he looks at the
        // hero.
        if (_currentPosition == IceWizardConfig.Position.Middle) SetDirectionToPlayer();
        else SetDirection(right: _currentPosition == IceWizardConfig.Position.Left);
        AnimationTrigger = HashDictionary.Idle;
    }

    private void OnExitChangePosition()
    {
        PlayShield(HashDictionary.Disappear);
        SetCollider(_changePositionCacheSize, _changePositionCacheOffset);
    }

    private void PlayShield(int clip) => _shield?.Below<ClipPlayer>()?.Play(clip);

    private static IceWizardConfig.Position After(IceWizardConfig.Position position) =>
        position == IceWizardConfig.Position.Right ? IceWizardConfig.Position.Left : position + 1;

    /// <summary>
    /// Two steps forward in a ring of three places are one step back. With another number of places
    /// this would no longer hold.
    /// </summary>
    private static IceWizardConfig.Position Before(IceWizardConfig.Position position) => After(After(position));

    private void OnEnterDie()
    {
        AnimationTrigger = HashDictionary.Die;
        if (!Died) OnDie(HDirection.None); // the fight was to begin with his end
        BossSummon.Instance?.KillAll();
        SoundManager.PlaySound(config.DieSound);
        Player.ForceStand();
        SetDirectionToPlayer();
    }

    private void OnUpdateDie()
    {
        // The slow motion reads the same _stateTime as the steps below. These must therefore use
        // IsReached, since IsOver would set the clock back and upset it.
        SlowDown();
        switch (_step)
        {
            case 0 when IsReached(config.DieEffectDelay):
                config.DieEffect?.Create(Node.Position, Direction);
                break;
            case 1 when IsReached(config.DieFlashDelay):
                EffectManager.ShowMapOverlayFlash(FlashFadeInDuration, config.DieFlashFadeOutDuration);
                break;
            case 2 when IsReached(config.DieLayOnGroundDelay):
                Node.SetPositionY(_manager.Node.Position.Y);
                AnimationTrigger = HashDictionary.Landing;
                break;
        }
    }

    private void SlowDown()
    {
        // Both limits count from the start of the state. With 0.5 and 1.5 the slow motion sets in
        // at 0.5 and ends at 1.5; then _slowMotionStep is 2 and the clock's scale is left alone.
        if (_slowMotionStep > 1 || _stateTime < (_slowMotionStep == 0 ? config.DieSlowMotionDelay : config.DieSlowMotionDuration)) return;
        Clock.Scale = _slowMotionStep++ == 0 ? config.DieSlowMotionScale : 1;
    }
}
