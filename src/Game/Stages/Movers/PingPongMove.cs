/*
 * Runs a platform as a small state machine: the hero's step takes it from Stand to MoveForward,
 * and at the far end it waits for him or turns back at once. Step moves the node and, at the end
 * of each way, calls Arrive, which picks the next state. DeltaX and DeltaY tell others the last
 * movement; PassiveMove offers the same for a node that something else moves.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Carries the hero off when he steps on it, waits for him at the end, and comes back alone.</summary>
public sealed class PingPongMove : Component, IMoveable
{
    private readonly StandListener _onStand = new();
    private State _state;
    private float _moved; // of the present way

    private enum State { Stand, MoveForward, Wait, MoveBackward }

    public float Angle { get; init; } = 90;                      // degrees
    public float Length { get; init; } = 3 * Configs.TileHeight;
    public float Speed { get; init; } = 1;                       // units per second
    public bool AutoBackward { get; init; }                      // does not wait

    public float DeltaX { get; private set; }
    public float DeltaY { get; private set; }

    public bool PlayerStanding => MainGame.MainPlayer?.Platform?.Node == Node;
    public bool EnemyStanding => Node.AllBelow<Enemy>().Any(static enemy => !enemy.Died);

    public void OnPlayerStand(Player player)
    {
        if (_state == State.Stand && player.Platform?.Node == Node) OnMoveForward();
    }

    public void OnMoveForward() => Begin(State.MoveForward);
    public void OnMoveBackward() => Begin(State.MoveBackward);
    public void OnWait() => _state = State.Wait;
    public void OnStand() => _state = State.Stand;

    protected override void Started() => _onStand.Add(OnPlayerStand);
    protected override void Destroyed() => _onStand.Remove();

    protected override void Step()
    {
        (DeltaX, DeltaY) = (0, 0);
        if (_state is not (State.MoveForward or State.MoveBackward)) return;
        // The last step is cut to what is left: with Length 3, 2.9 moved and a step of 0.25, only
        // 0.1 is moved.
        var step = Math.Min(Speed * Clock.Delta, Length - _moved);
        _moved += step;
        var way = VectorHelper.DegreeToVector2(Angle) * (_state == State.MoveForward ? step : -step);
        (DeltaX, DeltaY) = (way.X, way.Y);
        Node.LocalPosition += new Vector3(way, 0);
        if (_moved >= Length) Arrive();
    }

    protected override void Parted(ContactBox other)
    {
        if (_state == State.Wait && other.IsPlayer()) OnMoveBackward();
    }

    private void Begin(State state)
    {
        // A way already begun is not restarted; a new one counts its full Length from where the
        // node is.
        if (_state != state) (_state, _moved) = (state, 0);
    }

    /// <summary>
    /// A hero who steps off on the way changes nothing until here, where PlayerStanding is asked
    /// again. Back at the start, a hero or a living enemy still on it sends it off again without a
    /// new step.
    /// </summary>
    private void Arrive()
    {
        if (_state == State.MoveForward)
        {
            if (AutoBackward || !PlayerStanding) OnMoveBackward();
            else OnWait();
        }
        else if (PlayerStanding || EnemyStanding) OnMoveForward();
        else OnStand();
    }
}

/// <summary>Tells how far something else has moved its node.</summary>
public sealed class PassiveMove : Component, IMoveable
{
    private Vector3 _lastPos;

    public float DeltaX { get; private set; }
    public float DeltaY { get; private set; }

    protected override void Created() => _lastPos = Node.Position;

    protected override void Frame()
    {
        // Measured against the last frame, so a sudden jump counts as movement too.
        var way = Node.Position - _lastPos;
        (DeltaX, DeltaY, _lastPos) = (way.X, way.Y, Node.Position);
    }
}
