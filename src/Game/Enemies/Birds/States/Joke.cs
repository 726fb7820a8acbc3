/*
 * Rolls once, on the first update, whether to play the idle clip, and returns to Wander either at
 * once or after the clip. The hover is stilled on entering and resumed on leaving.
 */
namespace WildFive.BirdStates;

/// <summary>Passes the time; who carries a bomb has none to pass.</summary>
public sealed class Joke(Bird owner) : BirdState(owner)
{
    private const float Percent = 100;

    private static readonly int _idleTrigger = Names.Hash("Idle");

    private bool _joked;

    public override bool CanBeGrabbed => true;
    public override bool IsAtEase => true;

    public override void OnExit() => Owner.FlyContinue();

    protected override void OnEnter()
    {
        Owner.FlyToCenter();
        _joked = false;
        if (Owner.CarryBomb) Owner.ChangeState(Owner.WanderState);
    }

    protected override void OnUpdate()
    {
        if (!_joked)
        {
            _joked = true;
            // With a chance of 0.3, a roll of 30 or less plays the clip and 31 or more does not.
            if (Config.JokeChance * Percent < Chance.Whole(0, 101))
            {
                Owner.ChangeState(Owner.WanderState);
                // Without this, the idle animation would be set off after the change to Wander.
                return;
            }
            Owner.SetAnimationTrigger(_idleTrigger);
        }
        if (Time > Owner.LengthOf("Idle")) Owner.ChangeState(Owner.WanderState);
    }
}
