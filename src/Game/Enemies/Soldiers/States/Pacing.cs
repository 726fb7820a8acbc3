namespace WildFive.SoldierStates;

/// <summary>Walks up and down in a window of his platform.</summary>
public abstract class Pacing : Agent
{
    private const float MinRoom = Configs.TileWidth / 2; // before a comrade; less is not worth a step
    private const float Twitch = 0.3f;                   // world units; to and fro on a way that short he would tremble
    private const float Touch = 0.1f;                    // world units; no deeper in a comrade, he stands beside him

    private float _minX, _maxX;

    protected float Width { get; private set; }

    /// <summary>Half of the window lies to each side.</summary>
    protected void SetWindow(float width)
    {
        var x = Owner.Node.Position.X;
        (Width, _minX, _maxX) = (width, x - width / 2, x + width / 2);
    }

    /// <summary>As far as window, platform, obstacles and comrades let him; 0 when he can't go at all.</summary>
    protected float GetRoom(HDirection direction, float distance)
    {
        var makesRoom = Owner.IsComradeNear(direction.Reverse(), -Touch); // any step helps
        if (Owner.IsComradeNear(direction, makesRoom ? 0 : MinRoom)) return 0;
        var room = Owner.GetMaxDistance(direction, distance);
        if (room <= 0) return 0;
        var x = Owner.Node.Position.X;
        room = Math.Min(room, direction.IsLeft() ? x - _minX : _maxX - x);
        return room < (makesRoom ? 0 : Twitch) ? 0 : room;
    }
}
