/*
 * Keeps a list of target enemies other than bosses, filled and emptied by the spawn and death
 * handlers, and steers one arrow by it. UpdateNavigation hides the arrow while a listed enemy is
 * in sight. Otherwise it picks the nearest one that has been seen before and holds on to it until
 * it dies or the arrow is hidden, so the arrow does not hop between foes.
 */
namespace WildFive;

// An arrow at the edge of the picture leads to the nearest foe that has gone out of it.
public sealed partial class MainGame
{
    private const float PortraitSize = 2.4f; // world units that the hero's portrait takes of the corner; the arrow keeps below it

    private readonly List<Enemy> _targetEnemies = [];
    private EnemyNavigation _enemyNavigation = null!; // set when created
    private Enemy? _navEnemy;

    private void OnEnemySpawned(Enemy enemy)
    {
        if (!enemy.IsTarget || enemy.EnemyType.IsBoss()) return; // a boss comes by himself
        _targetEnemies.Add(enemy);
        Notice(enemy);
    }

    private void OnEnemyDied(Enemy enemy)
    {
        if (!enemy.IsTarget) return;
        _targetEnemies.Remove(enemy);
        if (_navEnemy != enemy) return;
        _navEnemy = ChooseNavigated();
        PointArrow();
    }

    private void UpdateNavigation()
    {
        foreach (var enemy in _targetEnemies) Notice(enemy);
        if (IsAnySeen()) HideNavigation();
        else if (_enemyNavigation.IsShow) PointArrow();
        else if ((_navEnemy = ChooseNavigated()) != null)
        {
            _enemyNavigation.SetShow(true);
            PointArrow();
        }
    }

    private void HideNavigation()
    {
        _navEnemy = null;
        _enemyNavigation.SetShow(false);
    }

    /// <summary>
    /// Once set, the mark is not taken back here, so an enemy that leaves the picture still counts
    /// as seen.
    /// </summary>
    private static void Notice(Enemy enemy)
    {
        if (!enemy.IsAppeared) enemy.IsAppeared = enemy.IsInSight;
    }

    private bool IsAnySeen()
    {
        foreach (var enemy in _targetEnemies)
            if (enemy.IsInSight) return true;
        return false;
    }

    /// <summary>
    /// Squared distances are enough for comparing: offsets (3, 4) give 25 and beat (6, 0) with 36.
    /// On a tie the earlier in the list stays; without a hero the result is null.
    /// </summary>
    private Enemy? ChooseNavigated()
    {
        Enemy? nearest = null;
        var least = float.MaxValue;
        foreach (var enemy in _targetEnemies)
        {
            if (!enemy.IsAppeared || !enemy.Node.ActiveInTree || MainPlayer is not { } hero) continue;
            var (way, place) = (enemy.Node.Position, hero.Node.Position);
            var distance = (way.X - place.X) * (way.X - place.X) + (way.Y - place.Y) * (way.Y - place.Y);
            if (distance >= least) continue;
            (nearest, least) = (enemy, distance);
        }
        return nearest;
    }

    private void PointArrow()
    {
        if (_navEnemy is not { } enemy)
        {
            HideNavigation();
            return;
        }
        var to = enemy.CenterPosition;
        var x = Math.Clamp(to.X, CameraManager.CameraLeft + Configs.NavigationWindowPaddingLeft,
            CameraManager.CameraRight - Configs.NavigationWindowPaddingRight);
        // Near the left edge the arrow stays 2.4 units below the top instead of the usual padding.
        var top = x < CameraManager.CameraLeft + PortraitSize ? PortraitSize : Configs.NavigationWindowPaddingTop;
        var y = Math.Clamp(to.Y, CameraManager.CameraBottom + Configs.NavigationWindowPaddingBottom, CameraManager.CameraTop - top);
        _enemyNavigation.Node.Position = new(x, y, 0);
        // Measured from the arrow's clamped place, not from the hero: an enemy straight above it
        // gives 90 degrees.
        _enemyNavigation.Node.Angle = float.RadiansToDegrees(MathF.Atan2(to.Y - y, to.X - x));
    }
}
