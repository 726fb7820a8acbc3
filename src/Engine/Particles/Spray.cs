using System.Numerics;

namespace WildFive.Engine;

/// <summary>What an emitter gives off, and how it flies. World units, seconds, degrees: 0 to the right, 90 up.</summary>
public sealed record Spray(Sprite Sprite)
{
    /// <summary>Particles a second.</summary>
    public float Rate { get; init; }
    public Burst[] Bursts { get; init; } = [];

    /// <summary>More than that are never alive at once.</summary>
    public int Most { get; init; } = 200;

    /// <summary>After that time it has emitted everything; then it stops by itself.</summary>
    public float Duration { get; init; } = float.PositiveInfinity;

    public Spread Life { get; init; } = 1;
    public Spread Speed { get; init; }

    /// <summary>Width of the picture.</summary>
    public Spread Size { get; init; } = 1;

    /// <summary>Height as a share of the width; 0: as the picture is.</summary>
    public float Flatness { get; init; }

    public StartColour Colour { get; init; } = Engine.Colour.White;

    /// <summary>The middle of the shape: z to the right, y up. Another sign of z and 180 - x as rotation give the mirror picture.</summary>
    public Vector3 ShapePosition { get; init; }

    /// <summary>Its x is the way the particles fly.</summary>
    public Vector3 ShapeRotation { get; init; }

    /// <summary>Width and height of the area in which they begin.</summary>
    public Vector2 Area { get; init; }

    /// <summary>How far they begin from there, along their way; negative: behind it, so that they fly towards the middle.</summary>
    public Spread Start { get; init; }

    /// <summary>The angle over which their ways are spread. A burst is spread evenly.</summary>
    public float Fan { get; init; }

    /// <summary>How strongly the air holds it back: 1 leaves a third of the speed after a second, 3 a twentieth.</summary>
    public float Brake { get; init; }

    /// <summary>Downwards, in units/s².</summary>
    public float Pull { get; init; }

    /// <summary>Up to so many degrees a second either way, from any angle.</summary>
    public float Spin { get; init; }

    /// <summary>Points where it flies instead of turning.</summary>
    public bool Along { get; init; }

    /// <summary>Turns over like a piece of paper.</summary>
    public bool Flutters { get; init; }

    public Curve? SizeOverLife { get; init; }
    public Gradient? ColourOverLife { get; init; }

    /// <summary>Adds its light to what lies behind it.</summary>
    public bool Glows { get; init; }

    /// <summary>Moves with the emitter; otherwise what has been given off stays behind.</summary>
    public bool Follows { get; init; }
}
