using System.Numerics;

namespace WildFive;

/// <summary>Begins the rhino's fight when the hero comes in: with a roar, or out of a lift if there is one.</summary>
public sealed class RhinoTrigger : Component
{
    private static readonly int OpenDoor = Names.Hash(nameof(OpenDoor));

    private Rhino _rhino = null!; // both set when the hero comes in
    private Player _player = null!;
    private bool _isCollided;

    public Vector2 CameraFocusPoint { get; init; }
    public float CameraFocusSpeed { get; init; } = 5;
    public Elevator? Elevator { get; init; }

    // Seconds from one step of the lift's show to the next
    public float ElevatorCameraDuration { get; init; } = 3;
    public float ElevatorMoveDownDuration { get; init; } = 3;
    public float ElevatorOpenDuration { get; init; } = 2;
    public float ElevatorRhinoBreakDuration { get; init; } = 4;
    public float ElevatorRhinoRoarDuration { get; init; } = 1;

    protected override void Touched(ContactBox other)
    {
        if (_isCollided || !other.IsPlayerAndCanTrigger()) return;
        _player = MainGame.MainPlayer!;
        _player.ForceStand();
        if (MainGame.Boss is not Rhino rhino) return;
        (_rhino, _isCollided) = (rhino, true);
        rhino.Node.Active = true;
        if (Elevator == null) EffectManager.PlayEffect2(EffectFactory.RhinoAppear, rhino.Node.Position); // the hero looks down on the whole ring
        CameraManager.Instance!.Lock();
        CameraManager.Instance.ManualMove(CameraFocusPoint, CameraFocusSpeed, OnCameraFocusFinished);
        Node.Active = false;
        StartKnightTrigger();
    }

    // The hero may be quicker than the wave that brings the rhino: then he waits for him.
    protected override void Touching(ContactBox other) => Touched(other);

    private void OnCameraFocusFinished()
    {
        if (Elevator == null) _rhino.PlayCinematic(OnFinish);
    }

    private void StartKnightTrigger()
    {
        if (Elevator is not { } elevator) return;
        elevator.Load(_rhino);
        _rhino.SetShowShadow(false);
        new Timeline().OwnedBy(Node)
            .Rest(ElevatorCameraDuration).Call(() => elevator.Node.Active = true)
            .Rest(ElevatorMoveDownDuration).Call(() =>
            {
                _rhino.SetShowShadow(true);
                elevator.Play(OpenDoor);
            })
            .Rest(ElevatorOpenDuration).Call(() =>
            {
                elevator.Play(HashDictionary.Attack);
                _rhino.PlayKnightCinematic();
            })
            .Rest(ElevatorRhinoBreakDuration).Call(() => Rhino.Shake(ElevatorRhinoRoarDuration))
            .Rest(ElevatorRhinoRoarDuration).Call(OnFinish);
    }

    private void OnFinish()
    {
        _player.Resume();
        _rhino.StartFight();
        CameraManager.Instance!.UnLock();
    }
}
