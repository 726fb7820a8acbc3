/*
 * Tests the flight of loose bodies, first in a running world and then rule by rule. Coin joins the
 * two halves: PhysicsMovement3 holds the velocity, CollisionHandler3 trims it at the sides that
 * are blocked and reports contacts back to the flight as its listener. Contacts reach the handler
 * through Touched and Parted, and it is updated once more in Frame. The two theories at the end
 * need no world and call the bounce rule and the choice of side directly.
 */
using System.Numerics;

namespace WildFive.Tests;

public sealed class FreeBodyTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    /// <summary>Flies, bounces and comes to rest like a dropped coin.</summary>
    private sealed class Coin : Component
    {
        public readonly PhysicsMovement3 Flight = new() { GroundDrag = 6, BounceMagnitude = 0.5f, GravityScale = 1.5f };
        private CollisionHandler3 _sides = null!;

        protected override void Created() => _sides = new(Node.Get<ContactBox>()!) { CollisionListener = Flight };

        protected override void Step()
        {
            // The order matters: the flight first takes in gravity and drag, then a copy of its
            // velocity is trimmed and moves the node. FixMovement changes only this copy; the
            // flight's own velocity changes through the listener.
            Flight.Update(Clock.Delta);
            var way = Flight.CurrentVelocity;
            _sides.FixMovement(ref way);
            Node.Position += way * Clock.Delta;
        }

        protected override void Frame() => _sides.LateUpdate();
        protected override void Touched(ContactBox other) => _sides.OnTriggerEnter(other);
        protected override void Parted(ContactBox other) => _sides.OnTriggerExit(other);
    }

    [Fact]
    public void A_coin_bounces_off_a_wall_and_rests_on_the_floor_within_a_second()
    {
        new Node("Floor", Constants.Platform, Layers.Platform) { new ContactBox(10, 1, 0, -0.5f), new Platform { CustomCollider = true } }.Attach(null);
        // The wall's left face is at x = 2 and the floor's top at y = 0. The coin's box reaches
        // 0.2 to each side of its node and starts at its feet, hence the limit of 1.8 and the
        // resting height of 0 below.
        new Node("Wall", Constants.Platform, Layers.Platform, new(2, 0, 0))
        {
            new ContactBox(1, 9, 0.5f, 4.5f),
            new Platform { CustomCollider = true },
        }.Attach(null);
        var coin = new Coin();
        new Node("Coin", at: new(1, 1, 0)) { new ContactBox(0.4f, 0.4f, 0, 0.2f), coin }.Attach(null);
        coin.Flight.InitVelocity(new(3, 3, 0));
        _world.Run(1.2f);
        Assert.True(coin.Flight.IsGrounded);
        Assert.Equal(0, coin.Node.Position.Y, 0.0001f);
        Assert.InRange(coin.Node.Position.X, -1, 1.8f);
        Assert.Equal(Vector3.Zero, coin.Flight.CurrentVelocity);
    }

    [Fact]
    public void Who_slides_off_one_piece_of_a_floor_still_lies_on_the_next()
    {
        // The pieces are 10 wide around -5 and 5, so they meet at x = 0, where the coin starts on
        // both. Going each way makes each piece once the one that is left.
        foreach (var x in new[] { -5, 5 })
            new Node("Floor", Constants.Platform, Layers.Platform, new(x, 0, 0)) { new ContactBox(10, 1, 0, -0.5f), new Platform { CustomCollider = true } }
                .Attach(null);
        foreach (var speed in new[] { -3, 3 })
        {
            var coin = new Coin();
            new Node("Coin", at: new(0, 0.02f, 0)) { new ContactBox(0.4f, 0.4f, 0, 0.2f), coin }.Attach(null);
            coin.Flight.InitVelocity(new(speed, 0, 0));
            _world.Run(1.5f);
            // Half the coin's width is 0.2, so beyond 0.21 it no longer overlaps the piece behind
            // it.
            Assert.True(Math.Abs(coin.Node.Position.X) > 0.21f, "it has left one of them");
            Assert.Equal(0, coin.Node.Position.Y, 0.0001f);
        }
    }

    [Fact]
    public void A_coin_bounces_off_a_ceiling()
    {
        new Node("Ceiling", Constants.Platform, Layers.Platform, new(0, 2, 0)) { new ContactBox(10, 1, 0, 0.5f), new Platform { CustomCollider = true } }
            .Attach(null);
        var coin = new Coin();
        new Node("Coin", at: new(0, 1, 0)) { new ContactBox(0.4f, 0.4f, 0, 0.2f), coin }.Attach(null);
        // The ceiling's underside is at 2 and the coin's top at 1.4, so at this speed they meet
        // after less than 0.1 seconds, which leaves time to come down again.
        coin.Flight.InitVelocity(new(0, 8, 0));
        _world.Run(0.3f);
        Assert.True(coin.Node.Position.Y < 1.2f, "it hangs under it");
    }

    /// <summary>
    /// Half the speed comes back: -10 turns into 5. From -1.8 only 0.9 would be left, which is too
    /// little, so the body stops and counts as grounded. A body that is rising keeps its speed.
    /// </summary>
    [Theory]
    [InlineData(-10, 5, false)]
    [InlineData(-1.8f, 0, true)]
    [InlineData(3, 3, false)] // already on its way up
    public void A_soft_landing_is_the_last_one(float speed, float after, bool rests)
    {
        var flight = new PhysicsMovement3();
        flight.InitVelocity(new(0, speed, 0));
        flight.OnEnterBottom(null);
        Assert.Equal((after, rests), (flight.VelY, flight.IsGrounded));
    }

    [Theory]
    [InlineData(0, -1, 0, -0.3f, Direction.Down)]
    [InlineData(1, 0, -0.95f, 0, Direction.Right)]
    [InlineData(1, -1, -0.9f, 1.2f, Direction.Down)] // over the corner, from far above
    [InlineData(1, -0.1f, -0.95f, 0.2f, Direction.Right)]
    public void The_side_that_is_met_follows_from_the_way(float vx, float vy, float x, float y, Direction side)
    {
        // A straight fall has its box raised by 1.2, so y = -0.3 puts the centre at 0.9, above the
        // other box.
        Bounds other = new(-0.5f, -0.5f, 0.5f, 0.5f), box = Bounds.Around(new Vector2(x, y + (vy < 0 && vx == 0 ? 1.2f : 0)), new(0.8f));
        Assert.Equal(side, ColliderHelper.GetCollisionDirection(box, new(vx, vy), other, Vector2.Zero));
        // Seen from the other body the same meeting must give the opposite side.
        Assert.Equal(side.Reverse(), ColliderHelper.GetCollisionDirection(other, Vector2.Zero, box, new(vx, vy)));
    }
}
