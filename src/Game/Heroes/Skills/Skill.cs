/*
 * Sets off a blast at the player and, depending on the level, sends balls of fire at enemies
 * outside its range. OnFireBullet makes the blast, gathers those enemies and lets LaunchFire share
 * out the balls; what is left over goes to platforms. BulletManager creates the balls. A
 * FireBullet gets its aim in Construt, flies along a curve, and ends in Burst, either on landing
 * or on touching its target.
 */
using System.Numerics;

namespace WildFive.HeroStates;

/// <summary>Alex: a blast around him, and from the second level on balls of fire for those whom it does not reach.</summary>
public sealed class Skill(PlayerConfig config) : BaseSkill(config.SkillBulletTime, config.SkillTime, config.SkillGameSpeed)
{
    /// <summary>
    /// Indexed by level - 1: level 3 sends 2 balls, levels 1 and 5 none. The table ends at level 5,
    /// so a higher SpecialSkillMaxLevel needs another entry.
    /// </summary>
    private static readonly int[] TotalBullets = [0, 1, 2, 3, 0];
    private static readonly Vector3 OffsetBulletSmall = new(0, 0.75f * Configs.TileHeight, 0);

    private int Level => Math.Clamp(GamePrefs.SpecialSkillLevel, 1, Configs.SpecialSkillMaxLevel);
    protected override Template? AttackEffectTemplate => config.Effects.SpecialSkillAttacks[Level - 1];

    public override void OnEnter()
    {
        base.OnEnter();
        SoundManager.PlaySound(SoundID.PlayerSpecialSkillLv1 + (Level - 1));
    }

    protected override void OnFireBullet()
    {
        var place = Player.Node.Position + OffsetBulletSmall;
        if (Level < Configs.SpecialSkillMaxLevel) EffectManager.PlaySpecicalSkill(config.Effects.SpecialSkillReach, place);
        BulletManager.CreatePlayerBullet(config.SkillBulletTemplate, Player, place, HDirection.None, config.Effects.SpecialSkillDamage,
            isForceDamage: true, isSpecialSkill: true, isCritical: true);
        var enemies = MainGame.GetEnemiesInScreen(enemy => CameraManager.IsInCamera(enemy.Collider) && !enemy.IsOverlap(Player.Node, config.AttackSkillRange));
        LaunchFire(enemies, TotalBullets[Level - 1]);
        // Returned only after the launches, because LaunchFire still reads the list and takes
        // entries out of it.
        Cache.ReturnEnemyList(enemies);
    }

    private void LaunchFire(List<Enemy> enemies, int bullets)
    {
        if (bullets < 2)
        {
            // MinBy gives null for an empty list, so a single ball with nobody to aim at is not
            // sent. Only two or more balls can go to platforms.
            var nearest = enemies.MinBy(enemy => Vector3.Distance(enemy.Node.Position, Player.Node.Position));
            if (bullets > 0 && nearest != null) Launch(nearest, null);
            return;
        }
        // One ball is enough for those who stand together.
        for (var i = 0; i < enemies.Count; i++)
            for (var j = enemies.Count - 1; j > i; j--)
                if (enemies[j].IsOverlap(enemies[i].Node, config.AttackSkillRange)) enemies.RemoveAt(j);
        // Walks the thinned list in its order. With 3 balls and 2 enemies left, both get one and
        // the third goes to a platform.
        foreach (var enemy in enemies)
        {
            if (enemy.Died || bullets == 0) continue;
            Launch(enemy, null);
            bullets--;
        }
        LaunchAtGround(bullets);
    }

    private void LaunchAtGround(int bullets)
    {
        if (bullets == 0) return;
        var platforms = MainGame.GetInScreen<Platform>();
        for (var i = 0; i < bullets && platforms.Count > 0; i++) Launch(null, platforms.Get(i));
    }

    private void Launch(Enemy? target, Platform? platform) => BulletManager.CreateFireBullet(target, Player.Node.Position, platform);
}

/// <summary>A ball of fire. It flies in a high bow, and bursts where it comes down or when it meets the one it was sent to.</summary>
public sealed class FireBullet : Component
{
    private const float Duration = 1, OffsetY = 5, Inside = 4; // s of game time; height of the bow; reach of a stray one

    private static readonly Vector3 Offset = new(1, 0, 0); // where it lands on a platform

    private Enemy? _target;
    private Vector3 _end;
    private bool _isOver;

    private static PlayerConfig Config => PlayerConfig.Instance;

    public void Construt(Enemy? target, Vector3 start, Platform? platform)
    {
        _target = target;
        // The aim is fixed at the start: a target that walks away is not followed, though touching
        // it on the way still bursts the ball.
        _end = target != null ? target.Node.Position : platform != null ? LandingOn(platform) : Vector3.Zero;
        // The curve is drawn toward this point but does not pass through it: between two ends at
        // height 0 it peaks half way, at 2.5.
        var control = new Vector3((start.X + _end.X) / 2, start.Y + OffsetY, 0);
        Node.PlayAction(QuadBezierAction.BezierTo(control, _end, Duration, isLocal: false),
            () => Burst(_end + BulletManager.OffsetFireBullet, Config.Effects.SpecialSkillDamage));
    }

    protected override void Touched(ContactBox other)
    {
        // A ball for the ground has no target, and a target may vanish during the flight, hence
        // the check before the comparison.
        if (_target.Exists() && other.Node.Get<Enemy>() == _target) Burst(_target.Node.Position, Config.AttackDamageTemplate);
    }

    // In sight, else somewhere near an edge of the picture.
    private static Vector3 LandingOn(Platform platform)
    {
        var place = platform.Node.Position;
        if (place.X > CameraManager.CameraLeft && place.X < CameraManager.CameraRight) return OnTop(place + Offset);
        // A platform whose position lies left of the picture may still reach into it: if it ends
        // at -5, the ball lands at -7 or -6. If that is out of sight too, x is drawn at random up
        // to 4 units inside either edge, at the platform's height.
        var x = platform.Collider.Right() - (Chance.Share() < 0.5f ? 2 : 1);
        if (x < CameraManager.CameraLeft || x > CameraManager.CameraRight)
            x = Chance.Share() < 0.5f ? CameraManager.CameraRight - Chance.Between(0, Inside) : CameraManager.CameraLeft + Chance.Between(0, Inside);
        return OnTop(new(x, place.Y, 0));
    }

    // Ground may lie on ground.
    private static Vector3 OnTop(Vector3 place)
    {
        while (Entity.GetPlatform(new(place.X, place.Y + 0.1f), new(place.X, place.Y + 0.2f)) is { } over) place.Y = over.Top();
        return place;
    }

    private void Burst(Vector3 place, Template damageEffect)
    {
        // Touch and landing can both lead here; the flag lets only the first one burst.
        if (_isOver || MainGame.MainPlayer is not { } player) return;
        _isOver = true;
        EffectManager.PlaySpecicalSkill(Config.Effects.FireBulletEffectTemplate, Node);
        EffectManager.PlaySpecicalSkill(Config.Effects.SpecialSkillReach, place);
        BulletManager.CreatePlayerBullet(Config.SkillBulletTemplate, player, place, HDirection.None, damageEffect, isForceDamage: false,
            isSpecialSkill: false, isCritical: true);
        Node.Destroy();
    }
}
