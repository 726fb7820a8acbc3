namespace WildFive.SoldierStates;

/// <summary>An attack that strikes whoever comes into reach before the body.</summary>
public abstract class ReachingAttack : LeadingAttack
{
    protected abstract float Reach { get; }

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.StopMove();
        Owner.SetDirectionToPlayer();
    }

    protected bool IsPlayerInReach()
    {
        var own = Owner.Collider.Edges();
        return Owner.Direction.IsLeft() ? Player.IsOverlap(own.Left - Reach, own.Bottom, own.Right, own.Top)
            : Player.IsOverlap(own.Left, own.Bottom, own.Right + Reach, own.Top);
    }

    protected static void CountDown(ref float time)
    {
        if (time > 0) time -= Clock.Delta;
    }
}
