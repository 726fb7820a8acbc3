namespace WildFive.SoldierStates;

/// <summary>Walks up and down in a window of his platform.</summary>
public abstract class Pacing : Agent
{
    private const float MinRoom = Configs.TileWidth / 2; // before a comrade; less is not worth a step
    private const float Twitch = 0.1f;                   // world units; a way that short looks like one

    private ContactBox? _ground; // which may carry the window away
    private float _minX, _maxX;  // from its left end

    protected float Width { get; private set; }

    private float X => Owner.Node.Position.X - (_ground?.Left() ?? 0);

    /// <summary>Half of the window lies to each side.</summary>
    protected void SetWindow(float width)
    {
        _ground = Owner.Platform;
        (Width, _minX, _maxX) = (width, X - width / 2, X + width / 2);
    }

    /// <summary>As far as window, platform, obstacles and comrades let him; 0 when he can't go at all.</summary>
    protected float GetRoom(HDirection direction, float distance)
    {
        var makesRoom = Owner.IsComradeNear(direction.Reverse()); // any step helps
        if (Owner.IsComradeNear(direction, makesRoom ? 0 : MinRoom)) return 0;
        var room = Owner.GetMaxDistance(direction, distance);
        if (room <= 0) return 0;
        room = Math.Min(room, direction.IsLeft() ? X - _minX : _maxX - X);
        return room < (makesRoom ? 0 : Twitch) ? 0 : room;
    }
}
