/*
 * Measures one step of 100 bodies that run, jump and fall on 300 platforms. Run lays the platforms
 * with Build, sets the bodies on them and adds a Stage, which passes the world's steps on to
 * EntityManager. There Step calls FixedUpdate, in which the bodies move, and a coroutine calls
 * LateFixedUpdate. A Body hands its contacts to a CollisionHelper, whose callbacks switch it
 * between Walk and Fall.
 */
using WildFive.Engine;

namespace WildFive.Benchmarks;

/// <summary>A street of three storeys. Everybody runs over the seams, jumps up a storey, falls down a gap and turns at the end.</summary>
internal static class WalkingBodies
{
    private const int Bodies = 100, Platforms = 300, Storeys = 3, InARow = Platforms / Storeys;
    private const float PlatformWidth = 3 * Configs.TileWidth, StoreyHeight = 2.5f * Configs.TileHeight, Length = InARow * PlatformWidth;

    public static void Run()
    {
        using var world = new World();
        // A hundred platforms make a storey: number 205 is in storey 2, five widths from the left.
        for (var i = 0; i < Platforms; i++) Build(i / InARow, i % InARow * PlatformWidth);
        // Each body starts in the middle of its hundredth of the street, a little above the floor:
        // number 7 at 7.5 hundredths of the length, in storey 1.
        for (var i = 0; i < Bodies; i++)
            new Node("Body", at: new((i + 0.5f) * Length / Bodies, i % Storeys * StoreyHeight + 0.1f, 0))
            {
                // Moved up by half its height, so the node's position is at the feet.
                new ContactBox(0.8f, 1.5f, 0, 0.75f),
                new Body(i),
            }.Attach(null);
        new Node("Stage") { new Stage() }.Attach(null);

        var cost = Cost.Of(() => world.Frame(Clock.StepLength));
        Report.Line($"A step of {Bodies} walking bodies on {Platforms} platforms", cost.Milliseconds, "ms", 1);
        Report.Line("The same, allocated in a step", cost.Bytes, "bytes", 0);
    }

    // Above the street a gap follows every fourth platform.
    private static void Build(int storey, float left)
    {
        // Platforms 3, 7, 11 and so on are half as wide, and the other half is the gap. The lowest
        // storey has none, so nobody falls out of the street.
        var width = storey > 0 && (int)(left / PlatformWidth) % 4 == 3 ? PlatformWidth / 2 : PlatformWidth;
        new Node("Platform", Constants.Platform, Layers.Platform, new(left, storey * StoreyHeight, 0))
        {
            // The node stands at the left end of the upper edge, so the box goes half its width to
            // the right and half a tile down.
            new ContactBox(width, Configs.TileHeight, width / 2, -Configs.TileHeight / 2),
            new Platform { IsOneway = storey > 0, CustomCollider = true },
        }.Attach(null);
    }

    private sealed class Stage : Component
    {
        protected override void Started() => Run(AfterContacts());
        protected override void Step() => EntityManager.FixedUpdate();

        private static IEnumerable<Wait> AfterContacts()
        {
            // Waits first, so LateFixedUpdate does not run before the first Wait.Step is over.
            while (true)
            {
                yield return Wait.Step;
                EntityManager.LateFixedUpdate();
            }
        }
    }

    private sealed class Body(int number) : Entity
    {
        private const float Speed = 4, TimeBetweenJumps = 2; // world units/s, s

        private readonly MoveHelper _mover = new();
        private readonly CollisionHelper _sides = new();
        private readonly Parabola2 _jump = new(4, 3 * Configs.TileHeight, Speed);
        /// <summary>
        /// Spreads the jumps: body 3 begins with 0.6 s and body 4 with 0.8 s, so a tenth of them is
        /// due at a time, not all in one step.
        /// </summary>
        private float _sinceJump = number % 10 * TimeBetweenJumps / 10;

        public override bool SnapGround => false;

        public override void OnFixedUpdate()
        {
            base.OnFixedUpdate();
            // Between the two ends the direction stays as it was. It is given to the mover before
            // MoveOn, so a turn counts in the same step.
            if (Node.Position.X < 1) Direction = HDirection.Right;
            else if (Node.Position.X > Length - 1) Direction = HDirection.Left;
            _mover.HDirection = Direction;
            _sinceJump += Clock.Delta;
            // Time runs on in the air, but a jump needs a platform underfoot; one that falls due
            // during a fall waits for the landing.
            if (_sinceJump >= TimeBetweenJumps && Platform != null)
            {
                _sinceJump = 0;
                _mover.JumpUp(_jump, Direction);
            }
            MoveOn(_mover, _sides);
            FixStandOnMovingPlatform();
        }

        public override void OnLateFixedUpdate()
        {
            _sides.OnUpdate();
            base.OnLateFixedUpdate();
        }

        protected override void OnStart()
        {
            base.OnStart();
            _sides.Construct(this);
            _sides.OnLandingPlatform = _sides.OnForwardPlatform = Walk;
            _sides.OnOutOfPlatform = _sides.OnLostPlatform = Fall;
            Direction = number % 2 == 0 ? HDirection.Right : HDirection.Left;
            // The body starts above the floor, so it begins by falling, and the first landing
            // calls Walk.
            _mover.JumpDown(_jump, Direction);
        }

        protected override void Touched(ContactBox other)
        {
            // The platform it already stands on only becomes the bottom again; another one goes to
            // the helper as a new contact.
            if (other == Platform) _sides.SetBottom(other);
            else if (other.IsPlatform()) _sides.OnTriggerEnterPlatform(other);
        }

        protected override void Parted(ContactBox other)
        {
            if (other == Platform) DetachPlatform();
            _sides.OnTriggerExit(other);
        }

        private void Walk(ContactBox platform)
        {
            AttachPlatform(platform);
            _mover.HMove(Speed, Direction);
        }

        private void Fall(ContactBox platform) => _mover.JumpDown(_jump, Direction);
    }
}
