/*
 * Carries its node from the spawn point to the spread point, holds it there, then carries it to
 * the return point and destroys it. Construct stores the points and times and switches the
 * component on. From then on Frame adds to one timer, which the legs and the wait share, and Enter
 * sets it back to zero at each change of state.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A coin that bursts out, waits its turn and flies home. In real time.</summary>
public sealed class PlusResourceObj : Component
{
    public enum State { Spread, Wait, Return }

    private Vector3 _spawnPosition, _spreadPosition, _returnPosition;
    private float _spreadDuration, _returnDelay, _returnDuration, _stateTime; // s
    private State _currentState;

    /// <summary>Other ways to fly use the same templates: until this is called it stands still.</summary>
    public PlusResourceObj() => Enabled = false;

    public void Construct(Vector3 spawnPosition, Vector3 spreadPosition, Vector3 returnPosition, float spreadDuration, float returnDelay, float returnDuration)
    {
        (_spawnPosition, _spreadPosition, _returnPosition) = (spawnPosition, spreadPosition, returnPosition);
        (_spreadDuration, _returnDelay, _returnDuration) = (spreadDuration, returnDelay, returnDuration);
        _currentState = State.Spread;
        Enabled = true;
    }

    protected override void Frame()
    {
        _stateTime += Clock.RealDelta;
        switch (_currentState)
        {
            // The guard does the moving: Fly places the node each frame and is true only once the
            // leg is over.
            case State.Spread when Fly(_spawnPosition, _spreadPosition, _spreadDuration): Enter(State.Wait); break;
            case State.Wait when _stateTime >= _returnDelay: Enter(State.Return); break;
            case State.Return when Fly(_spreadPosition, _returnPosition, _returnDuration): Node.Destroy(); break;
        }
    }

    private void Enter(State state) => (_currentState, _stateTime) = (state, 0);

    private bool Fly(Vector3 from, Vector3 to, float duration)
    {
        // A duration of zero or less counts as finished, so nothing is divided by it. 0.3 s into
        // 0.4 s gives 0.75; a late frame is capped at 1 and lands exactly on the end.
        var share = duration > 0 ? Math.Min(1, _stateTime / duration) : 1;
        Node.Position = Vector3.Lerp(from, to, share);
        return share >= 1;
    }
}
