namespace WildFive;

/// <summary>Moves a piece of the stage to and fro, at once, after a while, when the hero comes near, or when he steps on it.</summary>
public sealed class MoveScript : Component, IMoveable
{
    private readonly StandListener _onStand = new();
    private Mover? _mover;
    private float _time; // s until it begins

    public MoveType MoveType { get; init; }
    public float Speed { get; init; } = 1;       // units per second
    public float Angle { get; init; }            // degrees, for a slanted way
    public float Distance1 { get; init; }        // to the left or down
    public float Distance2 { get; init; }        // to the right or up
    public int Count { get; init; } = -1;
    public bool IsLeftDown { get; init; }
    public bool IsSnap { get; init; }
    public MoveActiveType ActiveType { get; init; }
    public float Delay { get; init; } = 1;       // s
    public Box Box { get; init; } = new();
    public bool IsLockControl { get; init; }     // takes the hero's controls; a trigger on his way gives them back

    public float DeltaX => _mover?.DeltaX ?? 0;
    public float DeltaY => _mover?.DeltaY ?? 0;

    public void OnStart() => _mover = MoveType switch
    {
        MoveType.Horizontal => new HLoopMover(Node, Speed, Distance1, Distance2, IsLeftDown, IsSnap, Count),
        MoveType.Vertical => new VLoopMover(Node, Speed, Distance1, Distance2, IsLeftDown, IsSnap, Count),
        MoveType.Diagonal => new DLoopMover(Node, Speed, Angle, Distance1, Distance2, IsLeftDown, IsSnap, Count),
        _ => null,
    };

    public void OnPlayerStand(Player player)
    {
        if (player.Platform == null || player.Platform.Node != Node) return;
        _onStand.Remove();
        if (IsLockControl) MainGameUI.Instance?.SetShowControlButtons(false);
        OnStart();
    }

    protected override void Started()
    {
        switch (ActiveType)
        {
            case MoveActiveType.None: OnStart(); break;
            case MoveActiveType.Time: _time = Delay; break;
            case MoveActiveType.Trigger: PlayerTrigger.Create(Node, Box, OnStart); break;
            case MoveActiveType.Stand: _onStand.Add(OnPlayerStand); break;
        }
    }

    protected override void Destroyed() => _onStand.Remove();
    protected override void ShowShapes() => _mover?.Draw(Colour.White);

    protected override void Step()
    {
        if (_time > 0)
        {
            _time -= Clock.Delta;
            if (_time <= 0) OnStart();
        }
        else if (_mover?.Update(Clock.Delta) == true) Remove();
    }
}
