namespace WildFive;

// Where no leap leads to the hero, he comes out of a cloud beside him: the way on stays shut until he is beaten.
public sealed partial class Soldier
{
    private const float PatientTime = 6, OnHisWay = 0.25f; // s; how much of the time counts in which he comes on foot

    private float _behindTime; // s

    /// <summary>He has chased the hero, or no longer waits for him, and can't be seen.</summary>
    public bool IsLeftBehind => (ChaseActivated || IsRoused) && !IsInSight;

    private bool IsFree => IsGround && (_agent == _idle || _agent == _patrol || _agent == _chase || _agent == _search || _agent == _joke || _agent == _attack);

    private void MindHeroAway()
    {
        _behindTime = IsLeftBehind ? _behindTime + (_agent == _chase && DeltaX != 0 ? OnHisWay : 1) * Clock.Delta : 0;
        if (_behindTime < PatientTime || !IsTarget || !IsFree || !Player.IsGround) return;
        if (RoomBeside.Find(Player.Node.Position, Node.Position.X) is not { } place)
        {
            IsAppeared = true; // then the arrow leads to him, whether he was seen or not
            return;
        }
        StandAt(place, _collisionHelper);
        Agent = _return;
    }
}
