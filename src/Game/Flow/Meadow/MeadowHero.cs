/*
 * Turns keys into movement in two rhythms: Frame starts a jump and picks the clip, OnFixedUpdate
 * moves. There _mover works out the step, _sides adjusts it, and Translate carries it out.
 * Contacts reach _sides through Touched and Parted, and it answers through the callbacks set in
 * OnStart, which end in Land or Fall. Leave, Fall and Land share _fallsFrom to judge a hard
 * landing.
 */
namespace WildFive;

/// <summary>Runs, jumps and lands by the arrow keys, as a taste of the real hero.</summary>
public sealed class MeadowHero : Player
{
    private const float RunSpeed = 7.2f, HeavyFall = 3.6f; // units per second, units
    private static readonly Parabola2 Jump = new(4.2f, 2.9f, RunSpeed), Toss = new(3.2f, 4.2f, 4);

    private readonly CollisionHelper _sides = new();
    private readonly MoveHelper _mover = new();
    private string _clip = "";
    private float _fallsFrom; // the height that it falls from

    /// <summary>
    /// Left wins when both ways are held.
    /// </summary>
    private static HDirection Wish => Input.IsHeld(KeyCode.Left) || Input.IsHeld(KeyCode.A) ? HDirection.Left
        : Input.IsHeld(KeyCode.Right) || Input.IsHeld(KeyCode.D) ? HDirection.Right : HDirection.None;

    public bool IsInAir => IsAir;
    public bool IsRunning => IsGround && IsMoved;

    public override int ConfigHp => 36;

    public override void OnJumpUp(float height, float speed, bool doubleJump = false, bool playSound = true) => Leave(() => _mover.JumpUp(height, RunSpeed, speed, Wish), height);

    public override void OnHitObstacle(DamageData3 data) => Leap(Toss, Direction);

    protected override void OnStart()
    {
        base.OnStart();
        _sides.Construct(this);
        _sides.OnLandingPlatform = _sides.OnForwardPlatform = Land;
        _sides.OnStickPlatform = _ => Fall();
        _sides.OnOutOfPlatform = _sides.OnLostPlatform = _ =>
        {
            DetachPlatform();
            Fall();
        };
        // Starting in the air, he has left no platform that could set off the fall.
        if (IsAir) Fall();
    }

    protected override void Frame()
    {
        if (!IsInAir && Input.WentDown(KeyCode.Space)) Leap(Jump, Wish);
        Show(IsInAir ? "jump" : IsRunning ? "run" : "stand");
    }

    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        Direction = Wish;
        // In the air only direction and speed are set anew, so the arc that JumpUp or JumpDown
        // began goes on.
        if (IsInAir) Steer();
        else _mover.HMove(RunSpeed, Wish);
        if (_mover.Update(Clock.Delta))
        {
            var (dx, dy) = (_mover.DeltaX, _mover.DeltaY);
            _sides.Fix(ref dx, ref dy);
            Translate(dx, dy);
        }
        FixStandOnMovingPlatform();
    }

    /// <summary>
    /// The order decides: the platform he stands on is asked for before platforms in general, so
    /// touching it again only sets the bottom. Items without ICollectable, such as MeadowCoin, see
    /// to their own touch.
    /// </summary>
    protected override void Touched(ContactBox other)
    {
        if (other.IsItem()) other.Node.Get<ICollectable>()?.Collect();
        else if (other.IsObstacle()) return;
        else if (other.IsBlock()) _sides.OnTriggerEnterBlock(other);
        else if (other == Platform) _sides.SetBottom(other);
        else if (other.IsPlatform()) _sides.OnTriggerEnterPlatform(other);
        else _sides.OnTriggerEnter(other);
    }

    protected override void Parted(ContactBox other)
    {
        if (other == Platform) DetachPlatform();
        _sides.OnTriggerExit(other);
    }

    public override void OnLateFixedUpdate()
    {
        _sides.OnUpdate();
        base.OnLateFixedUpdate();
    }

    private void Show(string clip)
    {
        if (_clip == clip) return;
        _clip = clip;
        Node.Below<ClipPlayer>()?.Fire(Names.Hash(clip));
    }

    private void Steer()
    {
        _mover.HDirection = Wish;
        _mover.Speed = RunSpeed;
    }

    private void Leap(Parabola2 arc, HDirection direction)
    {
        SoundManager.PlaySound(SoundID.PlayerJump);
        Leave(() => _mover.JumpUp(arc, direction), arc.Height);
    }

    private void Leave(Action jump, float height)
    {
        jump();
        // The planned top of the leap: from height 3 with a jump of 2 it is 5. Landing at 1 is
        // then a fall of 4, over 3.6, and shakes the camera; landing back at 3 does not.
        _fallsFrom = Node.Position.Y + height;
        DetachPlatform();
        _sides.SetBottom(null);
    }

    private void Fall()
    {
        _mover.JumpDown(Jump, Wish);
        // A fall that cuts a jump short puts the real height in place of the planned top.
        _fallsFrom = Node.Position.Y;
    }

    private void Land(ContactBox platform)
    {
        SoundManager.PlaySound(SoundID.PlayerLanding);
        if (_fallsFrom - Node.Position.Y > HeavyFall) CameraManager.Instance?.Shake(Node.ToHDirection(), 0.12f, 4);
        AttachPlatform(platform);
        Messenger.Broadcast(EventID.PlayerLanding, (Player)this);
    }
}
