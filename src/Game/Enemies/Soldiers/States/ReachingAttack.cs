namespace WildFive.SoldierStates;

/// <summary>An attack that strikes whoever comes into reach before the body.</summary>
public abstract class ReachingAttack : LeadingAttack
{
    private float _y1, _y2; // of the body when the attack began

    protected abstract float Reach { get; }

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.StopMove();
        Owner.SetDirectionToPlayer();
        (_y1, _y2) = (Owner.Collider.Bottom(), Owner.Collider.Top());
    }

    protected bool IsPlayerInReach()
    {
        var own = Owner.Collider.Edges();
        return Owner.Direction.IsLeft() ? Player.IsOverlap(own.Left - Reach, _y1, own.Right, _y2) : Player.IsOverlap(own.Left, _y1, own.Right + Reach, _y2);
    }

    protected static void CountDown(ref float time)
    {
        if (time > 0) time -= Clock.Delta;
    }
}
