/*
 * Builds the demonstrations of the ground combo and the air attack. For either one, a Preview
 * method works out the timings, lays out the button presses, and passes a player timeline and an
 * enemy timeline to FinishInitActing. The timelines do not signal one another: blows and reactions
 * meet only because both count the same durations from their start, so a changed pause must be
 * changed on both sides. PlayPlayerGroundAttackTween stands apart and needs only an animator.
 */
using System.Numerics;
using WildFive.HeroStates;

namespace WildFive;

// The combo, and the dives from above.
public sealed partial class HeroSelectionPreviewSkill
{
    /// <summary>
    /// Both arrays are read by index together, so there must be a bullet time for each ready time.
    /// </summary>
    private float[] _groundAttackReadyTimes = [], _groundAttackBulletTimes = []; // s from a blow to the next one, and until it hits
    private int _airAttackTotalHit;
    private Node? _airAttackEffect;

    public Vector3 GroundAttackPlayerStartPos { get; init; } = Vector3.Zero;
    public Vector3 GroundAttackEnemyStartPos { get; init; } = new(320, 0, 0);
    public float GroundAttackStartDuration { get; init; } = 1;
    public float GroundAttackBeforeEndDuration { get; init; } = 0.3f;
    public float GroundAttackEndDuration { get; init; } = 1;

    public Vector3 AirAttackPlayerStartPos { get; init; } = new(-100, 0, 0);
    public float AirAttackStartDuration { get; init; } = 1;
    public float AirAttackJumpDuration { get; init; } = 0.2f;
    public float AirAttackJumpHeight { get; init; } = 200;
    public float AirAttackDuration { get; init; } = 0.2f;
    public Vector3 AirAttackForwardDelta { get; init; } = new(150, -150, 0);
    public Vector3 AirAttackBackwardDelta { get; init; } = new(-100, 150, 0);
    public float AirAttackEndDuration { get; init; } = 1;

    /// <summary>The combo of one of the four others, once, wherever he stands.</summary>
    public static Timeline PlayPlayerGroundAttackTween(PlayerType playerType, ClipPlayer animator, float delay)
    {
        // The hero must have a HeroConfig and the animator's node a parent, on which the effects
        // are created.
        var (config, player, show) = (HeroConfig.Of(playerType)!, animator.Node.Parent!, new Timeline());
        show.Rest(delay).Call(() => animator.Fire(TriggerHelper.Stand));
        for (var i = 0; i < config.GroundAttackHits.Length; i++)
        {
            // Triggers count from 1, effects and sounds from 0. Reading them here gives each call
            // its own values; i itself is shared by the whole loop and would be past the end when
            // the calls run.
            var (trigger, effect, sound) = (GroundAttack.GetAnimationTrigger(i + 1), config.Effects.GroundAttacks[i], config.GroundAttackSounds[i]);
            show.Call(() =>
            {
                animator.Fire(trigger);
                if (playerType == PlayerType.Elex) PlayYoyoAnimation(player, trigger);
                effect.CreateLocal(player);
                SoundManager.PlaySound(sound);
            }).Rest(config.GroundAttackReadyTimes[i]);
        }
        return show.Rest(0.3f).Call(() => animator.Fire(TriggerHelper.Stand));
    }

    private void PreviewGroundAttack()
    {
        // A hero without a Config takes his times from PlayerConfig, where the skill level decides
        // them and with them the number of blows.
        _groundAttackReadyTimes = Config?.GroundAttackReadyTimes ?? PlayerConfig.Instance.GroundAttackReadyTimes(_skillLevel);
        _groundAttackBulletTimes = Config?.GroundAttackBulletTimes ?? PlayerConfig.Instance.GroundAttackBulletTimes(_skillLevel);
        // There is one delay more than there are buttons, and the last goes unread. With ready
        // times of 0.4 and 0.5 s the presses fall at 1 and 1.4 s, just when the player strikes.
        ConstructPreviewButtons([.. Enumerable.Repeat(ControlButtonType.Attack, _groundAttackReadyTimes.Length)],
            [GroundAttackStartDuration, .. _groundAttackReadyTimes]);
        FinishInitActing(GroundAttackPlayerTween(), GroundAttackEnemyTween());
    }

    private Timeline GroundAttackPlayerTween()
    {
        var acts = Begin(GroundAttackPlayerStart).Rest(GroundAttackStartDuration);
        for (var i = 0; i < _groundAttackReadyTimes.Length; i++)
        {
            // A copy for the closure, counted from 1 as GetAnimationTrigger expects; effects and
            // sounds take hit - 1.
            var hit = i + 1;
            acts.Call(() => GroundAttackPlayerHit(hit)).Rest(_groundAttackReadyTimes[i]);
        }
        return acts.Rest(GroundAttackBeforeEndDuration).Call(GroundAttackPlayerEnd).Rest(GroundAttackEndDuration);
    }

    private void GroundAttackPlayerStart()
    {
        PlayerTransform.LocalPosition = GroundAttackPlayerStartPos;
        Player.SetTrigger(TriggerHelper.Stand);
    }

    private void GroundAttackPlayerHit(int hit)
    {
        PlayPlayerAnimation(GroundAttack.GetAnimationTrigger(hit));
        CreateEffect(Effects.GroundAttacks[hit - 1]);
        SoundManager.PlaySound((Config?.GroundAttackSounds ?? PlayerConfig.Instance.GroundAttackSounds)[hit - 1]);
    }

    private void GroundAttackPlayerEnd() => Player.SetTrigger(TriggerHelper.Stand);

    private Timeline GroundAttackEnemyTween()
    {
        const float hitX = 100, endX = 250;
        _wolf1.SetActive(true);
        var acts = Begin(GroundAttackEnemyStart).Then(_wolf1.SceneObject.MoveLocalXTo(hitX, GroundAttackStartDuration).Eased(Eases.Linear));
        var swing = GroundAttackStartDuration;
        for (var i = 0; i < _groundAttackReadyTimes.Length; i++)
        {
            var hitIndex = i;
            // Placed by absolute time, not appended, because a blow lands some time after its
            // swing begins. With ready times 0.4 and 0.5 and bullet times 0.1 and 0.2, the swings
            // start at 1 and 1.4 s and the hits come at 1.1 and 1.6 s.
            acts.At(swing + _groundAttackBulletTimes[i], () => GroundAttackEnemeyHit(hitIndex));
            swing += _groundAttackReadyTimes[i];
        }
        return acts.Then(GetWolfKnockOutSequence(_wolf1, endX));
    }

    private void GroundAttackEnemyStart()
    {
        _wolf1.Reset();
        _wolf1.Stand(GroundAttackEnemyStartPos, HDirection.Left);
        _wolf1.SetTrigger(TriggerHelper.WalkAttack);
    }

    private void GroundAttackEnemeyHit(int hitIndex)
    {
        // The closing blow of the combo has its own effect: of three blows, that is index 2.
        CreateHitEffect(hitIndex == _groundAttackReadyTimes.Length - 1 ? Effects.GroundAttackDamage.Last : Effects.GroundAttackDamage.First);
        Stun(_wolf1, hitIndex);
    }

    private void PreviewAirAttack()
    {
        _airAttackTotalHit = Configs.GetAirAttackMaxHit(_skillLevel);
        // The jump is pressed at 1 s and the first attack at 1.2 s. Further attacks follow every
        // 0.4 s, the time of one dive and its way back; the last delay goes unread.
        ConstructPreviewButtons([ControlButtonType.Jump, .. Enumerable.Repeat(ControlButtonType.Attack, _airAttackTotalHit)],
            [AirAttackStartDuration, AirAttackJumpDuration, .. Enumerable.Repeat(2 * AirAttackDuration, _airAttackTotalHit)]);
        // Clears a dive's effect that is still there when the show ends; after a finished dive the
        // field is null and nothing happens.
        FinishInitActing(AirAttackPlayerTween(), AirAttackEnemyTween()).OnEnded(AirAttackEndEffect);
    }

    private Timeline AirAttackPlayerTween()
    {
        // The moves are relative, so the heights must cancel out for him to land at 0. From (-100,
        // 0) he rises to (-100, 200), dives to (50, 50) and springs back to (-50, 200). Each hit
        // thus carries him 50 forward at the same height, and the final fall takes off the 200.
        var acts = Begin(AirAttackPlayerStart).Rest(AirAttackStartDuration).Call(AirAttackPlayerStartJump).Then(Rise(AirAttackJumpHeight).Eased(Eases.Linear));
        for (var i = 0; i < _airAttackTotalHit; i++)
        {
            var hit = i;
            acts.Call(() => AirAttackPlayerJumpForward(hit))
                .Then(PlayerTransform.MoveLocalTo(AirAttackForwardDelta, AirAttackDuration).Relative().Eased(Eases.Linear))
                .Call(AirAttackPlayerJumpBackward)
                .Then(PlayerTransform.MoveLocalTo(AirAttackBackwardDelta, AirAttackDuration).Relative().Eased(Eases.OutCubic));
        }
        return acts.Then(Rise(-AirAttackJumpHeight).Eased(Eases.InCubic)).Call(AirAttackPlayerLanding).Rest(AirAttackEndDuration);

        Tween Rise(float height) => PlayerTransform.MoveLocalTo(new(0, height, 0), AirAttackJumpDuration).Relative();
    }

    private void AirAttackPlayerStart()
    {
        PlayerTransform.LocalPosition = AirAttackPlayerStartPos;
        Player.SetTrigger(TriggerHelper.Stand);
    }

    private void AirAttackPlayerStartJump() => Player.SetTrigger(TriggerHelper.Jump);

    private void AirAttackPlayerJumpForward(int hit)
    {
        Player.SetTrigger(TriggerHelper.AirAttack);
        _airAttackEffect = Effects.AirAttack.CreateLocal(PlayerTransform);
        SoundManager.PlaySound(Config?.AirAttackHits[hit].Sound ?? PlayerConfig.Instance.AirAttackSounds[hit]);
    }

    private void AirAttackPlayerJumpBackward()
    {
        Player.SetTrigger(TriggerHelper.Jump);
        AirAttackEndEffect();
    }

    private void AirAttackEndEffect()
    {
        _airAttackEffect?.Destroy();
        _airAttackEffect = null;
    }

    private void AirAttackPlayerLanding()
    {
        Player.SetTrigger(TriggerHelper.Stand);
        CreateEffect(EffectFactory.Landing);
    }

    private Timeline AirAttackEnemyTween()
    {
        const float hitX = 100, endX = 250;
        _wolf1.SetActive(true);
        // The walk lasts 1 + 0.2 + 0.2 = 1.4 s, so the wolf arrives just as the first dive ends.
        var acts = Begin(AirAttackEnemyStart).Then(_wolf1.SceneObject
            .MoveLocalXTo(hitX, AirAttackStartDuration + AirAttackJumpDuration + AirAttackDuration).Eased(Eases.Linear));
        for (var i = 0; i < _airAttackTotalHit; i++)
        {
            var hit = i;
            // The walk has already covered the wait for the first hit; later ones come a full dive
            // and return apart, at 1.8 s, 2.2 s and so on.
            if (hit > 0) acts.Rest(2 * AirAttackDuration);
            acts.Call(() => AirAttackEnemyHit(hit));
        }
        return acts.Then(GetWolfKnockOutSequence(_wolf1, endX));
    }

    private void AirAttackEnemyStart()
    {
        _wolf1.Stand(new(200, 0, 0), HDirection.Left);
        _wolf1.SetTrigger(TriggerHelper.WalkAttack);
    }

    private void AirAttackEnemyHit(int hit)
    {
        const float spread = 10;
        // Levels count from 1, the array from 0.
        var effects = Effects.AirAttackDamages[_skillLevel - 1];
        // The random offset keeps repeated hits from covering one another exactly.
        CreateEffect(hit == _airAttackTotalHit - 1 ? effects.Last : effects.First, new Vector3(100, 95, 0) + spread * Chance.InSphere());
        Stun(_wolf1, hit);
    }

    // Two clips in turn, or the second blow would not be seen.
    private static void Stun(PreviewEntity enemy, int hit)
    {
        enemy.PlayHitColorEffect();
        enemy.SetTrigger(hit % 2 == 0 ? TriggerHelper.Stun1 : TriggerHelper.Stun2);
    }
}
