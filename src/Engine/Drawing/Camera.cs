using System.Numerics;

namespace WildFive.Engine;

/// <summary>Shows the part of the world around its node, always 16:9.</summary>
public sealed class Camera : Component
{
    public const float Aspect = 16f / 9;
    public const float UsualHalfHeight = 5.4f; // world units

    internal readonly List<Canvas> Canvases = [];

    private float _halfHeight = UsualHalfHeight;

    public static Camera? Main { get; private set; }

    /// <summary>The camera that draws over everything, if one is on.</summary>
    internal static Camera? Top { get; private set; }

    /// <summary>Shows nothing but the layer <see cref="SortLayers.Overlay"/>, which no other camera sees. Set before it is in a scene.</summary>
    public bool IsOverlay { get; init; }

    public float HalfHeight // world units
    {
        get => _halfHeight;
        set
        {
            _halfHeight = value;
            foreach (var canvas in Canvases) canvas.Fit(this);
        }
    }

    public Bounds Sight => Bounds.Around(Centre, 2 * Reach);

    private Vector2 Centre => new(Node.Position.X, Node.Position.Y);
    private Vector2 Reach => new(HalfHeight * Aspect, HalfHeight);

    /// <summary>The point of the world that is seen at a pixel of the window.</summary>
    public Vector2 ToWorld(Vector2 pixel) => Centre + Screen.ToPicture(pixel) * Reach;

    public Vector2 ToPixel(Vector2 world) => Screen.ToPixel((world - Centre) / Reach);

    protected override void SwitchedOn()
    {
        if (IsOverlay) Top = this;
        else Main = this;
    }

    protected override void SwitchedOff()
    {
        if (Main == this) Main = null;
        if (Top == this) Top = null;
    }
}
