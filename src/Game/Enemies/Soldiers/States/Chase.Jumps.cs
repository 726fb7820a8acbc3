/*
 * Finds the next platform on the way to the hero and gets the soldier onto it. JumpNearer ranks
 * the neighbouring platforms and tries them in turn; the first with a usable spot starts a run,
 * whose callback is JumpUp or JumpDown. The static fields are scratch space shared by all chasing
 * soldiers: they are filled at the start of a decision and hold good until it returns, so two
 * decisions must not overlap.
 */
namespace WildFive.SoldierStates;

// From platform to platform.
public sealed partial class Chase
{
    private const float MaxHSpaceBetweenNeighbourPlatformAndPlayerPlatform = 10 * Configs.TileWidth;
    private const float MaxVSpaceBetweenNeighbourPlatformAndPlayerPlatform = 10 * Configs.TileHeight;
    /// <summary>
    /// Results for Compare: negative puts the first node ahead, positive the second.
    /// </summary>
    private const int Choose1 = -1, Choose2 = 1, MaxNeighbours = 15;
    private const float Step = 0.1f; // world units; a little more than he runs in one

    private static readonly FixedList<ColliderNode> SortedNeighbours = new(MaxNeighbours);
    private static ContactBox _playerPlatform = null!, _ownPlatform = null!; // of the present decision
    private static ColliderNode _ranked = null!;

    /// <summary>
    /// He must be standing on a platform when this is read.
    /// </summary>
    private ContactBox OwnPlatform => Owner.Platform!;

    /// <summary>
    /// Both he and the hero must have a platform. True means that a run or a jump has begun.
    /// </summary>
    private bool JumpNearer()
    {
        (_playerPlatform, _ownPlatform) = (Player.Platform!, OwnPlatform);
        RankNeighbours();
        for (var i = 0; i < SortedNeighbours.Count; i++)
            if (TryNeighbour(SortedNeighbours[i])) return true;
        return false;
    }

    private void RankNeighbours()
    {
        SortedNeighbours.Clear();
        // Keeps him from going down farther than he can detect. At height 5 with a Down of 3, tops
        // below 1.9 are dropped, unless the hero stands there.
        var lowest = _isUnlimitedDetectRange ? float.MinValue : Owner.Node.Position.Y - Config.ChaseDetectRange.Down - 0.1f;
        foreach (var node in PathHelper.GetNeighbours(Owner.JumpId, _ownPlatform, Owner.Collider, Config.ChaseParabola))
        {
            if (!node.Platform.Exists()) continue;
            // Minus one stands for no known way, and remains if the search below does not come to
            // the hero's platform.
            node.LinkCount = -1;
            if (node.Platform == _playerPlatform) node.LinkCount = 1;
            else if (node.Platform.Top() < lowest) continue;
            else
            {
                // Kept in a static field so that the lambdas can be static and capture nothing.
                _ranked = node;
                // Searches on from the neighbour, not back over his own platform and not far from
                // the hero's. Breadth first means that the hero's platform is met by a shortest
                // way.
                PathHelper.TraverseBFS(Owner.JumpId, node.Platform, Owner.Collider, Config.ChaseParabola,
                    static platform => platform != _ownPlatform && IsNearPlayer(platform), static (depth, platform) =>
                {
                    if (platform != _playerPlatform) return true;
                    _ranked.LinkCount = depth + 1;
                    return false;
                });
            }
            SortedNeighbours.Insert(node, Compare);
        }
    }

    /// <summary>
    /// The hero's platform comes first, then those with a known way, then the smaller sum of gaps
    /// to the hero's platform. The number of links is not compared: gaps of 2 and 1 beat 0 and 4,
    /// even with more links.
    /// </summary>
    private static int Compare(ColliderNode one, ColliderNode other)
    {
        if (one.Platform == _playerPlatform) return Choose1;
        if (other.Platform == _playerPlatform) return Choose2;
        if (one.LinkCount < 0 && other.LinkCount > 0) return Choose2;
        if (one.LinkCount >= 0 && other.LinkCount < 0) return Choose1;
        return HSpace(one.Platform) + VSpace(one.Platform) <= HSpace(other.Platform) + VSpace(other.Platform) ? Choose1 : Choose2;
    }

    private static bool IsNearPlayer(ContactBox platform) =>
        HSpace(platform) <= MaxHSpaceBetweenNeighbourPlatformAndPlayerPlatform && VSpace(platform) <= MaxVSpaceBetweenNeighbourPlatformAndPlayerPlatform;

    /// <summary>
    /// Zero when the two overlap in width. A platform from 0 to 4 and the hero's from 6 to 9 leave
    /// a gap of 2.
    /// </summary>
    private static float HSpace(ContactBox platform) =>
        Math.Max(0, Math.Max(platform.Left() - _playerPlatform.Right(), _playerPlatform.Left() - platform.Right()));
    private static float VSpace(ContactBox platform) =>
        Math.Max(0, Math.Max(platform.Bottom() - _playerPlatform.Top(), _playerPlatform.Bottom() - platform.Top()));

    // Without a known way he only tries what lies between the two in height, and only ahead.
    private bool TryNeighbour(ColliderNode node)
    {
        var (facing, ahead, behind) = (Owner.Direction, node.GetSpots(Owner.Direction), node.GetSpots(Owner.OppositeDirection));
        if (node.LinkCount <= 0)
        {
            // With his top at 2 and the hero's at 5, a platform at 3 is tried and one at 1 is not.
            var (own, his, top) = (_ownPlatform.Top(), _playerPlatform.Top(), node.Platform.Top());
            return top >= Math.Min(own, his) && top <= Math.Max(own, his) && TrySpots(ahead, node);
        }
        if (ahead != null && TrySpots(ahead, node)) return true;
        // With no spot at all ahead, he turns round only for the hero's own platform.
        if (behind == null || (ahead == null && node.Platform != _playerPlatform)) return false;
        // TrySpots reads the direction from the owner, so he turns before the try and is turned
        // back if it fails.
        Owner.TurnAbout();
        if (TrySpots(behind, node)) return true;
        Owner.Direction = facing;
        return false;
    }

    private bool TrySpots(float[]? spots, ColliderNode node)
    {
        if (spots == null) return false;
        var isRight = !Owner.Direction.IsLeft();
        // Spots must be in ascending order, both here and for the scan in FindSpot.
        var outermost = isRight ? spots[^1] : spots[0];
        var isDropOff = isRight ? outermost > _ownPlatform.Right() + Configs.CollisionPadding : outermost < _ownPlatform.Left() - Configs.CollisionPadding;
        // A spot beyond the edge serves for dropping to a lower platform. Otherwise he looks for a
        // spot to jump up from.
        if (isDropOff && node.Platform.Top() < _ownPlatform.Top() && Owner.CanRunToPosition(outermost))
        {
            // Remembered so that JumpDown can tell whether he has really left it.
            _leaves = _ownPlatform;
            RunToSpot(outermost, _jumpDown);
            return true;
        }
        if (FindSpot(spots, isRight) is not { } spot) return false;
        RunToSpot(spot, _jumpUp);
        return true;
    }

    // The nearer of the two around him that he can reach.
    private float? FindSpot(float[] spots, bool isRight)
    {
        var x = Owner.Node.Position.X;
        // Becomes the index of the first spot to the right of him. At 4 with spots 1, 3 and 6 it
        // is 2: he tries 3, one unit away, and then 6, two away.
        var after = 0;
        while (after < spots.Length && spots[after] <= x) after++;
        // Outside the row of spots there is just one neighbour to try, the end nearest to him.
        if (after == 0 || after == spots.Length) return Reachable(after == 0 ? spots[0] : spots[^1]);
        float before = spots[after - 1], next = spots[after], toBefore = x - before, toNext = next - x;
        // At equal distance the spot on the side he faces wins.
        var prefersNext = toNext < toBefore || (toNext == toBefore && isRight);
        return Reachable(prefersNext ? next : before) ?? Reachable(prefersNext ? before : next);

        float? Reachable(float spot) => Owner.CanRunToPosition(spot) ? spot : null;
    }

    private void RunToSpot(float spot, Callback jump)
    {
        var way = spot - Owner.Node.Position.X;
        // Already on the spot, so he jumps at once without starting a run.
        if (way == 0)
        {
            jump();
            return;
        }
        Owner.SetWalkAnimation(way < 0 ? HDirection.Left : HDirection.Right);
        _isRunning = true;
        Owner.HMoveTo(spot, Config.ChaseParabola.SpeedX, jump);
    }

    private void JumpUp()
    {
        TakeOff();
        Owner.JumpUp(Config.ChaseParabola);
    }

    // Where the next platform joins his own he has stepped onto it, and has nowhere to fall.
    private void JumpDown()
    {
        if (Owner.Platform is { } next && next != _leaves)
        {
            // Chooses again from the platform he is on now, as the ranking was made for the old
            // one.
            Decide();
            return;
        }
        TakeOff();
        Owner.JumpDown(Config.ChaseParabola, IsGapNarrow() ? HDirection.None : Owner.Direction);
    }

    // With his first step on the way down he would land on its other side, and turn back there.
    private bool IsGapNarrow()
    {
        if (Owner.IsGround) return false; // his plank has moved along under him
        // Looks for ground one step past his front edge. With the edge at 5 and his feet at 2,
        // facing right, the line runs at 5.1 from 2.1 down to 1.9.
        var (x, y) = (Owner.Direction.IsLeft() ? Owner.ColliderLeft - Step : Owner.ColliderRight + Step, Owner.Node.Position.Y);
        return Entity.GetPlatform(new(x, y + Step), new(x, y - Step)) != null;
    }

    private void TakeOff() => (AnimationTrigger, _isRunning) = (TriggerHelper.Jump, false);
}
