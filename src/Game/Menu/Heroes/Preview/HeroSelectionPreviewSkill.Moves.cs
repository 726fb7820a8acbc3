/*
 * Builds the looping previews of the run attack and the double jump. The entry methods turn the
 * skill level into flags, show the enemies in use, lay out the button presses and join a player
 * timeline with an optional enemy timeline through FinishInitActing. The flags must be set first,
 * since the timeline builders branch on them and Begin runs the start method at once. Player and
 * enemy do not signal each other: they meet because both timelines are built from the same
 * constants, so a changed delay has to be checked on both sides.
 */
using System.Numerics;

namespace WildFive;

// A dash through enemies, and a jump on top of a jump.
public sealed partial class HeroSelectionPreviewSkill
{
    /// <summary>
    /// The loop lasts 1 + 1 + 1.5 = 3.5 s. Both punch delays count from the start of the run, not
    /// of the loop: the swing comes at 1.6 s and the wolf is hit at 1.8 s.
    /// </summary>
    private const float RunAttackPlayerStartX = -200, RunAttackPlayerEndX = 200, RunAttackStartDuration = 1, RunAttackDuration = 1, RunAttackEndDuration = 1.5f,
        RunAttackPunchDelay = 0.6f, RunAttackEnemyPunchedDelay = 0.8f, RunAttackDoubleTapDuration = 0.2f, SecondWolfDelay = 0.05f;

    /// <summary>
    /// Both X deltas are measured from the start at -50, so the first jump ends at x 0 and the
    /// second at x 40. The hit delay counts from the second jump: 1 + 0.5 + 0.2 = 1.7 s.
    /// </summary>
    private const float _doubleJumpEnemyJumpForce = 320, DoubleJumpPlayerStartPosX = -50, DoubleJumpStartDuration = 1,
        DoubleJumpFirstJumpDuration = 0.5f, DoubleJumpSecondJumpDuration = 0.5f,
        DoubleJumpFirstJumpHeight = 180, DoubleJumpFirstJumpDeltaX = 50, DoubleJumpSecondJumpDeltaX = 90, DoubleJumpEndDuration = 1, DoubleJumpHitDelay = 0.2f;

    private bool _runAttackPunch, _runAttackPunchDouble, _runAttackRunning, _doubleJumpAttack;
    private RunData _runAttackData = new();
    /// <summary>
    /// These hang on the hero, not on effectRoot, so the clearing of effectRoot at each loop does
    /// not reach them and they need their own end methods.
    /// </summary>
    private Node? _runAttackEffect, _doubleJumpEffect;
    /// <summary>
    /// Their nodes lie under effectRoot and go when it is cleared, so the references serve just the
    /// run that made them.
    /// </summary>
    private ParticleSystemController? _runAttackDustController, _runAttackWindController;

    private RunAttackDataAdapter? RunAttackDataAdapter => Config?.RunAttackDataAdapter ?? PlayerConfig.Instance.GetRunAttackDataAdapter(_skillLevel);

    /// <summary>
    /// Level 1 is a plain run, level 2 adds the punch and a wolf, level 3 a second wolf. The
    /// running flag is cleared here because a preview killed in mid-run leaves it set, and the
    /// update would then emit from trails already destroyed.
    /// </summary>
    private void PreviewRunAttack()
    {
        (_runAttackPunch, _runAttackPunchDouble, _runAttackRunning) = (_skillLevel > 1, _skillLevel > 2, false);
        _runAttackData = Config?.RunData ?? PlayerConfig.Instance.RunData;
        _wolf1.SetActive(_runAttackPunch);
        _wolf2.SetActive(_runAttackPunchDouble);
        // The second tap falls on the start of the run: presses come at 0.8 s, 1 s and, with the
        // punch, 1.6 s.
        ConstructPreviewButtons(_runAttackPunch ? [ControlButtonType.Right, ControlButtonType.Right, ControlButtonType.Attack]
            : [ControlButtonType.Right, ControlButtonType.Right],
            [RunAttackStartDuration - RunAttackDoubleTapDuration, RunAttackDoubleTapDuration, RunAttackPunchDelay]);
        (_runAttackPunch ? FinishInitActing(RunAttackPlayerTween(), RunAttackEnemyTween()) : FinishInitActing(RunAttackPlayerTween()))
            .OnEnded(RunAttackEndEffect);
    }

    /// <summary>
    /// Linear speed lets the hero's place be reckoned from the time: at the punch he is at -200 +
    /// 400 * 0.6 = 40, and at the hit at 120, 70 short of the first wolf.
    /// </summary>
    private Timeline RunAttackPlayerTween()
    {
        var acts = Begin(RunAttackPlayerStart).Rest(RunAttackStartDuration).Call(RunAttackPlayerRun)
            .Then(PlayerTransform.MoveLocalXTo(RunAttackPlayerEndX, RunAttackDuration).Eased(Eases.Linear)).Call(RunAttackPlayerEnd).Rest(RunAttackEndDuration);
        // Set by absolute time because it falls inside the run; a chained Call would wait until
        // the run is over.
        if (_runAttackPunch) acts.At(RunAttackStartDuration + RunAttackPunchDelay, RunAttackPlayerPunch);
        return acts.OnUpdated(RunAttackPlayerUpdate);
    }

    private void RunAttackPlayerStart()
    {
        PlayerTransform.LocalPosition = new(RunAttackPlayerStartX, 0, 0);
        Player.SetTrigger(TriggerHelper.Stand);
    }

    private void RunAttackPlayerRun()
    {
        _runAttackDustController = RunAttackConstructEffect(_runAttackData.DustEffect);
        _runAttackWindController = RunAttackConstructEffect(_runAttackData.WindEffect);
        // Raised once both trails are made, since the update emits from them while the flag is up.
        _runAttackRunning = true;
        Player.SetTrigger(TriggerHelper.Run);
    }

    private void RunAttackPlayerUpdate()
    {
        // The timeline also updates during the rests before and after the run, when the hero
        // stands still and must leave no trail.
        if (!_runAttackRunning) return;
        _runAttackDustController?.HEmit(PlayerTransform.Position, _runAttackData.DustStep);
        _runAttackWindController?.HEmit(PlayerTransform.Position, _runAttackData.WindStep);
    }

    private void RunAttackPlayerPunch()
    {
        PlayPlayerAnimation(TriggerHelper.RunAttack);
        // Without attack data the move is still shown, but silently and with no effect.
        if (RunAttackDataAdapter is not { } attack) return;
        SoundManager.PlaySound(attack.Data.AttackSound);
        SoundManager.PlaySound(attack.Data.BulletSound);
        _runAttackEffect = attack.AttackEffect?.CreateLocal(PlayerTransform);
    }

    private void RunAttackPlayerEnd()
    {
        _runAttackRunning = false;
        RunAttackEndEffect();
        Player.SetTrigger(TriggerHelper.Stand);
        // The punch went through PlayPlayerAnimation, which shows a yoyo for Elex; it is put away
        // here.
        if (_playerType == PlayerType.Elex) StopYoyoAnimation(PlayerTransform);
    }

    /// <summary>
    /// Runs at the end of the run and again when the whole timeline ends, which covers a preview
    /// stopped in mid-punch. Clearing the field lets it be called twice.
    /// </summary>
    private void RunAttackEndEffect()
    {
        _runAttackEffect?.Destroy();
        _runAttackEffect = null;
    }

    // Behind a hero who runs to the right
    private ParticleSystemController? RunAttackConstructEffect(Template? template)
    {
        if (template == null) return null;
        // The prototype's local position serves as the offset from the hero and goes to the
        // controller, while the copy itself is put right on him.
        var (trail, offset) = (template.Copy(), template.Prototype.LocalPosition);
        trail.Attach(effectRoot);
        var controller = trail.Below<ParticleSystemController>()!;
        controller.Construct(PlayerTransform.Position, offset, HDirection.Left, emitAtAwake: false);
        trail.Position = PlayerTransform.Position;
        return controller;
    }

    /// <summary>
    /// The first wolf is thrown at 1.8 s to x 300, the second at 1.85 s to x 340, so that they
    /// neither fly nor land as one.
    /// </summary>
    private Timeline RunAttackEnemyTween()
    {
        const float endX = 300, secondEndX = 340, punched = RunAttackStartDuration + RunAttackEnemyPunchedDelay;
        var acts = Begin(RunAttackEnemyStart).Rest(punched).Call(RunAttackEnemyPunched).Then(GetWolfKnockOutSequence(_wolf1, endX));
        return _runAttackPunchDouble ? acts.At(punched + SecondWolfDelay, GetWolfKnockOutSequence(_wolf2, secondEndX)) : acts;
    }

    private void RunAttackEnemyStart()
    {
        _wolf1.Stand(new(190, 0, 0), HDirection.Left);
        _wolf1.SetTrigger(TriggerHelper.Stand);
        if (!_runAttackPunchDouble) return;
        _wolf2.Stand(new(230, 0, 0), HDirection.Left);
        _wolf2.SetTrigger(TriggerHelper.Stand);
    }

    private void RunAttackEnemyPunched()
    {
        if (RunAttackDataAdapter?.DamageEffect is { } effect) CreateEffect(effect, new(200, 60, 0));
    }

    /// <summary>
    /// From level 2 on the second jump is an attack and the bird takes part.
    /// </summary>
    private void PreviewDoubleJump()
    {
        _doubleJumpAttack = _skillLevel > 1;
        _bird.SetActive(_doubleJumpAttack);
        ConstructPreviewButtons([ControlButtonType.Jump, ControlButtonType.Jump], [DoubleJumpStartDuration, DoubleJumpFirstJumpDuration]);
        (_doubleJumpAttack ? FinishInitActing(DoubleJumpPlayerTween(), DoubleJumpEnemyTween()) : FinishInitActing(DoubleJumpPlayerTween()))
            .OnEnded(DoubleJumpEndEffect);
    }

    /// <summary>
    /// The first jump ends in the air at height 180; the second starts from there at 1.5 s and
    /// reaches the ground at 2 s. The last rest makes the loop 3 s long.
    /// </summary>
    private Timeline DoubleJumpPlayerTween()
    {
        const float height = 120, secondHeight = 300;
        return Begin(DoubleJumpPlayerStart).Rest(DoubleJumpStartDuration)
            .Call(DoubleJumpPlayerFirstJump)
            .Then(PlayerTransform.JumpLocalTo(new(DoubleJumpPlayerStartPosX + DoubleJumpFirstJumpDeltaX, DoubleJumpFirstJumpHeight, 0), height,
                DoubleJumpFirstJumpDuration))
            .Call(DoubleJumpPlayerSecondJump)
            .Then(PlayerTransform.JumpLocalTo(new(DoubleJumpPlayerStartPosX + DoubleJumpSecondJumpDeltaX, 0, 0), secondHeight, DoubleJumpSecondJumpDuration))
            .Call(DoubleJumpPlayerLanding).Rest(DoubleJumpEndDuration);
    }

    private void DoubleJumpPlayerStart()
    {
        PlayerTransform.LocalPosition = new(DoubleJumpPlayerStartPosX, 0, 0);
        Player.SetTrigger(TriggerHelper.Stand);
    }

    private void DoubleJumpPlayerFirstJump()
    {
        SoundManager.PlaySound(SoundID.PlayerJump);
        Player.SetTrigger(TriggerHelper.Jump);
    }

    private void DoubleJumpPlayerSecondJump()
    {
        SoundManager.PlaySound(SoundID.PlayerJump);
        if (!_doubleJumpAttack)
        {
            Player.SetTrigger(TriggerHelper.DoubleJump);
            CreateEffect(EffectFactory.Landing);
            return;
        }
        PlayPlayerAnimation(TriggerHelper.DoubleJumpAttack);
        // Parented to the hero so that it follows him down; DoubleJumpEndEffect takes it away on
        // landing.
        if (_playerType == PlayerType.Alex) _doubleJumpEffect = Effects.DoubleJumpAttack.CreateLocal(PlayerTransform);
    }

    private void DoubleJumpPlayerLanding()
    {
        DoubleJumpEndEffect();
        CreateEffect(EffectFactory.Landing);
        Player.SetTrigger(TriggerHelper.Stand);
        SoundManager.PlaySound(SoundID.PlayerLanding);
        if (_playerType == PlayerType.Elex) StopYoyoAnimation(PlayerTransform);
    }

    private void DoubleJumpEndEffect()
    {
        _doubleJumpEffect?.Destroy();
        _doubleJumpEffect = null;
    }

    /// <summary>
    /// The bird is hit at 1.7 s, comes down at 2.2 s and has slid to a stop at 2.5 s, before the
    /// player's 3 s are over.
    /// </summary>
    private Timeline DoubleJumpEnemyTween()
    {
        // Two half turns of 0.15 s each fill the 0.3 s slide.
        const float endX = 300, slideX = 400, halfTurn = -180, jump = 0.5f, slide = 0.3f; // s
        const float bounce = 60; // he turns about his feet, so on the ground he would sink into it
        var bird = _bird.SceneObject;
        return Begin(DoubleJumpEnemyStart).Rest(DoubleJumpStartDuration + DoubleJumpFirstJumpDuration + DoubleJumpHitDelay).Call(DoubleJumpEnemyHit)
            .Then(bird.JumpLocalTo(new(endX, 0, 0), _doubleJumpEnemyJumpForce, jump))
            .Then(bird.JumpLocalTo(new(slideX, 0, 0), bounce, slide)).With(bird.TurnTo(halfTurn, slide / 2).Eased(Eases.Linear).Looped(2, Loop.GoOn))
            .Call(DoubleJumpEnemyEnd);
    }

    private void DoubleJumpEnemyStart()
    {
        _bird.Stand(new(130, 300, 0), HDirection.Left);
        _bird.SetTrigger(HashDictionary.Fly);
    }

    private void DoubleJumpEnemyHit()
    {
        // A hero with a Config shows the last entry of the table, the one without shows the first.
        CreateHitEffect(Effects.AirAttackDamages[Config == null ? 0 : ^1].First);
        _bird.SetTrigger(HashDictionary.Fall);
        _bird.PlayHitColorEffect();
    }

    private void DoubleJumpEnemyEnd() => _bird.SetTrigger(HashDictionary.TouchGround);
}
