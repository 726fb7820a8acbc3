namespace WildFive;

// An arrow at the edge of the picture leads to the nearest foe that has gone out of it.
public sealed partial class MainGame
{
    private const float LostTime = 3;        // s without a foe in the picture; then it also leads to one whom nobody has seen yet
    private const float PortraitSize = 2.4f; // world units that the hero's portrait takes of the corner; the arrow keeps below it
    private const float OverHead = 1.6f;     // world units above the middle of a foe who is in the picture
    private const float AtEdge = 1.2f;       // world units; the view goes along with the hero, so only a closed end lets him so near
    private const float LeftBehind = 8;      // world units between a hero at a closed end and a foe who does not count as seen

    private readonly List<Enemy> _targetEnemies = [], _hiddenEnemies = []; // the second: not seen yet
    private EnemyNavigation _enemyNavigation = null!; // set when created
    private Enemy? _navEnemy;
    private float _unseenTime; // s

    private void OnEnemySpawned(Enemy enemy)
    {
        if (!enemy.IsTarget || enemy.EnemyType.IsBoss()) return; // a boss comes by himself
        _targetEnemies.Add(enemy);
        if (!enemy.IsAppeared && !SeeForTheFirstTime(enemy)) _hiddenEnemies.Add(enemy);
    }

    private void OnEnemyDied(Enemy enemy)
    {
        if (!enemy.IsTarget) return;
        _targetEnemies.Remove(enemy);
        _hiddenEnemies.Remove(enemy);
        if (_navEnemy != enemy) return;
        _navEnemy = ChooseNavigated();
        PointArrow();
    }

    private void UpdateNavigation()
    {
        for (var i = _hiddenEnemies.Count - 1; i >= 0; i--)
            if (_hiddenEnemies[i].IsAppeared || SeeForTheFirstTime(_hiddenEnemies[i])) _hiddenEnemies.RemoveAt(i);

        var isAnySeen = IsAnySeen();
        _unseenTime = isAnySeen || _targetEnemies.Count == 0 ? 0 : _unseenTime + Clock.Delta;
        if (isAnySeen) HideNavigation();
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

    private static bool SeeForTheFirstTime(Enemy enemy) => enemy.IsAppeared = CameraManager.IsInCamera(enemy.Collider);

    // Nobody notices one who stands half behind the edge. And whoever would like to go on may not know for whom he has to turn back.
    private bool IsAnySeen()
    {
        if (MainPlayer is not { } hero) return true;
        var x = hero.Node.Position.X;
        var isHeldBack = x < CameraManager.CameraLeft + AtEdge || x > CameraManager.CameraRight - AtEdge;
        foreach (var enemy in _targetEnemies)
            if (enemy.IsInNormalWindow && !(isHeldBack && Math.Abs(enemy.Node.Position.X - x) > LeftBehind)) return true;
        return false;
    }

    private Enemy? ChooseNavigated()
    {
        Enemy? nearest = null;
        var least = float.MaxValue;
        foreach (var enemy in _targetEnemies)
        {
            if ((!enemy.IsAppeared && _unseenTime < LostTime) || !enemy.Node.ActiveInTree || MainPlayer is not { } hero) continue;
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
        var above = CameraManager.IsInCamera(enemy.Collider) ? to.Y + OverHead : to.Y;
        var x = Math.Clamp(to.X, CameraManager.CameraLeft + Configs.NavigationWindowPaddingLeft,
            CameraManager.CameraRight - Configs.NavigationWindowPaddingRight);
        var top = x < CameraManager.CameraLeft + PortraitSize ? PortraitSize : Configs.NavigationWindowPaddingTop;
        var y = Math.Clamp(above, CameraManager.CameraBottom + Configs.NavigationWindowPaddingBottom, CameraManager.CameraTop - top);
        _enemyNavigation.Node.Position = new(x, y, 0);
        _enemyNavigation.Node.Angle = float.RadiansToDegrees(MathF.Atan2(to.Y - y, to.X - x));
    }
}
