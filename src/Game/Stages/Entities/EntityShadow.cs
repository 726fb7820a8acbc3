using System.Numerics;

namespace WildFive;

/// <summary>Lies on the ground under a figure, fainter the higher it flies.</summary>
public sealed class EntityShadow : Component
{
    private const float Leap = 0.2f; // world units; no platform rises that far in a step

    private Entity _entity = null!; // set by Construct
    private SpriteView _spriteRenderer = null!; // set when created
    private ContactBox? _ground; // on which it lies; it may rise and sink
    private float _opacity = 1;

    public float Opacity
    {
        set
        {
            if (value == _opacity) return;
            _opacity = value;
            _spriteRenderer.Tint = Colour.White with { A = Math.Clamp(value, 0, 1) };
        }
    }

    public void Construct(Entity entity) => _entity = entity;

    /// <summary>In each step, so that it glides along with its figure. To another ground it leaps, with the next frame.</summary>
    public void GoAlong()
    {
        var (place, y) = (_entity.Node.Position, Node.Position.Y);
        if (_entity.Platform == null) Node.Position = place with { Y = _ground.Exists() ? _ground.Top() : y };
        else Node.Position = new(place.X + _entity.FigureShift, Math.Abs(place.Y - y) < Leap ? place.Y : y, place.Z);
    }

    protected override void Created()
    {
        _spriteRenderer = Node.Get<SpriteView>()!;
        _opacity = _spriteRenderer.Tint.A;
    }

    protected override void AfterFrame() => FindGround();

    /// <summary>Also before the first frame, which may be seen for long.</summary>
    public void FindGround()
    {
        if (!_entity.Exists()) return;
        var place = _entity.Node.Position;
        if (!_entity.Node.ActiveInTree) Opacity = 0;
        else if (_entity.Platform != null)
        {
            (Opacity, _ground) = (1, _entity.Platform);
            Node.Position = place with { X = place.X + _entity.FigureShift };
        }
        else if ((_ground = ShadowGround.Below(place.X, _entity.Collider, skipOverCharacter: true)) != null)
        {
            Opacity = ShadowGround.Opacity(place.Y - _ground.Top());
            Node.Position = new(place.X, _ground.Top(), Node.Position.Z);
        }
        else Opacity = 0;
    }
}

/// <summary>Where the shadow of something in the air falls.</summary>
public static class ShadowGround
{
    private const float MaxHeight = 3.5f * Configs.TileHeight, MinAlpha = 0.1f, Gap = 0.01f;

    /// <summary>None when it is too far down, or when something harmful lies over it that is not skipped.</summary>
    public static ContactBox? Below(float x, ContactBox body, bool skipOverCharacter, bool skipObstacles = false)
    {
        var from = new Vector2(x, body.Bottom() - Gap);
        var count = Contacts.Along(from, from - new Vector2(0, MaxHeight), Cache.RaycastHits);
        for (var i = 0; i < count; i++)
        {
            var box = Cache.RaycastHits[i].Box;
            if (!skipObstacles && box.Node.Get<ObjectBehaviour>() is { Type: ObjectType.Obstacle }) return null;
            if (box.IsPlatform() && !(skipOverCharacter && box.Node.Get<Platform>() is { OverCharacter: true })) return box;
        }
        return null;
    }

    public static float Opacity(float height) => float.Lerp(1, MinAlpha, Math.Clamp(height / MaxHeight, 0, 1));
}
