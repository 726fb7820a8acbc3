/*
 * Builds the demonstrations of the grab, which ends in a throw or in Elex's blow at the held wolf,
 * and of the shield held against a monkey's shots. PreviewHoldThrow and PreviewHoldAction set up
 * the buttons and hand a player and an enemy timeline to FinishInitActing. The two sides share
 * only constants, so contact depends on their sums agreeing. Nodes that outlive a single act, such
 * as the mana bar and the shield effect, are kept in fields until a later step removes them.
 */
using System.Numerics;

namespace WildFive;

// A throw, a blow at the one in her hands, and a shield.
public sealed partial class HeroSelectionPreviewSkill
{
    private const float HoldThrowStartDuration = 0.5f, HoldThrowWalkInDuration = 0.5f, HoldThrowGrabDuration = 0.5f, HoldThrowThrowUpDuration = 0.25f,
        HoldThrowOnAirDuration = 0.25f, HoldThrowSlideDuration = 0.5f, HoldThrowEndDuration = 0.7f, HoldThrowElexAttackDuration = 1, HoldThrowElexDelay = 0.5f;
    private const int HoldThrowElexAttackCount = 1;
    private const float ManaBefore = 0.6f, ManaAfter = 0.8f; // of the whole bar

    private const float HoldActionPlayerStartX = -180, HoldActionPrepareDuration = 0.5f, HoldActionHitDuration = 1.2f, HoldActionHitEndDuration = 1,
        HoldActionEndDuration = 0.5f,
        HoldActionEnemyBulletDelay = 0.2f, HoldActionEnemyAttackDelay = 0.3f, HoldActionEnemyEndAttackDelay = 0.3f,
        HoldActionEnemyBulletDuration = 0, BulletFlight = 0.3f;
    private const int HoldActionNumHit = 2;

    /// <summary>
    /// From leaving her hands to touching the ground: 0.25 + 0.25 = 0.5 s.
    /// </summary>
    private const float ThrowTime = HoldThrowThrowUpDuration + HoldThrowOnAirDuration;

    /// <summary>From the throw to when the next enemy is hit, by hero.</summary>
    private static readonly float[] HoldThrowEnemyHitDelays = [ThrowTime, 0.1f, ThrowTime, ThrowTime, ThrowTime];

    private static readonly Vector3 HoldActionEnemyBulletStartPos = new(165, 70, 0), HoldActionenemyBulletEndPos = new(-110, 70, 0);

    private bool _holdThrowElexAttack, _holdThrowSlide;
    private PlayerProgressBar? _holdThrowManaBar;
    private Node? _holdActionDefendFX;

    private void PreviewHoldThrow(bool elexAttack)
    {
        // The grab comes at 0.5 + 0.5 = 1 s. The two flags are set before the timelines are built,
        // because the builders choose their steps by them.
        const float grabbed = HoldThrowStartDuration + HoldThrowWalkInDuration;
        (_holdThrowElexAttack, _holdThrowSlide) = (elexAttack, PlayerConfig.Instance.GetFallSlideDistance(_skillLevel) > 0);
        if (elexAttack)
        {
            // Right is pressed at 1 s and the first attack at 1.5 s. That leaves one delay fewer
            // than there are attacks to add, here none.
            ConstructPreviewButtons([ControlButtonType.Right, .. Enumerable.Repeat(ControlButtonType.Attack, HoldThrowElexAttackCount)],
                [grabbed, HoldThrowElexDelay, .. Enumerable.Repeat(HoldThrowElexAttackDuration / HoldThrowElexAttackCount, HoldThrowElexAttackCount - 1)]);
            // Created before the timelines, since the player's first act fills it to ManaBefore;
            // in the plain throw it stays null and those calls do nothing.
            _holdThrowManaBar = Templates.ShopManaBar.CreateUI(bulletRoot).Below<PlayerProgressBar>();
        }
        else ConstructPreviewButtons([ControlButtonType.Right, ControlButtonType.Right], [grabbed, HoldThrowGrabDuration]);
        FinishInitActing(HoldThrowPlayerTween(), HoldThrowEnemyTween()).OnEnded(() =>
        {
            _holdThrowManaBar?.Remove();
            _holdThrowManaBar = null;
        });
    }

    private Timeline HoldThrowPlayerTween()
    {
        const float grabX = -100;
        var acts = Begin(HoldThrowPlayerStart).Rest(HoldThrowStartDuration).Call(HoldThrowPlayerWalkIn)
            .Then(PlayerTransform.MoveLocalXTo(grabX, HoldThrowWalkInDuration).Eased(Eases.Linear)).Call(HoldThrowPlayerGrab);
        // Both ways wait 0.5 s after the grab, so the throw or the first blow comes at 1.5 s,
        // level with the second button.
        if (!_holdThrowElexAttack) return acts.Rest(HoldThrowGrabDuration).Call(HoldThrowPlayerThrow).Rest(HoldThrowEndDuration);
        acts.Rest(HoldThrowElexDelay);
        for (var i = 0; i < HoldThrowElexAttackCount; i++) acts.Call(HoldThrowPlayerAttack).Rest(HoldThrowElexAttackDuration / HoldThrowElexAttackCount);
        return acts.Call(HoldThrowPlayerEnd).Rest(HoldThrowEndDuration);
    }

    private void HoldThrowPlayerStart()
    {
        PlayerTransform.LocalPosition = new(-200, 0, 0);
        Player.SetTrigger(TriggerHelper.Stand);
        _holdThrowManaBar?.Construct(ManaBefore);
    }

    private void HoldThrowPlayerWalkIn() => Player.SetTrigger(TriggerHelper.Walk);
    private void HoldThrowPlayerGrab() => Player.SetTrigger(TriggerHelper.Hold);

    private void HoldThrowPlayerThrow()
    {
        Player.SetTrigger(TriggerHelper.Throw);
        // Without a Config there is a throw effect for each level, counted from 1; with one, the
        // first effect serves every level.
        CreateEffect(Effects.ThrowAttacks[Config == null ? _skillLevel - 1 : 0]);
        SoundManager.PlaySound(SoundID.PlayerThrow);
    }

    private void HoldThrowPlayerAttack()
    {
        var data = ElexConfig.Values.HoldAttackData;
        PlayPlayerAnimation(TriggerHelper.HoldAttack);
        SoundManager.PlaySound(data.Sound);
        CreateEffect(data.DamageEffect!, new(-20, 50, 0));
    }

    private void HoldThrowPlayerEnd() => Player.SetTrigger(TriggerHelper.Stand);

    private Timeline HoldThrowEnemyTween()
    {
        _wolf1.SetActive(true);
        // The second wolf is there only to be struck by the sliding one, so a level without a
        // slide does not need him.
        _wolf2.SetActive(_holdThrowSlide);
        var acts = Begin(HoldThrowEnemyBegin).Rest(HoldThrowStartDuration + HoldThrowWalkInDuration).Call(HoldThrowEnemyGrabbed).Rest(HoldThrowGrabDuration);
        return (_holdThrowElexAttack ? HoldThrowEnemyElex(acts) : HoldThrowEnemyThrow(acts)).Rest(HoldThrowEndDuration);
    }

    private Timeline HoldThrowEnemyElex(Timeline acts)
    {
        const float endX = 50;
        // Starts at 1 because the last blow belongs to HoldThrowEnemyElexEnd. With a count of 1
        // the loop is skipped and the end comes at 1.5 s, with the only blow; with 3 it would add
        // two hits before it.
        for (var i = 1; i < HoldThrowElexAttackCount; i++)
        {
            var index = i;
            acts.Call(() => HoldThrowEnemyBothHit(index)).Rest(HoldThrowElexAttackDuration / HoldThrowElexAttackCount);
        }
        return acts.Call(HoldThrowEnemyElexEnd).Then(GetWolfKnockOutSequence(_wolf1, endX));
    }

    private Timeline HoldThrowEnemyThrow(Timeline acts)
    {
        // Thrown at 1.5 s, the wolf is at the top at 1.75 s, lands at x = 50 at 2 s and, if he
        // slides, reaches x = 200 at 2.5 s.
        const float thrown = HoldThrowStartDuration + HoldThrowWalkInDuration + HoldThrowGrabDuration, endX = 200;
        var wolf = _wolf1.SceneObject;
        acts.Call(HoldThrowEnemyThrowed).Then(wolf.MoveLocalTo(new(-130, 130, 0), HoldThrowThrowUpDuration).Eased(Eases.Linear))
            .Call(_holdThrowSlide ? HoldThrowEnemyFallSlide : HoldThrowEnemyFall).Then(wolf.JumpLocalTo(new(50, 0, 0), 10, HoldThrowOnAirDuration));
        if (!_holdThrowSlide) return acts.Call(HoldThrowEnemeyTouchGround).Rest(HoldThrowSlideDuration);
        // The second wolf's hit is set by absolute time, since it falls in the middle of other
        // steps: at 1.5 + 0.5 = 2 s for most heroes, at 1.6 s for the one with the 0.1 entry.
        return acts.Then(wolf.MoveLocalXTo(endX, HoldThrowSlideDuration).Eased(Eases.Linear)).Call(HoldThrowEnemyEnd)
            .At(thrown + HoldThrowEnemyHitDelays[(int)_playerType], HoldThrowEnemyHit);
    }

    private void HoldThrowEnemyBegin()
    {
        _wolf1.Stand(new(-50, 0, 0), HDirection.Left);
        _wolf1.SetTrigger(TriggerHelper.Stand);
        if (_holdThrowSlide)
        {
            _wolf2.Stand(new(200, 0, 0), HDirection.Left);
            _wolf2.SetTrigger(TriggerHelper.Stand);
        }
        // Elex's blow has no slide, so this undoes the activation made while the timeline was
        // built.
        if (_holdThrowElexAttack) _wolf2.SetActive(false);
    }

    private void HoldThrowEnemyGrabbed() => _wolf1.SetTrigger(TriggerHelper.Grabbed);
    private void HoldThrowEnemyThrowed() => _wolf1.SetTrigger(TriggerHelper.Fall);
    private void HoldThrowEnemyFallSlide() => _wolf1.SetTrigger(TriggerHelper.FallSlide);
    private void HoldThrowEnemyFall() => _wolf1.SetTrigger(TriggerHelper.Fall);
    private void HoldThrowEnemeyTouchGround() => _wolf1.SetTrigger(TriggerHelper.Down);
    private void HoldThrowEnemyEnd() => _wolf1.SetTrigger(TriggerHelper.Down);

    private void HoldThrowEnemyHit()
    {
        _wolf2.SetTrigger(TriggerHelper.Stun2);
        _wolf2.PlayHitColorEffect();
    }

    private void HoldThrowEnemyBothHit(int index)
    {
        _wolf1.PlayHitColorEffect();
        Stun(_wolf2, index);
    }

    private void HoldThrowEnemyElexEnd()
    {
        var drops = CreateEffect(ElexConfig.Values.HoldAttackData.RegenEffect!, Vector3.Zero);
        // The drops are given the wolf, the player and the effect root, while the bar rises from
        // 0.6 to 0.8.
        drops.Get<RegenManaEffect>()!.Construct(_wolf1.SceneObject, PlayerTransform, effectRoot);
        _holdThrowManaBar?.SetProgress(ManaAfter, null, PlayerProgressBar.kSnapDuration);
    }

    private void PreviewHoldAction()
    {
        // Held from 0.5 s for 2 * 1.2 + 1 = 3.4 s, so the release at 3.9 s meets the moment when
        // the player lowers the shield.
        ConstructPreviewButtonHold(ControlButtonType.Attack, HoldActionPrepareDuration, HoldActionHitDuration * HoldActionNumHit + HoldActionHitEndDuration);
        FinishInitActing(HoldActionPlayerTween(), HoldActionEnemyTween());
    }

    private Timeline HoldActionPlayerTween()
    {
        var acts = Begin(HoldActionPlayerStart).Rest(HoldActionPrepareDuration).Call(HoldActionPlayerHitBegin);
        // The hits fall at 1.7 and 2.9 s, when the monkey's bullets arrive.
        for (var i = 0; i < HoldActionNumHit; i++) acts.Rest(HoldActionHitDuration).Call(HoldActionPlayerHit);
        return acts.Rest(HoldActionHitEndDuration).Call(HoldActionPlayerEnd).Rest(HoldActionEndDuration);
    }

    private void HoldActionPlayerStart()
    {
        PlayerTransform.LocalPosition = new(HoldActionPlayerStartX, 0, 0);
        Player.SetTrigger(TriggerHelper.Stand);
    }

    private void HoldActionPlayerHitBegin()
    {
        Player.SetTrigger(TriggerHelper.Defend);
        // Kept so that HoldActionPlayerEnd can remove it, as the shield lasts through all the
        // hits.
        _holdActionDefendFX = CreateEffect(DlexConfig.Values.DefendData!.ShieldEffect);
    }

    private void HoldActionPlayerHit()
    {
        Player.SetTrigger(TriggerHelper.Defend);
        Player.SetTrigger(TriggerHelper.DefendHit);
        // The hit effect is optional, but DefendData must exist.
        DlexConfig.Values.DefendData!.HitEffect?.Create(PlayerTransform.Position, HDirection.Right).Attach(effectRoot);
    }

    private void HoldActionPlayerEnd()
    {
        _holdActionDefendFX?.Destroy();
        _holdActionDefendFX = null;
        Player.SetTrigger(TriggerHelper.Stand);
    }

    private Timeline HoldActionEnemyTween()
    {
        // One shot takes 0.2 + 0.3 + 0.3 = 0.8 s, and a pause of 0.4 s fills it up to the 1.2 s
        // between hits. HoldActionHitDuration must not fall below the shot, or the pause would be
        // negative.
        const float shot = HoldActionEnemyBulletDelay + HoldActionEnemyAttackDelay + HoldActionEnemyEndAttackDelay, pause = HoldActionHitDuration - shot;
        _monkey.SetActive(true);
        var acts = Begin(HoldActionEnemyStart).Rest(HoldActionPrepareDuration - HoldActionEnemyBulletDuration);
        // In the first round the monkey prepares at 0.9 s, attacks at 1.2 s and fires at 1.4 s.
        // The flight of 0.3 s ends at 1.7 s, with the player's first hit; a change to BulletFlight
        // or to these delays has to keep that sum.
        for (var i = 0; i < HoldActionNumHit; i++)
            acts.Rest(pause).Call(HoldActionEnemyPreAttack).Rest(HoldActionEnemyAttackDelay).Call(HoldActionEnemyAttack)
                .Rest(HoldActionEnemyBulletDelay).Call(HoldActionEnemyAttackBullet)
                .Rest(HoldActionEnemyEndAttackDelay).Call(HoldActionEnemyEndAttack);
        return acts.Rest(pause + shot).Call(HoldActionEnemyEndAttack);
    }

    private void HoldActionEnemyStart()
    {
        // Mirrors the player's place: he stands at -180, the monkey at 180.
        _monkey.Stand(new(-HoldActionPlayerStartX, 0, 0), HDirection.Left);
        _monkey.SetTrigger(TriggerHelper.Stand);
    }

    private void HoldActionEnemyPreAttack() => _monkey.SetTrigger(TriggerHelper.PreAttack);
    private void HoldActionEnemyAttack() => _monkey.SetTrigger(TriggerHelper.Attack);
    private void HoldActionEnemyEndAttack() => _monkey.SetTrigger(TriggerHelper.Stand);

    private void HoldActionEnemyAttackBullet()
    {
        var bullet = CreateBullet(Templates.MonkeyPreviewBullet, HoldActionEnemyBulletStartPos);
        // The flight ends at x = -110, short of the player at -180, so the bullet bursts in front
        // of him.
        Fly(bullet, bullet.MoveLocalTo(HoldActionenemyBulletEndPos, BulletFlight).Eased(Eases.Linear), EnemyEffects.HitObstacle);
    }
}
