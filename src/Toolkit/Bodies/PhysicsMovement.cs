using System.Numerics;

namespace WildFive;

/// <summary>The flight of a free body: drag, gravity, and a bounce off whatever its sides hit.</summary>
public abstract class PhysicsMovement : ICollisionListener
{
    private const float TopSpeed = 20; // units per second, up and down

    /// <summary>A landing softer than this is the last one.</summary>
    public static float MinVelY => 1;

    // Fields, so that a collision handler can cancel them in place.
    public float VelX, VelY;

    private float _gravityScale = 1;

    public bool IsGrounded { get; private set; }
    public bool Enabled { get; set; } = true;
    public float BounceMagnitude { private get; set; } = 0.5f;
    public float AirDrag { private get; set; }
    public float GroundDrag { private get; set; }

    /// <summary>A body without weight would never land: then it has its own.</summary>
    public float GravityScale { set => _gravityScale = value > 0 ? value : 1; }

    public void Reset()
    {
        (Enabled, IsGrounded) = (true, false);
        VelX = VelY = 0;
    }

    public virtual void OnEnterTop(ContactBox? col)
    {
        if (VelY >= 0) VelY *= -BounceMagnitude;
    }

    public virtual void OnEnterBottom(ContactBox? col)
    {
        if (VelY > 0) return;
        var bounce = -VelY * BounceMagnitude / _gravityScale;
        if (bounce < MinVelY)
        {
            IsGrounded = true;
            OnLanded();
            bounce = 0;
        }
        VelY = bounce;
    }

    public virtual void OnEnterRight(ContactBox? col)
    {
        if (VelX >= 0) VelX *= -BounceMagnitude;
    }

    public virtual void OnEnterLeft(ContactBox? col)
    {
        if (VelX <= 0) VelX *= -BounceMagnitude;
    }

    public void OnExitBottom(ContactBox? col) => IsGrounded = false;
    public void OnExitTop(ContactBox? col) { }
    public void OnExitRight(ContactBox? col) { }
    public void OnExitLeft(ContactBox? col) { }

    protected void Launch(Vector2 velocity)
    {
        (VelX, VelY) = (velocity.X, velocity.Y);
        IsGrounded = false;
    }

    protected void Integrate(float deltaTime)
    {
        if (!Enabled)
        {
            VelX = VelY = 0;
            return;
        }
        var drag = VelY == 0 ? GroundDrag : AirDrag;
        VelX = Math.Sign(VelX) * Math.Max(Math.Abs(VelX) - drag * deltaTime, 0);
        if (!IsGrounded) VelY = Math.Clamp(VelY + Contacts.Gravity * _gravityScale * deltaTime, -TopSpeed, TopSpeed);
    }

    protected virtual void OnLanded() { }
}

/// <summary>Flies pickups, step by step.</summary>
public sealed class PhysicsMovement3 : PhysicsMovement
{
    public event Callback? OnGrounded;

    public Vector3 CurrentVelocity
    {
        get => new(VelX, VelY, 0);
        set => (VelX, VelY) = (value.X, value.Y);
    }

    public void InitVelocity(Vector3 velocity) => Launch(new(velocity.X, velocity.Y));

    public void Update(float deltaTime) => Integrate(deltaTime);

    protected override void OnLanded() => OnGrounded?.Invoke();
}

/// <summary>Flies bombs, frame by frame.</summary>
public sealed class PhysicsMovement2 : PhysicsMovement
{
    public void SetVelocity(float velX, float velY) => (VelX, VelY) = (velX, velY);

    public void OnUpdate() => Integrate(Clock.Delta);
}
