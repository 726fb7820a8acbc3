/*
 * Makes the emitter's particles and draws them as quads. Make draws the starting values by chance
 * in the emitter's own space; unless the spray follows the node, Release then carries them into
 * the world once. Draw mirrors that choice, applying the node's matrix only to particles that
 * follow, so the node's transform is never counted twice.
 */
using System.Numerics;

namespace WildFive.Engine;

// A particle lives in the world, or in the emitter's own space when it follows it. The node's scale and mirroring count at its birth.
public sealed partial class Emitter
{
    private static readonly uint GlowFx = new Colour(0, 0, 0, 1).Packed;

    private struct Particle
    {
        public Vector2 At, Velocity;
        public float Age, Life, Size, Scale, Angle, Spin; // angles in radians
        public bool Mirrored;
        public Colour Colour;
    }

    public override void Draw(DrawList list)
    {
        if (_particles.Count == 0) return;
        var part = Spray.Sprite.Part;
        var all = Spray.Follows ? Node.Matrix : Matrix3x2.Identity;
        // Height over width: a part of 64 by 32 gives 0.5. The lower bound of 1 prevents a
        // division by zero for a part without width.
        var flatness = Spray.Flatness > 0 ? Spray.Flatness : part.Height / (float)Math.Max(1, part.Width);
        foreach (var particle in _particles)
        {
            var share = particle.Age / particle.Life;
            var size = particle.Size * (Spray.SizeOverLife?.At(share) ?? 1);
            if (size <= 0) continue;
            var angle = Spray.Along ? MathF.Atan2(particle.Velocity.Y, particle.Velocity.X) : particle.Angle;
            var (sin, cos) = MathF.SinCos(angle);
            // The cosine runs through zero and below it as the angle changes, so the picture
            // narrows, turns over and widens again.
            var width = Spray.Flutters ? size * MathF.Cos(1.3f * angle) : size;
            // Being mirrored at birth and flipped now cancel each other out.
            if (particle.Mirrored != Flipped && !Spray.Along) width = -width;
            // The rows are the picture's x axis, its y axis and its centre, applied to a unit
            // square around zero.
            var place = new Matrix3x2(width * cos, width * sin, -size * flatness * sin, size * flatness * cos, particle.At.X, particle.At.Y);
            var colour = particle.Colour * Tint * (Spray.ColourOverLife?.At(share) ?? Colour.White);
            list.Quad(part, place * all, new(-0.5f, -0.5f, 0.5f, 0.5f), new(0, part.Height, part.Width, 0), colour.Packed, Spray.Glows ? GlowFx : 0);
        }
    }

    /// <param name="share">Its place within the fan, from 0 to 1.</param>
    private Particle Make(Vector2 place, float share)
    {
        // The fan opens evenly to both sides: with a rotation of 0 and a fan of 90, share 0 points
        // to -45 degrees, 0.5 to 0 and 1 to 45.
        var way = float.DegreesToRadians(Spray.ShapeRotation.X + Spray.Fan * (share - 0.5f));
        var ahead = new Vector2(MathF.Cos(way), MathF.Sin(way));
        var from = new Vector2(Spray.ShapePosition.Z, Spray.ShapePosition.Y)
            + Spray.Area * new Vector2(_dice.Between(-0.5f, 0.5f), _dice.Between(-0.5f, 0.5f)) + ahead * Spray.Start.Draw(_dice);
        // The values take their turns at the dice in the order written, so moving a line changes
        // what the later ones get. The colour is drawn by the share of the duration gone, at most
        // 1, or 0 for an endless spray.
        var particle = new Particle
        {
            At = from,
            Velocity = ahead * Spray.Speed.Draw(_dice),
            Life = Spray.Life.Draw(_dice),
            Size = Spray.Size.Draw(_dice),
            Scale = 1,
            Angle = Spray.Spin > 0 ? _dice.Between(0, MathF.Tau) : 0,
            Spin = float.DegreesToRadians(_dice.Between(-Spray.Spin, Spray.Spin)),
            Colour = Spray.Colour.Draw(_dice, float.IsFinite(Spray.Duration) ? Math.Min(1, _time / Spray.Duration) : 0),
        };
        if (!Spray.Follows) Release(ref particle, place);
        return particle;
    }

    private void Release(ref Particle particle, Vector2 place)
    {
        var scale = Node.WorldScale;
        // The start is an offset from the given place, so it is turned and scaled but not shifted
        // by the node's position.
        particle.At = place + Vector2.TransformNormal(particle.At, Node.Matrix);
        particle.Velocity = Vector2.TransformNormal(particle.Velocity, Node.Matrix);
        particle.Scale = Math.Abs(scale.Y);
        // Sizes take the scale without its sign, which is kept in Mirrored: a scale of -2 turns
        // size 0.5 into 1, mirrored.
        particle.Size *= Math.Abs(scale.X);
        particle.Mirrored = scale.X < 0;
        // Mirroring reverses the particle's own turn: a node at 30 degrees and a particle at 10
        // give 20 when mirrored, otherwise 40.
        particle.Angle = float.DegreesToRadians(Node.Angle) + (particle.Mirrored ? -particle.Angle : particle.Angle);
    }
}
