/*
 * Holds the bird's undisturbed behaviour as enter, update and exit callbacks, which InitState
 * binds to the state objects. It wanders, rests and perhaps jokes until the hero comes into range,
 * then chases him round corners until the line between them is free. Engaging leads on to a shot,
 * or with a bomb to hovering above him and dropping it; both end in wandering again. The callbacks
 * share _stateTime, which some of them set back to zero to time a pause within a state, and
 * _onEnterColliderCallback, which says what a bump means at the moment.
 */
using System.Numerics;

namespace WildFive;

// What it does as long as nobody hits it.
public sealed partial class Bird
{
    private const float Percent = 100;

    private static readonly int _flyTrigger = Names.Hash("Fly"), _attackTrigger = Names.Hash("Attack"), _idleTrigger = Names.Hash("Idle");

    private Vector2 _wanderMinPos, _wanderMaxPos, _wanderDestination, _chaseDestination;
    /// <summary>
    /// _holdWanderRange carries the wander area over into the next wandering; _joked and
    /// _isAttacked make the roll and the shot happen once per state.
    /// </summary>
    private bool _isWanderStop = true, _holdWanderRange, _joked, _chasing, _chased, _isAttacked, _isDroped;
    private float _chaseStopTime, _lockTime; // s

    private void InitState()
    {
        _wanderState = new(OnEnterWander, OnUpdateWander, OnExitWander);
        // FlyContinue on the way out undoes the FlyToCenter of the enter callback, here and for
        // the attack.
        _jokeState = new(OnEnterJoke, OnUpdateJoke, FlyContinue);
        _chaseState = new(OnEnterChase, OnUpdateChase, Statics.DefaultCallback);
        _engageState = new(OnEnterEngage, OnUpdateEngage, () => _onEnterColliderCallback = null);
        _attackState = new(OnEnterAttack, OnUpdateAttack, FlyContinue);
        // The lock speeds up the animation, so leaving has to set it back to 1.
        _bombingState = new(() => _lockTime = 0, OnUpdateBombing, () => AnimationSpeed = 1);
        _dropState = new(OnEnterDrop, OnUpdateDrop, Statics.DefaultCallback);
    }

    protected override void ShowShapes()
    {
        _config.DrawGizmos(Node);
        if (!CurrentState(_wanderState)) return;
        GizmosHelper.DrawRect(_wanderMinPos.X, _wanderMinPos.Y, _wanderMaxPos.X, _wanderMaxPos.Y, MyColor.Yellow);
        var destination = new Vector3(_wanderDestination, 0);
        GizmosHelper.DrawLine(Node.Position, destination, MyColor.Yellow);
        GizmosHelper.DrawPoint(destination, MyColor.Red);
    }

    private void OnEnterWander()
    {
        _collisionHandler.FixCollision(Padding);
        CollisionPadding = Padding;
        SetAnimationTrigger(_flyTrigger);
        var place = new Vector2(Node.Position.X, Node.Position.Y);
        // A new area is centred on the bird: at (10, 5) with an area of (4, 2) it reaches from (8,
        // 4) to (12, 6). After a rest the old one is kept, or the bird would drift off a little
        // with each round.
        if (!_holdWanderRange) (_wanderMinPos, _wanderMaxPos) = (place - _config.WanderArea / 2, place + _config.WanderArea / 2);
        _holdWanderRange = false;
        // A bump ends the way as if the destination had been reached.
        _onEnterColliderCallback = WanderIdle;
        _isWanderStop = false;
        var x = Chance.Between(_wanderMinPos.X, _wanderMaxPos.X);
        _wanderDestination = new(x, Chance.Between(_wanderMinPos.Y, _wanderMaxPos.Y));
        SetDirection(right: x > place.X);
    }

    private void OnUpdateWander()
    {
        if (_isWanderStop && _stateTime >= _config.WanderIdleTime)
        {
            _holdWanderRange = true;
            ChangeState(_jokeState);
        }
        if (!_isWanderStop && MoveTo(_wanderDestination, CarryBomb ? _config.CarryBombSpeed : _config.WanderSpeed)) WanderIdle();
        // Still asked in the step that ends a rest, so a hero in range takes precedence over the
        // joke.
        if (!_blindWander && AttackReady && IsPlayerInDetectRange(_config.WanderDetectRange)) ChangeState(_chaseState);
    }

    private void OnExitWander()
    {
        CollisionPadding = 0;
        _onEnterColliderCallback = null;
    }

    public void WanderIdle()
    {
        StopMove();
        (_stateTime, _isWanderStop) = (0, true);
    }

    private void OnEnterJoke()
    {
        FlyToCenter();
        _joked = false;
        // With a bomb it only passes through this state, and gets a new destination in the old
        // area.
        if (CarryBomb) ChangeState(_wanderState);
    }

    private void OnUpdateJoke()
    {
        if (!_joked)
        {
            _joked = true;
            // A chance of 0.3 becomes 30: a roll of 45 sends it back to wandering, a roll of 30
            // lets it joke.
            if (_config.JokeChance * Percent < Chance.Whole(0, 101))
            {
                ChangeState(_wanderState);
                return;
            }
            SetAnimationTrigger(_idleTrigger);
        }
        if (_stateTime > LengthOf("Idle")) ChangeState(_wanderState);
    }

    private void OnEnterChase()
    {
        SetAnimationTrigger(_flyTrigger);
        (_chasing, _chased, _chaseDestination) = (false, true, Vector2.Zero);
        PathFinding();
    }

    // Round the corner of what is in the way: of the three nearest corners the one that lies nearest to the hero.
    private void PathFinding()
    {
        // Nothing in between, so no detour is needed.
        if (GetBlockPlatform(BirdPos, PlayerPos) is not { } blocker)
        {
            ChangeState(_engageState);
            return;
        }
        var (wall, (width, height), gap) = (blocker.Edges(), (Collider.Width(), Collider.Height()), _config.ChasePadding);
        // Places for the bird's node, which it reaches without scraping the wall. With a wall from
        // 2 to 6, a width of 1 and a gap of 0.5, left is 1 and right is 7. Only below takes off
        // the bird's height, since its body rises above the node.
        var (left, right, above, below) = (wall.Left - width / 2 - gap, wall.Right + width / 2 + gap, wall.Top + gap, wall.Bottom - height - gap);
        var hero = new Vector2(Player.Node.Position.X, Player.Node.Position.Y);
        Vector2[] corners = [new(left, above), new(right, above), new(right, below), new(left, below)];
        // The corner farthest from the bird is dropped; of the others, the first that it can reach
        // in a straight line wins.
        foreach (var corner in corners.OrderBy(corner => Vector2.Distance(corner, BirdPos)).Take(3).OrderBy(corner => Vector2.Distance(corner, hero)))
        {
            if (GetBlockPlatform(BirdPos, corner) != null) continue;
            (_chaseDestination, _chasing) = (corner, true);
            var way = corner.X == BirdPos.X ? corner.X - PlayerPos.X : corner.X - BirdPos.X;
            if (way != 0) SetDirection(way > 0);
            return;
        }
        ChaseGiveUp();
    }

    public void ChaseIdle() => PauseChase(_config.ChaseIdle);
    public void ChaseGiveUp() => PauseChase(_config.ChaseGiveUpTime);
    /// <summary>
    /// It stays in the chase state while it waits; OnUpdateChase then enters the state anew, which
    /// looks for a way again.
    /// </summary>
    private void PauseChase(float time) => (_chasing, _stateTime, _chaseStopTime) = (false, 0, time);

    private void OnUpdateChase()
    {
        if (!_chasing)
        {
            if (_stateTime >= _chaseStopTime) ChangeState(_chaseState);
            return;
        }
        if (!MoveTo(_chaseDestination, CarryBomb ? _config.CarryBombSpeed : _config.ChaseSpeed)) return;
        // One corner may not be enough: if the hero is still hidden, it pauses and plans the next
        // one from here.
        if (GetBlockPlatform(BirdPos, PlayerPos) == null) ChangeState(_engageState);
        else ChaseIdle();
    }

    private void OnEnterEngage()
    {
        // Set before the change to bombing below, so that the exit callback of this state clears
        // it again.
        _onEnterColliderCallback = () =>
        {
            if (GetBlockPlatform(BirdPos, PlayerPos) != null) ChangeState(_chaseState);
        };
        if (CarryBomb) ChangeState(_bombingState);
    }

    private void OnUpdateEngage()
    {
        SetDirectionToPlayer();
        if (!AttackReady)
        {
            StopMove();
            return;
        }
        var side = BirdPos.X > PlayerPos.X ? 1 : -1;
        // A point diagonally above the hero, on the side where the bird already is: with the hero
        // at (5, 1) and a padding of 2, a bird to his right heads for (7, 3).
        MoveTo(new Vector2(Player.Node.Position.X, Player.Node.Position.Y) + _config.EngagePadding * new Vector2(side, 1), _config.EngageSpeed);
        if (!IsPlayerInAttackRange(_config.AttackRange)) return;
        StopMove();
        ChangeState(_attackState);
    }

    private void OnEnterAttack()
    {
        FlyToCenter();
        SetAnimationTrigger(_attackTrigger);
        _isAttacked = false;
    }

    private void OnUpdateAttack()
    {
        // AttackTime has to be shorter than the clip, or the state ends below before the shot. The
        // cooldown runs from the shot, not from the end of the attack.
        if (_stateTime > _config.AttackTime && !_isAttacked)
        {
            PlayEffect(_config.AttackFx, Direction);
            BulletManager.CreateEnemyBullet(_config.BulletTemplate!, Node.Position, this, Direction);
            (_isAttacked, _attackCD) = (true, _config.AttackRate);
        }
        if (_stateTime > LengthOf("Attack")) ChangeState(_wanderState);
    }

    private void OnUpdateBombing()
    {
        SetDirectionToPlayer();
        var hero = Player.Node.Position;
        // It follows the hero sideways but changes height only when outside the range: with the
        // hero at 1 and a range of 3 to 5, a bird at 7 comes down to 6.
        MoveTo(new(hero.X, Math.Clamp(Node.Position.Y, hero.Y + _config.BombingHeightRange.Min, hero.Y + _config.BombingHeightRange.Max)),
            _config.CarryBombSpeed);
        // The hero must stay in range without a break, as one step outside starts the lock over.
        _lockTime = IsPlayerInDetectRange(_config.BombingDetectRange) ? _lockTime + Clock.Delta : 0;
        // Rises from 1 to about 2 as the lock fills: half the lock time gives 1.5.
        AnimationSpeed = 1 + _lockTime / _config.LockTime;
        if (_lockTime > _config.LockTime) ChangeState(_dropState);
    }

    /// <summary>Lets go of something that only looks like its bomb.</summary>
    public void DropFake()
    {
        LetGo(_config.DropFakeBullet);
        CarryBomb = false;
    }

    private Node? LetGo(Template? bomb)
    {
        BombObject.Node.Active = false;
        var place = Node.Position + _config.DropPadding;
        EffectManager.PlayEffect2(_config.DropEffect, place);
        // Without a template the claws are emptied and the effect plays all the same, and the
        // result is null.
        return bomb?.Create(place);
    }

    private void OnEnterDrop()
    {
        LetGo(_config.DropBullet)?.Get<BombBullet>()?.Init(this, HDirection.None);
        (_stateTime, _isDroped, CarryBomb) = (0, true, false);
    }

    private void OnUpdateDrop()
    {
        if (_isDroped && _stateTime > _config.DropIdle) ChangeState(_wanderState);
    }

    /// <summary>
    /// Without an animator a clip counts as 0 s long, so states that wait for one end almost at
    /// once.
    /// </summary>
    private float LengthOf(string clip) => Animator?.LengthOf(clip) ?? 0;

    // The first thing on the way that can be stood on.
    private static ContactBox? GetBlockPlatform(Vector2 from, Vector2 to)
    {
        var count = Contacts.Along(from, to, Cache.RaycastHits);
        // Only the first count entries belong to this query; the buffer is shared.
        for (var i = 0; i < count; i++)
            if (Cache.RaycastHits[i].Box.Node.Get<ICollidable>() is { } wall && wall.IsCollidableBottom()) return Cache.RaycastHits[i].Box;
        return null;
    }
}
