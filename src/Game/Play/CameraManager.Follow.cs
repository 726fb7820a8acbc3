using System.Numerics;

namespace WildFive;

// Where the camera wants to be. Left and right bounds are kept for its centre, top and bottom ones for the edges of the view.
public sealed partial class CameraManager
{
    private const int JumpColumns = 5;                            // tiles that he can leap to either side
    private const float DangerMargin = 0.3f * Configs.TileHeight; // of a danger that is seen

    private readonly HSegmentListInspector? _minSegmentsInspector, _maxSegmentsInspector;
    private HSegmentList2? _minSegments, _maxSegments;
    private float _deadBoundLeft = -NoBound, _deadBoundRight = 340, _deadBoundTop = 50, _deadBoundBottom = -NoBound;
    private Player? _player;
    private Node? _target;
    private Vector3 _destination, _targetOldPos;
    private Vector2 _velocity;
    private float _snapPlatformPosY, _offsetX;

    public CameraManager(HSegmentListInspector? floors = null, HSegmentListInspector? ceilings = null) =>
        (_minSegmentsInspector, _maxSegmentsInspector) = (floors, ceilings);

    public float DampTime { get; init; } = 0.2f;          // s
    public float SpeedHorizontal { get; init; } = 0.02f;  // most that the look ahead changes in a step
    public float PaddingHorizontal { get; init; } = 3.6f; // the furthest look ahead
    public float PaddingVertical { get; init; } = 0.9f;
    public float Lift { get; init; }                      // of the view's middle above the platform under the hero, as far as it hides no danger
    public float ThresholdBottom { get; init; } = 3;      // how far the hero may fall below it
    public float ThresholdTop { get; init; } = -4;        // and rise above it

    /// <summary>Left edge of the stage; the view never passes it.</summary>
    public float DeadBoundLeft
    {
        get => _deadBoundLeft - _orthographicWidth;
        set => _deadBoundLeft = value + _orthographicWidth;
    }

    public float DeadBoundRight
    {
        get => _deadBoundRight + _orthographicWidth;
        set => _deadBoundRight = value - _orthographicWidth;
    }

    /// <summary>The highest that the centre may go. Lines of the stage go before it.</summary>
    public float DeadBoundTop
    {
        get => (_maxSegments?.GetY(Node.Position) ?? _deadBoundTop) - _orthographicHeight;
        set => _deadBoundTop = value + _orthographicHeight;
    }

    /// <summary>The lowest that the centre may go.</summary>
    public float DeadBoundBottom
    {
        get => (_minSegments?.GetY(Node.Position) ?? _deadBoundBottom) + _orthographicHeight;
        set => _deadBoundBottom = value - _orthographicHeight;
    }

    /// <summary>Kept inside the bounds. Pressing against one uses up the look ahead.</summary>
    public Vector3 Destination
    {
        get => _destination;
        set
        {
            _destination = new(Within(value.X, _deadBoundLeft, _deadBoundRight), Within(value.Y, DeadBoundBottom, DeadBoundTop), value.Z);
            if (value.X > _deadBoundRight) OffsetX -= SpeedHorizontal;
            else if (value.X < _deadBoundLeft) OffsetX += SpeedHorizontal;
        }
    }

    /// <summary>The look ahead.</summary>
    public float OffsetX
    {
        get => _offsetX;
        set => _offsetX = Within(value, -PaddingHorizontal, PaddingHorizontal);
    }

    /// <summary>The height to keep: that of the platform under the hero; in the air the last one, unless he gets too far from it.</summary>
    public float PlatformSnapPosY
    {
        get
        {
            if (_player.Exists()) Snap(_player);
            return Within(_snapPlatformPosY, DeadBoundBottom, DeadBoundTop);
        }
    }

    public void SetLeftBottom(float left, float bottom) => Node.SetPositionXY(left + _orthographicWidth, bottom + MainCamera.HalfHeight);

    public void QuickFollow()
    {
        if (_target.Exists()) Node.SetPositionXY(_target.Position.X + PaddingHorizontal, _target.Position.Y + PaddingVertical);
    }

    private void Snap(Player hero)
    {
        if (hero.Platform.Exists() && hero.Platform.IsSnapCamera())
        {
            var ground = hero.Platform.Node.Position.Y;
            var depth = _orthographicHeight - DangerMargin; // that is seen without a lift
            _snapPlatformPosY = ground + Math.Clamp(depth - DepthOfDanger(new(hero.Node.Position.X, ground), depth), 0, Lift);
            return;
        }
        float y = hero.Node.Position.Y, above = Node.Position.Y - y;
        if (above > ThresholdBottom) _snapPlatformPosY = y + PaddingVertical;
        if (above < ThresholdTop) _snapPlatformPosY = y - PaddingVertical;
    }

    // How far below him lies the lowest thing beside him that he could fall on and be hurt by; 0 when there is none.
    private static float DepthOfDanger(Vector2 place, float deepest)
    {
        var depth = 0f;
        for (var column = -JumpColumns; column <= JumpColumns; column++)
        {
            var start = place + new Vector2(column * Configs.TileWidth, -Configs.CollisionEps);
            var count = Contacts.Along(start, start with { Y = place.Y - deepest }, Cache.RaycastHits);
            for (var i = 0; i < count; i++)
            {
                var box = Cache.RaycastHits[i].Box;
                if (!box.IsStatic()) continue; // what crumbles or moves holds nobody for long, and rising water comes by itself
                if (box.IsObstacle()) depth = Math.Max(depth, place.Y - box.Top());
                else if (!box.IsPlatform()) continue;
                break;
            }
        }
        return depth;
    }

    private void Follow()
    {
        if (!_target.Exists()) return;
        var dx = _target.Position.X - _targetOldPos.X;
        _targetOldPos = _target.Position;
        OffsetX += Within(dx, -SpeedHorizontal, SpeedHorizontal);
        Destination = new(_target.Position.X + _offsetX, PlatformSnapPosY, _target.Position.Z);
        var place = Damp(new(Node.Position.X, Node.Position.Y), new(_destination.X, _destination.Y));
        Node.SetPositionXY(place.X, place.Y);
    }

    // A spring that comes to rest as fast as it can without passing its goal.
    private Vector2 Damp(Vector2 from, Vector2 to)
    {
        float strength = 2 / DampTime, time = Clock.Delta, decay = MathF.Exp(-strength * time);
        var change = from - to;
        var pull = (_velocity + strength * change) * time;
        _velocity = (_velocity - strength * pull) * decay;
        return to + (change + pull) * decay;
    }

    private void SetMissingBounds()
    {
        if (_deadBoundLeft == -NoBound) _deadBoundLeft = -_orthographicWidth;
        if (_deadBoundBottom == -NoBound) _deadBoundBottom = -_orthographicHeight;
        if (_deadBoundRight == NoBound) _deadBoundRight = _orthographicWidth;
        if (_deadBoundTop == NoBound) _deadBoundTop = _orthographicHeight;
    }

    protected override void ShowShapes()
    {
        _minSegments?.Draw(MyColor.Min);
        _maxSegments?.Draw(MyColor.Max);
    }

    private void BuildSegments()
    {
        _minSegments = Build(_minSegmentsInspector, ascending: false);
        _maxSegments = Build(_maxSegmentsInspector, ascending: true);

        static HSegmentList2? Build(HSegmentListInspector? lines, bool ascending)
        {
            var list = lines?.GetSegmentList(ascending);
            lines?.Node.Destroy();
            return list;
        }
    }

    // The lower bound goes first; an area that is narrower than the view has them the wrong way round.
    private static float Within(float value, float least, float most) => value < least ? least : value > most ? most : value;
}
