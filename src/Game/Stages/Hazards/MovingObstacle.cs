namespace WildFive;

/// <summary>A saw, gears or spikes on their way to and fro. Foes stay out of all the room that they take; those who must pass leap over what rolls,
/// and wait before what goes up and down.</summary>
public sealed class MovingObstacle(MoveScript move) : Component
{
    private static readonly List<MovingObstacle> All = [];

    private ContactBox _box = null!; // set when it begins

    static MovingObstacle() => World.Cleared += All.Clear;

    public Bounds Room { get; private set; }

    /// <summary>Along the ground, so that one can leap over it.</summary>
    public bool IsRolling => move.MoveType == MoveType.Horizontal;
    public float X => _box.Center();
    public float DeltaX => move.DeltaX;

    /// <summary>The one in whose way a body is.</summary>
    public static MovingObstacle? At(Bounds body)
    {
        foreach (var one in All)
            if (one.Room.Left < body.Right && one.Room.Right > body.Left && one.Room.Bottom < body.Top && one.Room.Top > body.Bottom) return one;
        return null;
    }

    /// <summary>How far a body can go before it is in the way of one; one in whose way it already is lets it go on and out.</summary>
    public static float GetDistance(Bounds body, HDirection direction)
    {
        var distance = float.MaxValue;
        foreach (var one in All)
        {
            var room = one.Room;
            var gap = direction.IsLeft() ? body.Left - room.Right : room.Left - body.Right;
            if (gap >= 0 && gap < distance && room.Bottom < body.Top && room.Top > body.Bottom) distance = gap;
        }
        return distance;
    }

    /// <summary>How far it can still go there.</summary>
    public float GetRest(HDirection direction) => direction.IsLeft() ? _box.Left() - Room.Left : Room.Right - _box.Right();

    /// <summary>How long one can still pass below it.</summary>
    public float GetOpenTime(float head)
    {
        var (bottom, highest) = (_box.Bottom(), Room.Top - _box.Height());
        return bottom <= head ? 0 : (bottom - head + (move.DeltaY < 0 ? 0 : 2 * (highest - bottom))) / move.Speed;
    }

    protected override void Created()
    {
        _box = Node.Get<ContactBox>()!;
        var (place, back, ahead) = (_box.Bounds, move.Back, move.Ahead);
        Room = new(place.Left + Math.Min(back.X, ahead.X), place.Bottom + Math.Min(back.Y, ahead.Y),
            place.Right + Math.Max(back.X, ahead.X), place.Top + Math.Max(back.Y, ahead.Y));
    }

    protected override void SwitchedOn() => All.Add(this);
    protected override void SwitchedOff() => All.Remove(this);
}
