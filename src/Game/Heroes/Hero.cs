/*
 * Holds the four heroes that are described by a configuration. Hero answers what Player asks from
 * the HeroConfig given to its constructor, and each subclass passes in its own Values and creates
 * the agents for its throw, skill and other special moves. Elex has more to do: setting
 * AnimationTrigger also shows, speeds up or puts away her yoyos, which wait in a stack for reuse,
 * and OnLateFixedUpdate lets some of them follow her.
 */
using WildFive.HeroStates;

namespace WildFive;

/// <summary>One of the four others. What he can do stands in his configuration.</summary>
public abstract class Hero(HeroConfig config) : Player
{
    /// <summary>
    /// This and the properties below read the configuration on each call, so the hero keeps no
    /// second set of numbers.
    /// </summary>
    public override HeroConfig HeroConfig => config;
    public override int ConfigHp => config.Hp;
    public override System.Numerics.Vector2 ShadowScale => config.ShadowScale;
    public override int ConfigMana => config.Mana;
    public override int ConfigSkillMana => config.SkillMana;
    public override int ConfigWeight => config.Weight;
    public override GroundAttackHit[] GroundAttackHits => config.GroundAttackHits;
    public override DoubleSceneObject GroundAttackDamageEffect => config.Effects.GroundAttackDamage;
    public override AirAttackHit[] AirAttackHits => config.AirAttackHits;
    public override MoveData AirAttackMove => config.AirAttackMove;
    public override float AirAttackMinHeight => config.AirAttackMinHeight;
    public override float AirAttackMinTime => config.AirAttackMinTime;
    public override Template AirAttackEffectTemplate => config.Effects.AirAttack;
    /// <summary>
    /// Takes the last entry, so the configuration must list at least one.
    /// </summary>
    public override DoubleSceneObject AirAttackDamageEffectTemplate => config.Effects.AirAttackDamages[^1];
    public override Template AirAttackColliderTemplate => config.AirAttackCollider;
    public override MoveData AirBackwardMove => config.AirBackwardMove;
    public override float AirBackwardTime => config.AirBackwardTime;
    public override DoubleJumpType DoubleJumpType => DoubleJumpType.Attack;
    public override DoubleJumpAttackData DoubleJumpAttackData => config.DoubleJumpAttackData;
    public override GrabData GrabData => config.GrabData;
    public override bool RunEnabled => true;
    public override bool RunAttackEnabled => true;
    public override RunData RunData => config.RunData;
    public override RunAttackDataAdapter RunAttackDataAdapter => config.RunAttackDataAdapter;
    public override DefendData? DefendData => config.DefendData;
    public override bool CanDoSpecialSkill => true;
    public override GunData GunData => config.GunData;

    /// <summary>
    /// Gives the damage of the shot as it stands, with no bonus from the hero.
    /// </summary>
    public override int GetDamage(GunBulletData shot) => shot.Damage;
}

/// <summary>Strikes with lightning, and sweeps the sky with a laser.</summary>
public sealed class Clex() : Hero(ClexConfig.Values)
{
    public override PlayerType PlayerType => PlayerType.Clex;

    /// <summary>
    /// Clex alone of the four has a throw class of his own; the others use Throw with their data.
    /// </summary>
    protected override BaseThrow CreateThrowAgent() => new ClexThrow(ClexConfig.Values.ThrowData);
    protected override BaseSkill CreateSkillAgent() => new ClexSkill(ClexConfig.Values.SkillData);
}

/// <summary>Has a shield, and lets it rain stones.</summary>
public sealed class Dlex() : Hero(DlexConfig.Values)
{
    public override PlayerType PlayerType => PlayerType.Dlex;

    protected override BaseThrow CreateThrowAgent() => new Throw(DlexConfig.Values.ThrowData);
    protected override BaseSkill CreateSkillAgent() => new DlexSkill(DlexConfig.Values.SkillData);
}

/// <summary>Fights with yoyos, which knock shots out of the air, and draws mana from whom she holds.</summary>
public sealed class Elex() : Hero(ElexConfig.Values)
{
    private const float HurrySpeed = 2;

    /// <summary>
    /// Outside her attacks these triggers take the last yoyo away before its animation is over.
    /// </summary>
    private static readonly int[] _struckTriggers = [TriggerHelper.Stun, TriggerHelper.Fall, TriggerHelper.HitSpike, TriggerHelper.Down];

    /// <summary>
    /// Holds only yoyos that are put away. One in use is not in it, so it cannot be handed out
    /// twice.
    /// </summary>
    private readonly Stack<ElexYoyo> _yoyos = [];
    /// <summary>
    /// The last one may already be back in the stack, as nothing clears this field when it is put
    /// away.
    /// </summary>
    private ElexYoyo? _runAttackYoyo, _doubleJumpAttackYoyo, _lastYoyo;

    public override PlayerType PlayerType => PlayerType.Elex;
    public override bool IsGroundAttackDestroyEnemyBullet => true;
    public override bool IsDoubleJumpAttackDestroyEnemyBullet => true;
    public override bool IsRunAttackDestroyEnemyBullet => true;

    /// <summary>Each blow has a yoyo of its own.</summary>
    public override int AnimationTrigger
    {
        get => base.AnimationTrigger;
        // GroundAttacking, HoldAttacking and RunAttacking are read here, so they must be up to
        // date before the trigger is set.
        set
        {
            base.AnimationTrigger = value;
            if (value == TriggerHelper.DoubleJumpAttack)
            {
                _doubleJumpAttackYoyo = ShowYoyo(value);
                return;
            }
            // Any other trigger ends the double jump attack, so its yoyo goes at once. The field
            // is cleared so that OnLateFixedUpdate stops moving it.
            if (_doubleJumpAttackYoyo != null) PutAway(_doubleJumpAttackYoyo);
            _doubleJumpAttackYoyo = null;
            // Standing neither shows a yoyo nor takes the last one away, so a blow that is just
            // over can finish through its DoneCallback.
            if (value == TriggerHelper.Stand) return;
            if (GroundAttacking || HoldAttacking) ShowYoyo(value);
            else if (RunAttacking) _runAttackYoyo = ShowYoyo(value);
            else if (_lastYoyo != null && _struckTriggers.Contains(value)) PutAway(_lastYoyo); // she lets go of it
        }
    }

    public override void OnLateFixedUpdate()
    {
        base.OnLateFixedUpdate();
        // Comes after the base has run, so the yoyo is set to where she is by then. Only those of
        // the run and double jump attacks are moved here.
        if (RunAttacking) _runAttackYoyo?.SetPosition(Node.Position);
        else _doubleJumpAttackYoyo?.SetPosition(Node.Position);
    }

    protected override BaseThrow CreateThrowAgent() => new Throw(ElexConfig.Values.ThrowData);
    protected override HoldAttack CreateHoldAttackAgent() => new(ElexConfig.Values.HoldAttackData);
    protected override BaseSkill CreateSkillAgent() => new ElexSkill(ElexConfig.Values.SkillData);

    // The one before ends quickly.
    private ElexYoyo ShowYoyo(int trigger)
    {
        // The last one may be the very yoyo that is popped below; its speed is then 2 only until
        // it is set back to 1.
        _lastYoyo?.SetAnimationSpeed(HurrySpeed);
        if (!_yoyos.TryPop(out var yoyo))
        {
            // A copy is made only when none is free, so there are never more than were once out
            // together. The callback is set here once and stays through reuse.
            yoyo = Templates.Yoyo.Copy().Below<ElexYoyo>()!;
            yoyo.DoneCallback = () => PutAway(yoyo);
        }
        yoyo.SetShow(true);
        yoyo.SetAnimationSpeed(1);
        yoyo.SetTransform(Node);
        yoyo.SetTrigger(trigger);
        return _lastYoyo = yoyo;
    }

    private void PutAway(ElexYoyo yoyo)
    {
        yoyo.SetShow(false);
        // The same yoyo can come here twice, as when a blow puts it away and its DoneCallback
        // still follows. Pushed twice, it would be given to two attacks at the same time.
        if (!_yoyos.Contains(yoyo)) _yoyos.Push(yoyo);
    }
}

/// <summary>Jumps with whom he holds, smashes people into the ground, and becomes a whirlwind.</summary>
public sealed class Flex() : Hero(FlexConfig.Values)
{
    public override PlayerType PlayerType => PlayerType.Flex;
    /// <summary>
    /// Flex alone of these four turns on the held jump and the smash, and he creates the agents for
    /// both below.
    /// </summary>
    public override bool HoldJumpEnabled => true;
    public override bool SmashDownEnabled => true;

    protected override BaseThrow CreateThrowAgent() => new Throw(FlexConfig.Values.ThrowData);
    protected override HoldJump CreateHoldJumpAgent() => new(FlexConfig.Values.HoldJumpData);
    protected override SmashDown CreateSmashDownAgent() => new();
    protected override BaseSkill CreateSkillAgent() => new FlexSkill(FlexConfig.Values.SkillData);
}
