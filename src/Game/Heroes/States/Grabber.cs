/*
 * Decides when a walking hero takes hold of an enemy. _update holds the present step and Update
 * runs it: OnSearch looks in a band before him, OnPrepare waits, and Seize ends in Player.Grab.
 * After Release the enemy is remembered for ReGrabTime, and OnEnter can seize him again without a
 * search. Construct must come first.
 */
namespace WildFive.HeroStates;

/// <summary>Feels for an enemy before a walking hero, and seizes him.</summary>
public sealed class Grabber(GrabData data)
{
    private const float SamePlace = 0.01f;

    private Player _player = null!; // set by Construct
    private Callback _update = Statics.DefaultCallback;
    private float _time, _grabPosX, _bottom; // s; where he stood; of the band
    private HDirection _grabDirection;

    public float GrabTime => data.GrabTime;

    /// <summary>Whom he will seize, or has seized last.</summary>
    public Enemy? Enemy { get; private set; }

    public void Construct(Player player) => _player = player;

    /// <summary>He begins to walk. Whom he has just held he takes again at once.</summary>
    public void OnEnter()
    {
        _bottom = _player.Node.Position.Y + data.OffsetY;
        // Once the countdown of Release has run out, Stop has cleared Enemy, and this test fails.
        if (_grabDirection == _player.Direction && Math.Abs(_grabPosX - _player.Node.Position.X) <= SamePlace && Enemy.Exists() && Enemy.CanBeGrabbed
            && IsInReach(Enemy)) Seize(Enemy);
        else Search();
    }

    public void Update() => _update();
    public void OnPlayerDirectionChanged() => Search();

    public void Stop()
    {
        Enemy = null;
        _update = Statics.DefaultCallback;
    }

    /// <summary>Remembers him for a moment.</summary>
    public void Release()
    {
        if (Enemy == null) return;
        _time = data.ReGrabTime;
        _update = () =>
        {
            _time -= Clock.Delta;
            if (_time <= 0) Stop();
        };
    }

    private void Search()
    {
        Enemy = null;
        _update = OnSearch;
    }

    private void OnSearch()
    {
        var (near, far) = Band(data.OffsetX + data.Width);
        var count = Contacts.In(new(Math.Min(near, far), _bottom, Math.Max(near, far), _bottom + data.Height), Cache.Colliders);
        for (var i = 0; i < count; i++)
        {
            // Whoever already overlaps the hero is passed over. The first fit in the buffer wins,
            // not the nearest.
            if (!Cache.Colliders[i].IsEnemy() || Cache.Colliders[i].Node.Get<Enemy>() is not { CanBeGrabbed: true } enemy || _player.IsOverlap(enemy)) continue;
            (Enemy, _time) = (enemy, enemy.Stunning ? 0 : data.HitTime);
            // A stunned enemy is taken in the same frame; another must stay grabbable for HitTime.
            if (enemy.Stunning) Seize(enemy);
            else _update = OnPrepare;
            return;
        }
    }

    private void OnPrepare()
    {
        if (!Enemy.Exists() || !Enemy.CanBeGrabbed)
        {
            Search();
            return;
        }
        _time -= Clock.Delta;
        if (_time <= 0) Seize(Enemy);
    }

    private void Seize(Enemy enemy)
    {
        (_grabDirection, _grabPosX, _update) = (_player.Direction, _player.Node.Position.X, Statics.DefaultCallback);
        _player.Grab(enemy, data.Space, data.EnemyDeltaY);
    }

    private bool IsInReach(Enemy enemy)
    {
        var ((near, far), own) = (Band(data.Width), _player.Collider.Edges());
        return enemy.IsOverlap(near, own.Bottom, far, own.Top);
    }

    // From the hero's front edge.
    private (float Near, float Far) Band(float reach)
    {
        // Reach counts from the front edge, not from the near end: a front at 10, OffsetX 0.5 and
        // reach 1.5 give 10.5 to 11.5 on the right, but 9.5 to 8.5 on the left, where near is the
        // larger.
        var (front, ahead) = _player.Direction.IsLeft() ? (_player.ColliderLeft, -1) : (_player.ColliderRight, 1);
        return (front + ahead * data.OffsetX, front + ahead * reach);
    }
}
