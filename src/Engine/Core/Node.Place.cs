using System.Numerics;

namespace WildFive.Engine;

// Places: lengths in world units, y up, angles in degrees, counter-clockwise. A negative scale in x looks left.
public partial class Node
{
    private Vector3 _position;
    private Vector2 _scale;
    private float _angle;
    private bool _placeKnown;
    private Matrix3x2 _matrix;
    private Vector2 _worldScale;
    private float _worldZ, _worldAngle;

    /// <summary>Grows whenever the node has got another place; lets others keep what they worked out from it.</summary>
    internal int PlaceStamp { get; private set; }

    /// <summary>From the node's own space to the world.</summary>
    public Matrix3x2 Matrix
    {
        get
        {
            if (!_placeKnown) FindPlace();
            return _matrix;
        }
    }

    public Vector3 Position
    {
        get
        {
            var matrix = Matrix;
            return new(matrix.M31, matrix.M32, _worldZ);
        }
        set
        {
            if (Parent == null) LocalPosition = value;
            else if (Parent.CanReturn) LocalPosition = new(Parent.ToLocal(new(value.X, value.Y)), value.Z - Parent.Position.Z);
        }
    }

    public virtual Vector3 LocalPosition
    {
        get => _position;
        set
        {
            if (!Gone && _position != value) Move(value);
        }
    }

    /// <summary>Relative to the parent. The sign of x is the way it faces.</summary>
    public Vector2 Scale
    {
        get => _scale;
        set
        {
            if (Gone || _scale == value) return;
            _scale = value;
            PlaceChanged();
        }
    }

    public Vector2 WorldScale
    {
        get
        {
            if (!_placeKnown) FindPlace();
            return _worldScale;
        }
    }

    public float LocalAngle
    {
        get => _angle;
        set
        {
            value = Turn(value);
            if (Gone || _angle == value) return;
            _angle = value;
            PlaceChanged();
        }
    }

    public float Angle
    {
        get
        {
            if (!_placeKnown) FindPlace();
            return _worldAngle;
        }
        set => LocalAngle = Parent == null ? value : (value - Parent.Angle) * Handedness(Parent.WorldScale);
    }

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, Matrix);

    public Vector2 ToLocal(Vector2 world) => Matrix3x2.Invert(Matrix, out var back) ? Vector2.Transform(world, back) : Vector2.Zero;

    /// <summary>What hangs below has moved as well.</summary>
    protected internal void PlaceChanged()
    {
        if (!_placeKnown) return;
        _placeKnown = false;
        PlaceStamp++;
        foreach (var box in _boxes) Contacts.Moved(box);
        foreach (var child in _children) child.PlaceChanged();
    }

    private void FindPlace()
    {
        var at = LocalPosition;
        var (sin, cos) = _angle == 0 ? (0f, 1f) : MathF.SinCos(float.DegreesToRadians(_angle));
        _matrix = new Matrix3x2(_scale.X * cos, _scale.X * sin, -_scale.Y * sin, _scale.Y * cos, at.X, at.Y);
        (_worldScale, _worldZ, _worldAngle) = (_scale, at.Z, _angle);
        if (Parent != null)
        {
            _matrix *= Parent.Matrix;
            _worldScale *= Parent._worldScale;
            _worldZ += Parent._worldZ;
            _worldAngle = Turn(Parent._worldAngle + _angle * Handedness(Parent._worldScale));
        }
        _placeKnown = true;
    }

    // Whether a place in the world has one in this node's space: with scale 0 there is no way back.
    private bool CanReturn => WorldScale is { X: not 0, Y: not 0 };

    // Where there is no way back to the old place, the local values stay.
    private void Restore(Vector3 position, Vector2 scale, float angle)
    {
        if (Parent is { CanReturn: false }) return;
        Angle = angle;
        if (scale is { X: not 0, Y: not 0 }) Scale = scale / (Parent?.WorldScale ?? Vector2.One);
        Position = position;
    }

    // In a mirrored parent a turn goes the other way round.
    private static float Handedness(Vector2 scale) => scale.X * scale.Y < 0 ? -1 : 1;

    private static float Turn(float angle)
    {
        if (angle is >= 0 and < 360) return angle;
        angle %= 360;
        if (angle < 0) angle += 360;
        return angle >= 360 ? 0 : angle;
    }
}
