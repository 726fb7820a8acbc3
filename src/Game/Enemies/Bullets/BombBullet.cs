/*
 * Moves a bomb by its own physics, burns its fuse and hurts the hero within Radius when it
 * explodes. Init comes first, as Throw takes its direction from there; a bomb that is only dropped
 * needs no Throw. Each frame updates the velocity, fits it to what is solid and then moves the
 * node, while Touched lights the fuse or explodes it on the hero.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Thrown or dropped. It bounces, lights its fuse where it lands, and explodes; in the hero's arms at once. Its first child is its picture.</summary>
public sealed class BombBullet : BaseEnemyBullet
{
    private const float RotateSpeed = 300; // degrees per second

    private readonly PhysicsMovement2 _physicsMovement = new();
    private CollisionHandler2 _collisionHandler = null!; // set when created
    private Entity? _owner;
    private HDirection _direction;
    /// <summary>
    /// True while the fuse burns, not once it has exploded.
    /// </summary>
    private bool _isDenoted;

    public int Damage { get; init; }
    public int Force { get; init; }

    /// <summary>Leaves the hero alone.</summary>
    public bool IsPlayer { get; init; }
    public Template? CollideFX { get; init; }
    public Template? ExplosionFX { get; init; }
    public float Radius { get; init; } = 3;
    public float DenoteTime { get; set; } = 3; // s from the landing on
    public Vector2 Offset { get; init; }       // of the hand that lets go
    public float HeightOffset { get; init; } = 3; // over the start, of a throw at a target
    public float GroundDrag { get; init; } = 1;
    public float BounceMagnitude { get; init; } = 0.2f;
    public Vector2 ThrowConstantForce { get; init; } = new(100, 100);

    public void Init(Entity owner, HDirection direction)
    {
        (_owner, _direction) = (owner, direction);
        // Without a direction the bomb starts where it was created; otherwise Offset.X is mirrored
        // to the side of the throw.
        if (!direction.IsNone()) Node.Position += new Vector3(direction.Sign() * Offset.X, Offset.Y, 0);
    }

    public void Throw()
    {
        // Whatever is not left goes right.
        var way = new Vector3(_direction.IsLeft() ? -ThrowConstantForce.X : ThrowConstantForce.X, 0, 0);
        _collisionHandler.FixPosition(ref way); // the hand can reach into a wall already
        _physicsMovement.SetVelocity(way.X, ThrowConstantForce.Y);
    }

    public void Throw(Vector3 target)
    {
        var velocity = GetInitVel(new(Node.Position.X, Node.Position.Y), new(target.X, target.Y));
        _physicsMovement.SetVelocity(velocity.X, velocity.Y);
    }

    /// <summary>What carries it over its highest point to a target below that.</summary>
    public Vector2 GetInitVel(Vector2 start, Vector2 target)
    {
        const float gravity = -Contacts.Gravity;
        // The target must not lie above this height, or the root below has no real value. With
        // gravity 10, HeightOffset 5 and a target 6 across and 15 down, the rise takes 1 s and the
        // fall 2 s, which gives a velocity of (2, 10).
        var apex = start.Y + HeightOffset;
        float rise = MathF.Sqrt(2 * HeightOffset / gravity), fall = MathF.Sqrt(2 * (apex - target.Y) / gravity);
        return new((target.X - start.X) / (rise + fall), MathF.Sqrt(2 * gravity * HeightOffset));
    }

    public override void Cancel()
    {
        // Shows only the collision effect: a bomb that is cancelled or struck down hurts nobody.
        CollideFX?.Create(Node.Position);
        End();
    }

    protected override void Created()
    {
        _collisionHandler = new(Node.Get<ContactBox>()!);
        // The movement listens to the handler, so contacts reported in Touched reach it. Its
        // bounce and drag are handed over here because the movement is made before the init
        // properties have their values.
        _collisionHandler.SetCollisionListener(_physicsMovement);
        (_physicsMovement.BounceMagnitude, _physicsMovement.GroundDrag) = (BounceMagnitude, GroundDrag);
    }

    protected override void Frame()
    {
        _physicsMovement.OnUpdate();
        // Has to come before the move, or the bomb would enter a wall first.
        _collisionHandler.FixPosition(ref _physicsMovement.VelX, ref _physicsMovement.VelY);
        Node.Position += new Vector3(_physicsMovement.VelX, _physicsMovement.VelY, 0) * Clock.Delta;
        // Turns the picture alone; the node with its box keeps its angle.
        if (!_physicsMovement.IsGrounded) Node.Children[0].Angle += RotateSpeed * Clock.Delta;
        if (!_isDenoted) return;
        DenoteTime -= Clock.Delta;
        if (DenoteTime < 0) Denote();
    }

    protected override void Touched(ContactBox other)
    {
        // Asked before the handler hears of the contact, as a bounce may change VelY. A platform
        // met while rising does not light the fuse, and later bounces do not reset DenoteTime.
        if (_physicsMovement.VelY <= 0 && other.Node.Get<ICollidable>() != null)
        {
            CollideFX?.Create(Node.Position);
            _isDenoted = true;
        }
        _collisionHandler.OnTriggerEnter(other);
        if (!IsPlayer && other.IsPlayer()) Denote();
    }

    protected override void Parted(ContactBox other) => _collisionHandler.OnTriggerExit(other);

    private void Denote()
    {
        ExplosionFX?.Create(Node.Position);
        SoundManager.PlaySound(Sounds.Explosion);
        // For a bomb with IsPlayer the count is 0, so the loop finds nobody and only the effect
        // and sound remain.
        var found = Cache.KeepColliders(IsPlayer ? 0 : Contacts.Near(new(Node.Position.X, Node.Position.Y), Radius, Cache.Colliders));
        foreach (var box in found)
            if (box.IsPlayer() && MainGame.MainPlayer is { } player)
                player.OnDamaged(_owner.OrNone(), Damage, Force, player.Node.Position.X >= Node.Position.X ? HDirection.Right : HDirection.Left);
        // The borrowed list goes back only after the loop has finished with it.
        Cache.ReturnColliderList(found);
        End();
    }
}
