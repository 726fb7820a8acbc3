using System.Numerics;

namespace WildFive;

/// <summary>Marks a tile.</summary>
public sealed class TileBehaviour : Component;

/// <summary>Measures whole tiles, leaves something behind on its node, and goes.</summary>
public abstract class TileBehaviour2 : Component
{
    public int Row { get; init; } = 1;
    public int Column { get; init; } = 1;

    public virtual float Width => Configs.TileWidth * Column;
    public virtual float Height => Configs.TileHeight * Row;

    protected virtual void OnAwake() { }

    protected override void Created()
    {
        OnAwake();
        Remove();
    }
}

/// <summary>Leaves a box that blocks on all sides, or only from above.</summary>
public class PlatformBehaviour : TileBehaviour2
{
    private const float OnewayHeight = 0.1f;

    public enum PlatformType { None, Platform, OnewayPlatform }

    public PlatformType Type { get; init; } = PlatformType.Platform;

    // For authors
    public int MapLayer { get; init; }
    public int SortingOrder { get; init; }

    public override float Height => Type switch
    {
        PlatformType.None => 0,
        PlatformType.OnewayPlatform => OnewayHeight,
        _ => base.Height,
    };

    protected override void OnAwake()
    {
        if (Type == PlatformType.None) return;
        Node.SetBox(new(new Vector2(Width, -Height) / 2, new Vector2(Width, Height)));
        var sides = Node.Get<CollidableObject>();
        if (sides == null) Node.Add(sides = new CollidableObject());
        sides.CollisionSide = Type == PlatformType.Platform ? CollisionSide.All : CollisionSide.Top;
    }
}

/// <summary>A sliced picture with such a box.</summary>
public sealed class NineSlicesPlatform : PlatformBehaviour
{
    public Vector2 SpriteExtraSize { get; init; }
    public Vector2 SpriteOffset { get; init; }
}
