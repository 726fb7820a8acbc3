using System.Numerics;

namespace WildFive.Engine;

// Steps come fifty times a second and pictures sixty. So that nothing jerks, what moved in the last step, the camera too, is drawn
// between where it was and where it is. Code never sees these places: they are there only while the picture is made.
public partial class Node
{
    // World units in a step. Who went farther was put there; he did not pass what lies between.
    private const float FarthestMove = 2;

    private static readonly List<Node> MovedInStep = [];

    private Vector3 _stepStart, _stepEnd;
    private int _lastStep, _firstStep; // in which it moved; in which it appeared

    // Where the step began, in the world.
    private Vector3 StepStart
    {
        get
        {
            var start = _lastStep == Clock.StepCount ? _stepStart : _position;
            return Parent == null ? start : new(Parent.ToWorld(new(start.X, start.Y)), start.Z + Parent.Position.Z);
        }
        set => _stepStart = Parent == null ? value
            : Parent.CanReturn ? new(Parent.ToLocal(new(value.X, value.Y)), value.Z - Parent.Position.Z) : _position;
    }

    /// <summary>At once: no picture shows it on the way.</summary>
    public void PutDown(Vector3 position)
    {
        Position = position;
        _stepStart = _position;
    }

    internal static void BeginStep() => MovedInStep.Clear();

    internal static void ShowBetweenSteps()
    {
        foreach (var node in MovedInStep)
        {
            node._stepEnd = node._position;
            if (Vector3.DistanceSquared(node._stepStart, node._stepEnd) < FarthestMove * FarthestMove)
                node.PutAt(Vector3.Lerp(node._stepStart, node._stepEnd, Clock.BetweenSteps));
        }
    }

    internal static void ShowAsTheyAre()
    {
        foreach (var node in MovedInStep) node.PutAt(node._stepEnd);
    }

    private void PutAt(Vector3 position)
    {
        if (_position == position) return;
        _position = position;
        PlaceChanged();
    }

    private void Move(Vector3 position)
    {
        if (!Clock.InStep || _firstStep == Clock.StepCount) _stepStart = position; // whoever appears was nowhere before
        else if (_lastStep != Clock.StepCount)
        {
            _lastStep = Clock.StepCount;
            _stepStart = _position;
            MovedInStep.Add(this);
        }
        PutAt(position);
    }
}
