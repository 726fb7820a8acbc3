/*
 * Pulls an enemy against the hero's collider and hands him on to a throw, a slam or a release.
 * Grab sets GrabbedEnemy and enters the hold state; from then on SetAgent calls MindEnemy before
 * each change of state, which decides whether the enemy stays in his hands. ReleaseEnemy,
 * ThrowEnemy and OnEnemyDied are the ways in which GrabbedEnemy becomes null again. Grabber exists
 * only for a hero with grab data and is created together with the hold state.
 */
using System.Numerics;
using WildFive.HeroStates;

namespace WildFive;

// Enemies in his hands.
public partial class Player
{
    private const string CarryingBone = "grab";

    private RigView? _rig;

    public Grabber? Grabber { get; private set; }
    public Enemy? GrabbedEnemy { get; private set; }
    public HDirection ThrowDirection { get; private set; }

    private RigView Rig => _rig ??= Node.Below<RigView>()!;

    /// <param name="space">Left between the two.</param>
    /// <param name="deltaY">How high over the ground he is held.</param>
    public void Grab(Enemy enemy, float space, float deltaY)
    {
        var (place, his) = (enemy.Node.Position, enemy.Collider.Edges());
        // Lifts the enemy but never lowers him: with both at y 2 and deltaY 0.5 the lift is 0.5,
        // but an enemy already at y 5 gives -2.5 and so 0.
        var lift = Math.Max(Node.Position.Y - place.Y + deltaY, 0);
        var (bottom, top) = (his.Bottom + Configs.CollisionEps + lift, his.Top + lift);
        float shift;
        if (Direction.IsLeft())
        {
            // With the hero's left edge at 5, the enemy's right edge at 3 and space 0.2 the shift
            // is 1.8, which puts that right edge at 4.8.
            shift = ColliderLeft - his.Right - space;
            var left = his.Left + shift;
            // Looks for a wall in a thin strip at the enemy's far side. If one is there, hero and
            // enemy both move away from it by the same way, so the space between them stays.
            if (GetCollidableAndBlock(left - Configs.CollisionEps, bottom, left, top, HDirection.Left) is { } wall)
                shift += StepBack(wall.Right() - left + Configs.CollisionPadding);
        }
        else
        {
            shift = ColliderRight - his.Left + space;
            var right = his.Right + shift;
            if (GetCollidableAndBlock(right, bottom, right + Configs.CollisionEps, top, HDirection.Right) is { } wall)
                shift += StepBack(wall.Left() - right - Configs.CollisionPadding);
        }
        enemy.Node.Position = place + new Vector3(shift, lift, 0);
        // Grabbing the same enemy again only moves him. Another one takes his place after the
        // former has been told of his release.
        if (enemy != GrabbedEnemy)
        {
            GrabbedEnemy?.OnReleased();
            GrabbedEnemy = enemy;
            enemy.OnGrabbed(OppositeDirection);
        }
        SetAgent(_holdAgent!);
    }

    /// <param name="regrabEnabled">Whether he may seize him again at once.</param>
    public void ReleaseEnemy(bool regrabEnabled)
    {
        if (GrabbedEnemy is not { } enemy) return;
        if (regrabEnabled) Grabber?.Release();
        else Grabber?.Stop();
        // Cleared before the enemy hears of it, so a second call from within OnReleased returns at
        // once.
        GrabbedEnemy = null;
        enemy.SortingOrder = SortingOrders.Enemy; // a throw draws him over the hero
        enemy.OnReleased();
    }

    public void ThrowEnemy(ThrowDataAdapter throwData)
    {
        var enemy = GrabbedEnemy;
        // With this null, the release upon a later change of state finds nothing to do. The
        // Grabber was already stopped when the hold gave way to the throw.
        GrabbedEnemy = null;
        enemy?.OnThrowed(throwData, Direction);
    }

    /// <summary>Rams an enemy into the ground. Everybody else around gets the shock.</summary>
    /// <param name="spared">Who was hit before.</param>
    public void Slam(Enemy enemy, int damage, int force, Template? damageEffect, Template wave, int waveDamage, int waveForce, List<ContactBox> spared)
    {
        // One record serves both blows: the victim takes it as a smash with the first numbers,
        // then it is rewritten for the wave. It may go back to the pool only after the wave has
        // struck.
        var data = DamageData3.Create(this, damage, force, Direction);
        data.SetAABB(enemy.Collider);
        data.SetSmashDown(true);
        data.SetEffectTemplate(damageEffect);
        enemy.OnDamaged(data);
        data.SetDamage(waveDamage);
        data.SetForce(waveForce);
        data.SetSmashDown(false);
        // Leaves out the victim and those in the list, and adds whoever is hurt to the caller's
        // own list, so a further slam with that list spares them too.
        CreateBullet(wave, data, box => box != enemy.Collider && !spared.Contains(box), spared.Add);
        data.ReturnToPool();
    }

    /// <summary>Swings him along in his hands.</summary>
    public void Carry(Enemy enemy)
    {
        enemy.Node.Position = new(Rig.Point(CarryingBone), Node.Position.Z);
        enemy.Node.Angle = Rig.Turn(CarryingBone);
    }

    private float StepBack(float way)
    {
        Node.TranslateX(way);
        return way;
    }

    // What he holds changes with what he does.
    private void MindEnemy(PlayerAgent next)
    {
        if (_agent == _holdAgent && _holdAgent != null)
        {
            // Throw, hold attack and hold jump keep the enemy and only stop the Grabber. Other
            // states let him go, and only standing leaves the Grabber ready to seize again.
            if (next == _throwAgent || next == _holdAttack || next == _holdJumpAgent) Grabber!.Stop();
            else if (next != _holdAgent) ReleaseEnemy(next == _standAgent);
        }
        else if (_agent == _holdAttack && _holdAttack != null && next != _holdAttack) ReleaseEnemy(false);
    }

    private void OnEnemyDied(Enemy enemy)
    {
        if (enemy != GrabbedEnemy) return;
        if (_agent == _holdJumpAgent) _holdJumpAgent?.ReleaseEnemy();
        // Must be null before OnStand: the change of state would otherwise release the dead enemy.
        // As that release is skipped, the Grabber is stopped here.
        GrabbedEnemy = null;
        Grabber?.Stop();
        OnStand();
    }
}
