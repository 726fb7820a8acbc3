/*
 * Flies her across the arena in equal steps, with a bomb taken from the pool as the steps repeat,
 * then out of the picture and down on the other side. The whole attack is one timeline whose last
 * step asks for the next action.
 */
namespace WildFive;

// Crosses her arena and drops bombs.
public sealed partial class Cat
{
    public const float ExtendBombingLength = 6, BombingReturnDelay = 1;

    private static readonly int _dropBombTrigger = Names.Hash("DropBomb");

    private BasePool _bombPool = null!; // set when she starts
    private Tween? _bombingTween;

    private void OnEnterBombing()
    {
        var config = _phase == Phase.P3 ? Config.P3Bombing : Config.P2Bombing;
        // A length of 12 with 4 bombs gives steps of 3.
        var step = config.BombingLength / config.NumBomb;
        SetAnimationTrigger(_dropBombTrigger);
        var flight = Flight().Then(FlyOn(config.StartPadding, config.Speed))
            .Then(FlyOn(step, config.Speed).Looped(config.NumBomb, Loop.GoOn).OnLooped(() => Take(_bombPool)))
            .Call(() => SetAnimationTrigger(_standTrigger)).Then(FlyOn(ExtendBombingLength, config.Speed));
        AddSideChange(flight, BombingReturnDelay);
        _bombingTween = flight;
    }

    /// <summary>
    /// Relative, so that each repeat goes on from where the last one ended.
    /// </summary>
    private Tween FlyOn(float way, float speed) => FlyX(way * MoveSign, way / speed).Relative();
}
