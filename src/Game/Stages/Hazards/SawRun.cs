namespace WildFive;

/// <summary>All the room that a saw, a gear or a press takes on its way to and fro. Foes stay out of it; those who must pass leap over what rolls,
/// and wait before what goes up and down.</summary>
public sealed class SawRun(MoveScript move) : Component
{
    private static readonly List<SawRun> Runs = [];

    private ContactBox _saw = null!; // set when it begins

    static SawRun() => World.Cleared += Runs.Clear;

    public Bounds Room { get; private set; }

    /// <summary>Along the ground, so that one can leap over it.</summary>
    public bool IsRolling => move.MoveType == MoveType.Horizontal;
    public float X => _saw.Center();
    public float DeltaX => move.DeltaX;

    /// <summary>The one in whose way a body is.</summary>
    public static SawRun? At(Bounds body)
    {
        foreach (var run in Runs)
            if (run.Room.Left < body.Right && run.Room.Right > body.Left && run.Room.Bottom < body.Top && run.Room.Top > body.Bottom) return run;
        return null;
    }

    /// <summary>How far a body can go before it is in a saw's way; one in which it already is lets it go on and out.</summary>
    public static float GetDistance(Bounds body, HDirection direction)
    {
        var distance = float.MaxValue;
        foreach (var run in Runs)
        {
            var room = run.Room;
            var gap = direction.IsLeft() ? body.Left - room.Right : room.Left - body.Right;
            if (gap >= 0 && gap < distance && room.Bottom < body.Top && room.Top > body.Bottom) distance = gap;
        }
        return distance;
    }

    /// <summary>How far it can still go there.</summary>
    public float GetRest(HDirection direction) => direction.IsLeft() ? _saw.Left() - Room.Left : Room.Right - _saw.Right();

    /// <summary>How long one can still pass below it.</summary>
    public float GetOpenTime(float head)
    {
        var (bottom, highest) = (_saw.Bottom(), Room.Top - _saw.Height());
        return bottom <= head ? 0 : (bottom - head + (move.DeltaY < 0 ? 0 : 2 * (highest - bottom))) / move.Speed;
    }

    protected override void Created()
    {
        _saw = Node.Get<ContactBox>()!;
        var (box, back, ahead) = (_saw.Bounds, move.Back, move.Ahead);
        Room = new(box.Left + Math.Min(back.X, ahead.X), box.Bottom + Math.Min(back.Y, ahead.Y),
            box.Right + Math.Max(back.X, ahead.X), box.Top + Math.Max(back.Y, ahead.Y));
    }

    protected override void SwitchedOn() => Runs.Add(this);
    protected override void SwitchedOff() => Runs.Remove(this);
}
