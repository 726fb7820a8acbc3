/*
 * Builds the looping preview of the special skills, where two wolves walk in and are thrown back
 * out. PreviewSpecialSkill looks up the hero's timings first, since the player and enemy timelines
 * are both computed from them. The player timeline runs from cast to effect to end, with an extra
 * laser phase for Clex; the enemy timeline hits the wolves at fixed delays after the cast. The
 * object, sound and animation speed of a skill outlive single steps, so they are also put back
 * when the timeline ends.
 */
using System.Numerics;

namespace WildFive;

// The special skills: two wolves come from both sides, and neither stays.
public sealed partial class HeroSelectionPreviewSkill
{
    private const float SpecialSkillStartDuration = 1, SpecialSkillEndDuration = 1.5f, ClexSpecialSkillStartFactor = 0.4f,
        ClexSpecialSkillDurationFactor = 0.7f, ElexRingDelay = 1.9f;

    // So that his laser appears over the right wolf, has come to the left one when that is hit, and is back at the end
    private const float ClexLoadSpeed = 2 / 1.6f, ClexSweepSpeed = 0.45f / 0.8f, ClexReturnSpeed = 0.35f / 2;

    // By hero: from the cast to the effect, and the length of the whole skill.
    private static readonly float[] SpecialSkillEffectDelayDurations = [0, 0, 0.05f, 0.05f, 0.05f], SpecialSkillDurations = [0.6f, 4, 1.2f, 2, 2];

    /// <summary>
    /// Clex's laser. It hangs on the hero's animator node, out of reach of the clearing of
    /// effectRoot, so SpecialSkillEndObject has to destroy it.
    /// </summary>
    private Node? _skillObj;
    /// <summary>
    /// Kept so that the sound can be stopped when the preview ends in the middle of a skill.
    /// </summary>
    private Sound? _skillSound;

    public float SpecialSkillDuration { get; private set; }
    public float SpecialSkillEffectDelayDuration { get; private set; }
    /// <summary>
    /// The hit delays count from the cast, which comes 1 s into the loop. Clex reaches the right
    /// wolf before the left: with a duration of 4 s, wolf 2 after 1.6 s and wolf 1 after 2.4 s.
    /// </summary>
    public float SpecialSkillWolf1HitDelay { get; private set; }
    public float SpecialSkillWolf2HitDelay { get; private set; }

    private void PreviewSpecialSkill()
    {
        (SpecialSkillDuration, SpecialSkillEffectDelayDuration) = (SpecialSkillDurations[(int)_playerType], SpecialSkillEffectDelayDurations[(int)_playerType]);
        (SpecialSkillWolf1HitDelay, SpecialSkillWolf2HitDelay) = _playerType switch
        {
            PlayerType.Clex => (0.6f * SpecialSkillDuration, 0.4f * SpecialSkillDuration),
            PlayerType.Flex => (0.5f * SpecialSkillDuration, 0.5f * SpecialSkillDuration),
            _ => (SpecialSkillDuration, SpecialSkillDuration),
        };
        _wolf1.SetActive(true);
        _wolf2.SetActive(true);
        ConstructPreviewButtons([ControlButtonType.Skill], [SpecialSkillStartDuration]);
        // A preview can be stopped at any step, before the laser is put away or while the
        // animation runs at a changed speed, so everything is restored here and not just in
        // SpecialSkillPlayerEnd.
        FinishInitActing(SpecialSkillPlayerTween(), SpecialSkillEnemyTween()).OnEnded(() =>
        {
            SpecialSkillEndObject();
            SoundManager.StopSound(_skillSound);
            _skillSound = null;
            Player.AnimSpeed = 1;
        });
    }

    private Timeline SpecialSkillPlayerTween()
    {
        var acts = Begin(SpecialSkillPlayerStart).Rest(SpecialSkillStartDuration).Call(SpecialSkillPlayerUltimateStart);
        acts.Rest(SpecialSkillEffectDelayDuration).Call(() => SpecialSkillPlayerUltimateEffect(_skillLevel));
        // The laser shows from 0.4 to 1.1 of the duration: for 4 s that is from 1.6 to 4.4 s after
        // the effect. The first wolf is hit at 2.4 s, which leaves the 2 s that ClexReturnSpeed
        // divides by.
        if (_playerType == PlayerType.Clex)
            acts.Rest(SpecialSkillDuration * ClexSpecialSkillStartFactor).Call(SpecialSkillClexStart)
                .Rest(SpecialSkillDuration * ClexSpecialSkillDurationFactor).Call(SpecialSkillClexEnd)
                .Rest(SpecialSkillDuration * (1 - ClexSpecialSkillStartFactor - ClexSpecialSkillDurationFactor));
        else acts.Rest(SpecialSkillDuration);
        return acts.Rest(SpecialSkillEndDuration).Call(SpecialSkillPlayerEnd);
    }

    private void SpecialSkillPlayerStart()
    {
        PlayerTransform.LocalPosition = Vector3.Zero;
        Player.SetTrigger(TriggerHelper.Stand);
    }

    private void SpecialSkillPlayerUltimateStart()
    {
        Player.SetTrigger(TriggerHelper.Skill);
        // The speed is changed three times in a skill: here for loading, in SpecialSkillClexStart
        // for the sweep, and on the hit of the left wolf for the way back.
        if (_playerType == PlayerType.Clex) Player.AnimSpeed = ClexLoadSpeed;
    }

    /// <summary>
    /// Level counts from 1, which PreviewSkill ensures by clamping. Level 3 takes entry 2 of the
    /// attacks and the sound two after PlayerSpecialSkillLv1, so those sound IDs must stay
    /// consecutive.
    /// </summary>
    private void SpecialSkillPlayerUltimateEffect(int level)
    {
        switch (_playerType)
        {
            case PlayerType.Alex:
                CreateEffect(Effects.SpecialSkillAttacks[level - 1]);
                PlaySkillSound(SoundManager.Instance.GetAudioClip(SoundID.PlayerSpecialSkillLv1 + (level - 1)));
                break;
            case PlayerType.Clex:
                _skillObj = ClexConfig.Values.SkillData.LaserPreview.Copy(Player.Animator.Node);
                // Made ahead and hidden; SpecialSkillClexStart shows it when the loading is over.
                _skillObj.Active = false;
                break;
            case PlayerType.Dlex:
                CreateEffect(DlexConfig.Values.SkillData.AttackEffect);
                PlaySkillSound(DlexConfig.Values.SkillData.Sound);
                break;
            case PlayerType.Elex:
                ShowElexSkill();
                break;
            case PlayerType.Flex:
                CreateTornado(HDirection.Right);
                CreateTornado(HDirection.Left);
                break;
        }
    }

    private void ShowElexSkill()
    {
        var data = ElexConfig.Values.SkillData;
        // The stage version of CreateEffect sets the position outright, so the prototype's own
        // offset has to be added to the hero's place.
        var ring = CreateEffect(data.PreviewEffect, PlayerTransform.LocalPosition + data.PreviewEffect.Prototype.LocalPosition);
        ring.Get<ElexPreviewSpecialSkill>()!.Construct(data.Bullet, ElexRingDelay);
        // Emitters run at half speed here, which touches just this copy and not the template.
        CreateEffect(data.AttackEffect)?.TraverseComponentsInChildren<Emitter>(static emitter => emitter.Speed = 0.5f);
        PlaySkillSound(data.Sound);
    }

    /// <summary>
    /// One for each side, the direction being all that differs. They lie under effectRoot, so the
    /// next loop clears them.
    /// </summary>
    private void CreateTornado(HDirection direction)
    {
        var tornado = FlexConfig.Values.SpecialSkillPreview.CreateLocal(effectRoot);
        tornado.LocalPosition = new(0, -300, 0); // from the lower edge of the screen
        tornado.Get<FlexPreviewSpecialSkill>()!.Construct(direction);
    }

    private void PlaySkillSound(Sound? sound)
    {
        // Stored even when null, so that the end of the timeline does not act on the sound of an
        // earlier skill.
        _skillSound = sound;
        if (sound != null) SoundManager.ReplaySound(sound);
    }

    /// <summary>
    /// Does not go through PlaySkillSound because this sound loops; it goes on until
    /// SpecialSkillClexEnd or the end of the timeline stops it.
    /// </summary>
    private void SpecialSkillClexStart()
    {
        Player.AnimSpeed = ClexSweepSpeed;
        _skillObj.SetShow(true);
        _skillSound = ClexConfig.Values.SkillData.Sound;
        SoundManager.PlaySound(_skillSound, loop: true);
    }

    private void SpecialSkillClexEnd()
    {
        // Hidden but kept; it is destroyed after the closing rest in SpecialSkillPlayerEnd.
        _skillObj.SetShow(false);
        SoundManager.StopSound(_skillSound);
    }

    private void SpecialSkillPlayerEnd()
    {
        Player.Reset();
        Player.SetTrigger(TriggerHelper.Stand);
        SpecialSkillEndObject();
    }

    private void SpecialSkillEndObject()
    {
        _skillObj?.Destroy();
        _skillObj = null;
    }

    /// <summary>
    /// The wolves walk from the first moment until they are hit, so their pace follows from the hit
    /// delay: 150 units in 1.6 s for a 0.6 s skill hitting both at its end, but in 3.4 s for the
    /// left wolf of a 4 s Clex skill. At the hit each is thrown back to the side he came from.
    /// </summary>
    private Timeline SpecialSkillEnemyTween()
    {
        const float hitX = 150, endX = 350;
        var (hit1, hit2) = (SpecialSkillStartDuration + SpecialSkillWolf1HitDelay, SpecialSkillStartDuration + SpecialSkillWolf2HitDelay);
        return Begin(SpecialSkillEnemyStart)
            .At(0, _wolf1.SceneObject.MoveLocalXTo(-hitX, hit1).Eased(Eases.Linear)).At(0, _wolf2.SceneObject.MoveLocalXTo(hitX, hit2).Eased(Eases.Linear))
            .At(hit1, SpecialSkillEnemyHit1).At(hit1, GetWolfKnockOutSequence(_wolf1, -endX)).At(hit2, SpecialSkillEnemyHit2)
            .At(hit2, GetWolfKnockOutSequence(_wolf2, endX));
    }

    private void SpecialSkillEnemyStart()
    {
        _wolf1.Reset();
        _wolf2.Reset();
        _wolf1.Stand(new(-300, 0, 0), HDirection.Right);
        _wolf2.Stand(new(300, 0, 0), HDirection.Left);
        _wolf1.SetTrigger(TriggerHelper.WalkAttack);
        _wolf2.ForceSetTrigger(TriggerHelper.WalkAttack);
    }

    private void SpecialSkillEnemyHit1() => SpecialSkillEnemyHit(_wolf1, TriggerHelper.Stun1, HDirection.Left);
    private void SpecialSkillEnemyHit2() => SpecialSkillEnemyHit(_wolf2, TriggerHelper.Stun2, HDirection.Right);

    /// <summary>
    /// Reactions that belong to the hero and not to the wolf are tied to _wolf1, so they happen
    /// once a loop though two wolves are hit. The stone of Dlex comes for both.
    /// </summary>
    private void SpecialSkillEnemyHit(PreviewEntity wolf, int trigger, HDirection side)
    {
        wolf.PlayHitColorEffect();
        if (_playerType == PlayerType.Clex && wolf == _wolf1) Player.AnimSpeed = ClexReturnSpeed;
        // Below the highest level, Alex's skill also shows its reach.
        if (_playerType == PlayerType.Alex && wolf == _wolf1 && _skillLevel < Configs.SpecialSkillMaxLevel)
            CreateEffect(Effects.SpecialSkillReach, new(0, 70, 0));
        if (_playerType == PlayerType.Dlex) CreateDlexStoneEffect(side, wolf.SceneObject.LocalPosition);
        wolf.SetTrigger(trigger);
    }

    /// <summary>
    /// The side is the one the wolf is thrown to. The scale is read back from the copy, since
    /// CreateEffect has already multiplied it by the world unit.
    /// </summary>
    private void CreateDlexStoneEffect(HDirection direction, Vector3 place)
    {
        if (DlexConfig.Values.SkillData.StoneEffect is not { } effect) return;
        var stone = CreateEffect(effect, place);
        stone.SetScaleX(direction.Convert(stone.Scale.X));
    }
}
