/*
 * Hits the enemies in sight one at a time instead of all at once. OnFireBullet takes a list of
 * them from MainGame and hands a delay helper their count; OnUpdate drives the helper, which calls
 * Strike with an index into that list. The list is shared by these steps and goes back to the
 * cache in OnExit, once the helper has been stopped.
 */
using System.Numerics;

namespace WildFive.HeroStates;

public sealed record DlexSkillData() : ScaledMove(DamageFactor: 3, Force: 999)
{
    public float BulletTime { get; init; } = 1; // s
    public float SkillTime { get; init; } = 3;
    public float GameSpeed { get; init; } = 0.5f;
    public Template? AttackEffect { get; init; }
    public Template? AttackStoneEffect { get; init; }
    public Sound? Sound { get; init; }
    public Template? DamageEffect { get; init; }

    /// <summary>Its rig has the parts "Stone" to "Stone4" and "Shadow".</summary>
    public Template? StoneEffect { get; init; }

    public DlexSkillData Of(int baseDamage) => this with { Damage = Scale(DamageFactor, baseDamage) };
}

/// <summary>Pounds the ground, and stones fall on everybody in sight, faster and faster.</summary>
public sealed class DlexSkill(DlexSkillData data) : BaseSkill(data.BulletTime, data.SkillTime, data.GameSpeed)
{
    private const float DamageDelayTime = 0.2f, DamageDelayTimeFactor = 0.9f, DamageMaxTime = 1; // s

    private static readonly string[] Stones = ["Stone", "Stone2", "Stone3", "Stone4"];

    private readonly DelayCallHelper _delayCallHelper = new();
    private List<Enemy>? _enemies; // who is struck one after another

    protected override Template? AttackEffectTemplate => data.AttackEffect;

    public override void OnEnter()
    {
        base.OnEnter();
        SoundManager.PlaySound(data.Sound);
        Player.CreateChild(data.AttackStoneEffect);
    }

    public override void OnUpdate() => _delayCallHelper.Update(Helper.UnscaledStep());

    public override void OnExit()
    {
        // Stopped first, so that no late Strike can look into a list that is already back in the
        // cache.
        _delayCallHelper.Stop();
        if (_enemies != null) Cache.ReturnEnemyList(_enemies);
        _enemies = null;
        base.OnExit();
    }

    protected override void OnFireBullet()
    {
        _enemies = MainGame.GetEnemiesInScreen();
        if (_enemies.Count > 0) _delayCallHelper.Play(_enemies.Count, DamageDelayTime, DamageDelayTimeFactor, DamageMaxTime, Strike);
    }

    private void Strike(int index)
    {
        // Time passes between the gathering and this turn, so the enemy may be gone or beyond harm
        // by now. Such a turn does no damage and asks the helper to go on.
        if (_enemies?[index] is not { } enemy || !enemy.Exists() || !enemy.Damageable)
        {
            _delayCallHelper.Next();
            return;
        }
        var direction = Player.Node.GetDirectionTo(enemy);
        PlayDamageEffect(enemy, direction);
        enemy.OnDamaged2(Player.MakeSkillDamage(data, enemy));
    }

    private void PlayDamageEffect(Enemy enemy, HDirection direction)
    {
        var (left, bottom, right, top) = enemy.Collider.Edges();
        // The hit shows on the side that faces the player: an enemy to the left is struck at its
        // right edge, at a random height between bottom and top.
        data.DamageEffect?.Create(new Vector3(direction.IsLeft() ? right : left, Chance.Between(bottom, top), 0), direction);
        if (data.StoneEffect?.Create(enemy.Node.Position, direction).Below<RigView>() is not { } rig) return;
        var shown = Stones.GetRandom();
        foreach (var stone in Stones) rig.Show(stone, stone == shown);
        if (enemy.Platform == null) rig.Show("Shadow", false);
    }
}
