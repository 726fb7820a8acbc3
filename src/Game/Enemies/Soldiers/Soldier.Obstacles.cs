using WildFive.SoldierStates;

namespace WildFive;

// Only who is knocked into a moving obstacle ends there.
public sealed partial class Soldier
{
    private bool IsFree => IsGround && (_agent == _idle || _agent == _patrol || _agent == _chase || _agent == _search || _agent == _joke || _agent == _attack);

    private void MindObstacle()
    {
        if (!IsFree) return;
        var own = Collider.Edges();
        var ahead = own with { Left = own.Left + Math.Min(DeltaX, 0), Right = own.Right + Math.Max(DeltaX, 0) };
        if (MovingObstacle.At(ahead) is not { } obstacle) return;
        if (obstacle.IsRolling) MindRolling(obstacle);
        else if (MovingObstacle.At(own) != obstacle && obstacle.GetOpenTime(own.Top) < TimeToPass(obstacle)) OnJoke(JokeType.Idle);
    }

    private float TimeToPass(MovingObstacle obstacle) => (obstacle.Room.Width + Collider.Edges().Width) / Math.Abs(DeltaX) * Clock.Delta;

    // Both meet at the top of his leap. Behind one that leaves he waits.
    private void MindRolling(MovingObstacle saw)
    {
        var (way, jump) = (saw.X - Node.Position.X, Config.ChaseParabola);
        var speed = -Math.Sign(way) * saw.DeltaX / Clock.Delta; // towards him
        if (Math.Abs(way) > jump.Distance / 2 * (1 + Math.Abs(speed) / jump.SpeedX)) return;
        if (speed <= 0)
        {
            if (DeltaX * way > 0) OnJoke(JokeType.Idle);
        }
        else if (DeltaX * way >= 0 || Math.Abs(DeltaX) < Math.Abs(saw.DeltaX)) // else he gets away
        {
            Direction = way > 0 == CanLeapOver(saw, way, speed * jump.Distance / jump.SpeedX) ? HDirection.Right : HDirection.Left;
            Agent = _leap;
        }
    }

    // A leap there would take him off his platform, perhaps to where nobody can follow.
    private bool IsAtEnd(HDirection direction) => GetDistanceToPlatformBorder(direction) < Config.ChaseParabola.Distance;

    // It must not turn round below him; and why should he, when he is nearly out of its way and the hero is not over there?
    private bool CanLeapOver(MovingObstacle saw, float way, float sawWay)
    {
        var isRight = way > 0;
        var isNearlyOut = (isRight ? ColliderRight - saw.Room.Left : saw.Room.Right - ColliderLeft) < Config.ChaseParabola.Distance;
        var away = isRight ? HDirection.Left : HDirection.Right;
        return IsAtEnd(away) || (saw.GetRest(away) >= sawWay && (!isNearlyOut || Player.Node.Position.X > Node.Position.X == isRight));
    }
}
