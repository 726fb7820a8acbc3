/*
 * Holds the engine's contact settling against a step of Aether.Physics2D on the same set of boxes.
 * Run gets one closure from each side, and Cost.OfBoth calls the two by turns. Each closure keeps
 * its own step counter, so both go through the same row of moves. Our side shifts its nodes by
 * hand and calls Contacts.Settle without a world frame; the other side sets velocities and leaves
 * the moving to Step.
 */
using System.Numerics;
using nkast.Aether.Physics2D.Dynamics;
using WildFive.Engine;
using Body = nkast.Aether.Physics2D.Dynamics.Body;
using Physics = nkast.Aether.Physics2D.Dynamics.World;
using World = WildFive.Engine.World;

namespace WildFive.Benchmarks;

/// <summary>A long stage full of boxes. Both sides move the same ones and tell who touches whom.</summary>
internal static class ContactPhase
{
    private const int Moving = 500, Resting = 3000;
    private const float Length = 400, Height = 20; // of the stage, in world units
    private const float Speed = 4;                 // world units/s

    public static void Run()
    {
        using var world = new World();
        var (ours, theirs) = Cost.OfBoth(Ours(), Theirs());
        // The goal is a third of the other's time: if theirs takes 3 ms, ours may take 1 ms.
        Report.Compare($"Contacts of {Moving} moving and {Resting} resting boxes", ours.Milliseconds, "Aether.Physics2D", theirs.Milliseconds, 1.0 / 3);
        Report.Line("The same, allocated in a step", ours.Bytes, "bytes", 0);
    }

    private static Action Ours()
    {
        var moving = new List<Node>();
        foreach (var (place, size, moves) in Boxes())
        {
            var node = new Node(at: new(place, 0)) { new ContactBox(size.X, size.Y) };
            if (moves)
            {
                node.Add(new Feeler());
                moving.Add(node);
            }
            node.Attach(null);
        }
        var step = 0;
        return () =>
        {
            // Steps 0 to 49 go right and 50 to 99 left, so apart from rounding the boxes are back
            // after 100 steps, and the crowding stays alike however long it is measured.
            var way = new Vector3(Way(step++), 0, 0);
            foreach (var node in moving) node.Position += way;
            Contacts.Settle();
        };
    }

    private static Action Theirs()
    {
        var physics = new Physics(nkast.Aether.Physics2D.Common.Vector2.Zero);
        var moving = new List<Body>();
        foreach (var (place, size, moves) in Boxes())
        {
            var body = physics.CreateRectangle(size.X, size.Y, 1, new(place.X, place.Y), 0, moves ? BodyType.Dynamic : BodyType.Static);
            // A sensor reports contacts but pushes nothing apart, so the speed set below alone
            // decides where a box is. Without rotation or sleep, the boxes stay upright and every
            // step counts in full.
            body.FixtureList[0].IsSensor = true;
            body.FixedRotation = true;
            body.SleepingAllowed = false;
            if (!moves) continue;
            body.OnCollision += static (_, _, _) => true;
            body.OnSeparation += static (_, _, _) => { };
            moving.Add(body);
        }
        var step = 0;
        return () =>
        {
            // Way gives the distance of one step; divided by the step's length it is the velocity
            // that covers this distance in Step.
            var speed = Way(step++) / Clock.StepLength;
            foreach (var body in moving) body.LinearVelocity = new(speed, 0);
            physics.Step(Clock.StepLength);
        };
    }

    // To and fro, a second each.
    private static float Way(int step) => (step / 50 % 2 == 0 ? Speed : -Speed) * Clock.StepLength;

    /// <summary>
    /// The fixed seed gives both sides the same boxes, as each enumeration starts a new Random.
    /// Sides are 0.5 to 1.5 long, and the first 500 boxes are those that move.
    /// </summary>
    private static IEnumerable<(Vector2 Place, Vector2 Size, bool Moves)> Boxes()
    {
        var chance = new Random(1);
        for (var i = 0; i < Moving + Resting; i++)
            yield return (new(chance.NextSingle() * Length, chance.NextSingle() * Height),
                new(0.5f + chance.NextSingle(), 0.5f + chance.NextSingle()), i < Moving);
    }

    private sealed class Feeler : Component
    {
        protected override void Touched(ContactBox other) { }
        protected override void Parted(ContactBox other) { }
    }
}
