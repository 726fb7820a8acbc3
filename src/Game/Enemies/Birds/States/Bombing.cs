/*
 * Follows the hero from above and goes to Drop once he has stayed in the bombing range for longer
 * than LockTime without a break.
 */
namespace WildFive.BirdStates;

/// <summary>Takes aim over the hero, beating its wings faster and faster.</summary>
public sealed class Bombing(Bird owner) : BirdState(owner)
{
    private float _lockTime; // s with the hero below it

    public override void OnExit() => Owner.AnimationSpeed = 1;

    protected override void OnEnter() => _lockTime = 0;

    protected override void OnUpdate()
    {
        // A bird lower than the height range climbs to its minimum, a higher one sinks to its
        // maximum.
        Owner.SetDirectionToPlayer();
        var (hero, height) = (Player.Node.Position, Config.BombingHeightRange);
        Owner.MoveTo(new(hero.X, Math.Clamp(Place.Y, hero.Y + height.Min, hero.Y + height.Max)), Config.CarryBombSpeed);
        _lockTime = Owner.IsPlayerInDetectRange(Config.BombingDetectRange) ? _lockTime + Clock.Delta : 0;
        // Rises from 1 to about 2: with a LockTime of 0.7, 0.35 s of aim gives 1.5.
        Owner.AnimationSpeed = 1 + _lockTime / Config.LockTime;
        if (_lockTime > Config.LockTime) Owner.ChangeState(Owner.DropState);
        else if (_lockTime == 0) Owner.TurnAwayIfHeld();
    }
}
