/*
 * Keeps the bird facing the hero, waits until it may attack again, then flies to a place beside
 * him and changes to Attack as soon as he is in range, even before that place is reached. A bird
 * with a bomb goes straight on to Bombing.
 */
using System.Numerics;

namespace WildFive.BirdStates;

/// <summary>Gets into place beside the hero, and shoots from there.</summary>
public sealed class Engage(Bird owner) : BirdState(owner)
{
    public override bool CanBeGrabbed => true;
    public override bool IsAtEase => true;

    public override void OnHitPlatform()
    {
        // A platform that is merely touched does not matter; one that cuts off the hero sends it
        // back to find a way.
        if (Owner.GetBlockPlatform(Owner.PlayerPos) != null) Owner.ChangeState(Owner.ChaseState);
    }

    protected override void OnEnter()
    {
        if (Owner.CarryBomb) Owner.ChangeState(Owner.BombingState);
    }

    protected override void OnUpdate()
    {
        Owner.SetDirectionToPlayer();
        if (!Owner.AttackReady)
        {
            Owner.StopMove();
            return;
        }
        Owner.MoveTo(PlaceBesidePlayer(), Config.EngageSpeed);
        if (Owner.IsPlayerInAttackRange(Config.AttackRange))
        {
            Owner.StopMove();
            Owner.ChangeState(Owner.AttackState);
        }
        else Owner.TurnAwayIfHeld();
    }

    // On the side where it is, unless the area ends there.
    private Vector2 PlaceBesidePlayer()
    {
        var hero = new Vector2(Player.Node.Position.X, Player.Node.Position.Y);
        // With padding 3.4 by 1.6, a hero at (10, 0) and the bird on his right, the place is
        // (13.4, 1.6). If the area ends at x 12, it becomes (6.6, 1.6).
        var side = Owner.BirdPos.X > Owner.PlayerPos.X ? 1 : -1;
        var place = hero + Config.EngagePadding * new Vector2(side, 1);
        return Owner.WithinArea(place).X == place.X ? place : hero + Config.EngagePadding * new Vector2(-side, 1);
    }
}
