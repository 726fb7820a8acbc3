/*
 * Checks where the camera goes: behind a running or jumping hero, on manual rides, under locks,
 * shakes and zooms, and with a sky that must stay at the top of the picture. The constructor
 * attaches a camera bounded at 100 on each side and makes the hero the static MainGame.MainPlayer,
 * which Dispose clears again. Tests start a camera with OnStart, advance the world in frames and
 * compare places or offsets. The sky tests attach a second camera and read the gap that the Sky
 * view measures when the world is drawn.
 */
using System.Numerics;

namespace WildFive.Tests;

public sealed class CameraTests : IDisposable
{
    private readonly World _world = new();
    private readonly CameraManager _camera = new() { DeadBoundBottom = -100, DeadBoundTop = 100, DeadBoundLeft = -100, DeadBoundRight = 100 };
    private readonly Node _hero = new("Hero") { new ContactBox(1, 1, 0, 0.5f), new Player() };

    public CameraTests()
    {
        new Node("Camera") { new Camera(), _camera }.Attach(null);
        _hero.Attach(null);
        MainGame.MainPlayer = _hero.Get<Player>();
    }

    public void Dispose()
    {
        // Static, so a hero left here would still be the main player in the next test.
        MainGame.MainPlayer = null;
        _world.Dispose();
    }

    /// <summary>
    /// Shifts the node directly by one fiftieth of the speed before each frame of 0.02 seconds:
    /// speed 5 for 6 seconds is 300 steps of 0.1, or 30 units. The Player's Direction is not
    /// touched.
    /// </summary>
    private void HeroRuns(float speed, float seconds)
    {
        for (var i = 0; i < seconds * 50; i++)
        {
            _hero.Position += new Vector3(speed / 50, 0, 0);
            _world.Frame(0.02f);
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void It_looks_ahead_of_a_running_hero_and_stops_at_the_edge(int side)
    {
        _camera.OnStart();
        HeroRuns(side * 5, seconds: 6);
        Assert.Equal(3.6f, side * _camera.OffsetX, 0.0001f);
        // The hero is at 30, so 30 + 3.6 = 33.6 is the furthest the camera can look ahead; the
        // lower bound leaves room for lag.
        Assert.InRange(side * _camera.Node.Position.X, 31, 33.6f);
        HeroRuns(side * 10, seconds: 7);
        Assert.Equal(100, side > 0 ? CameraManager.CameraRight : -CameraManager.CameraLeft, 0.01f);
        // After 70 more units the hero is at the bound of 100 himself, where the held camera can
        // no longer keep its full lead.
        Assert.True(side * _camera.OffsetX < 3.6f);
    }

    [Fact]
    public void It_looks_ahead_as_he_runs_and_not_as_he_turns()
    {
        _camera.OnStart();
        HeroRuns(5, seconds: 4);
        _hero.Get<Player>()!.Direction = HDirection.Left;
        _world.Run(1);
        Assert.Equal(3.6f, _camera.OffsetX, 0.0001f);
        HeroRuns(-5, seconds: 1);
        // One second is 50 frames, and each takes SpeedHorizontal off the offset.
        Assert.Equal(3.6f - 50 * _camera.SpeedHorizontal, _camera.OffsetX, 0.001f);
    }

    /// <summary>
    /// A hop of 2 is ignored. Beyond that the height follows at a distance of 0.9: 5 gives 4.1 and
    /// -3.5 gives -2.6. A height of 300 is held at DeadBoundTop. No frame runs before the check.
    /// </summary>
    [Theory]
    [InlineData(2, 0)]     // a hop
    [InlineData(-3.5f, -2.6f)]
    [InlineData(5, 4.1f)]
    [InlineData(300, 100)] // its highest place
    public void In_the_air_it_keeps_its_height_as_long_as_the_hero_is_near(float heroY, float y)
    {
        _camera.OnStart();
        _hero.SetPositionY(heroY);
        Assert.Equal(y, _camera.PlatformSnapPosY, 0.0001f);
    }

    [Fact]
    public void It_rides_to_a_place_at_one_speed_from_where_it_stopped()
    {
        _camera.OnStart();
        HeroRuns(7, seconds: 2);
        var (start, arrived) = (_camera.Node.Position.X, false);
        _camera.Paused = true;
        _camera.ManualMove(new(start + 10, _camera.Node.Position.Y), speed: 5, () => arrived = true);
        // Ten units at speed 5 take 2 seconds, or 100 frames of 0.1 units. The tolerance of 0.11
        // allows a lag of one frame, and the callback must not come before the 100 frames are
        // over.
        for (var step = 0; step <= 100; step++)
        {
            Assert.False(arrived);
            Assert.Equal(start + 0.1f * step, _camera.Node.Position.X, 0.11f);
            _world.Frame(0.02f);
        }
        _world.Run(0.1f);
        Assert.Equal((true, start + 10), (arrived, _camera.Node.Position.X));
    }

    [Fact]
    public void A_locked_camera_can_still_be_shaken_and_comes_back()
    {
        _camera.OnStart();
        _camera.Lock();
        var start = _camera.Node.Position;
        _camera.ManualShake(radius: 0.5f, speed: 10, duration: 1);
        _world.Run(0.3f);
        Assert.NotEqual(start, _camera.Node.Position);
        // Together 1.3 seconds, longer than the shake, so that it is over before the lock is
        // lifted.
        _world.Run(1);
        _camera.UnLock();
        _world.Run(1);
        Assert.False(_camera.IsShaking);
        Assert.Equal(start.X, _camera.Node.Position.X, 0.02f);
    }

    [Fact]
    public void A_zoom_ends_exactly_on_its_width()
    {
        _camera.OnStart();
        _camera.ZoomTo(24, 5);
        _world.Run(3);
        // At 16 to 9 a width of 24 gives a height of 13.5. A width of 0 below stands for the usual
        // picture, 10.8 high.
        Assert.Equal(13.5f, _camera.MainCamera.GetHeight(), 0.0001f);
        _camera.ZoomTo(0, 5);
        _world.Run(3);
        Assert.Equal(10.8f, _camera.MainCamera.GetHeight(), 0.0001f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // until it arrives
    public void The_sky_stays_at_the_top_of_every_picture_while_it_rides_and_zooms(bool isLocked)
    {
        var sky = new Sky();
        new Node("Sky", at: new(0, Camera.UsualHalfHeight, 0)) { sky, new Parallax() }.Attach(null);
        var camera = new CameraManager { Paused = true };
        new Node("Camera") { new Camera(), camera }.Attach(null);
        camera.OnStart();
        if (isLocked) camera.Lock();
        camera.ManualMove(new(20, 10), duration: 0.79f, delay: 0, () => camera.UnLock());
        camera.ZoomTo(24, 5);
        var list = new DrawList();
        // Sixty pictures are one second and the ride takes 0.79, so the sky is checked both during
        // the ride and after it, once the lock is lifted.
        for (var picture = 0; picture < 60; picture++)
        {
            _world.Frame(1 / 60f);
            _world.Draw(list);
            Assert.Equal(0, sky.Gap, 0.001f);
        }
    }

    [Fact]
    public void The_sky_is_there_in_the_first_picture_of_a_stage_that_begins_at_a_post()
    {
        var sky = new Sky();
        new Node("Sky", at: new(0, Camera.UsualHalfHeight, 0)) { sky, new Parallax() }.Attach(null);
        var camera = new CameraManager();
        new Node("Camera") { new Camera(), camera }.Attach(null);
        _world.Frame(1 / 60f);
        // The hero is moved after a frame has already run, and no frame follows OnStart before the
        // drawing. Camera and sky must therefore be right without a further update.
        _hero.Position = new(80, 10, 0);
        camera.OnStart();
        _world.Draw(new());
        Assert.Equal(0, sky.Gap, 0.001f);
    }

    [Fact]
    public void All_that_a_shake_moves_adds_up_to_nothing()
    {
        // Two shakes overlap, one around the centre and one push downwards. Update hands out
        // changes and not places, so a remainder in their sum would leave the camera displaced for
        // good.
        ShakeManager.Shake(radius: 0.3f, speed: 7, duration: 0.5f);
        ShakeManager.Shake(new(0, -2, 0), length: 0.5f, elasticLength: 0.1f, speed: 3);
        float x = 0, y = 0, furthest = 0;
        for (var i = 0; i < 200 && !ShakeManager.IsFinished(); i++)
        {
            _world.Run(0.02f);
            ShakeManager.Update(out var dx, out var dy);
            (x, y) = (x + dx, y + dy);
            furthest = Math.Max(furthest, Math.Abs(y));
        }
        Assert.True(ShakeManager.IsFinished());
        // The lower bound shows that something moved at all; the upper one is the radius 0.3 and
        // the length 0.5 together.
        Assert.InRange(furthest, 0.2f, 0.8f);
        Assert.Equal(0, x, 0.0001f);
        Assert.Equal(0, y, 0.0001f);
    }

    // Sees how far it is from the middle of the picture's upper edge.
    private sealed class Sky : View
    {
        /// <summary>
        /// Begins as NaN, so a sky that was never drawn fails the comparison with 0.
        /// </summary>
        public float Gap { get; private set; } = float.NaN;

        public override void Draw(DrawList list)
        {
            var sight = Camera.Main!.Sight;
            Gap = Vector2.Distance(new(Node.Position.X, Node.Position.Y), new(sight.Centre.X, sight.Top));
        }
    }
}
