/*
 * Turns a curve of distance over time into steps: each update moves by the difference between two
 * samples, so MoveBy must first set the starting sample.
 */
namespace WildFive;

/// <summary>Walks by a curve over time.</summary>
public sealed class HByCurveMover : BaseMover
{
    private AnimationCurveData _curveData = new();
    private float _time, _lastDistance; // s, units

    public override float Speed
    {
        get => _curveData.Speed;
        // Ignored, since the curve alone sets the pace.
        set { }
    }

    public void MoveBy(AnimationCurveData curveData, HDirection direction)
    {
        Construct(direction);
        (_curveData, _time, _lastDistance) = (curveData, 0, curveData.Get(0));
        Finished = curveData.IsFinished(0);
    }

    protected override void OnUpdate(float deltaTime)
    {
        _time += deltaTime;
        var distance = _curveData.Get(_time);
        DeltaX = DirX * (distance - _lastDistance);
        _lastDistance = distance;
        Finished = _curveData.IsFinished(_time);
    }
}
