using System.Numerics;

namespace WildFive;

/// <summary>Flies straight to where the hero was, through planks, and breaks on him or on a wall.</summary>
public sealed class IceWizardBullet : Component
{
    private const float Beyond = 5; // units out of the picture, where it is forgotten

    private IceWizardActionSimpleAttack _config = null!; // set by Construct
    private Vector3 _moveDirection;

    public void Construct(Vector3 destination, IceWizardActionSimpleAttack config)
    {
        _config = config;
        _moveDirection = Vector3.Normalize(destination - Node.Position);
        Node.Scale = Vector2.Abs(Node.Scale);
        Node.Angle = float.RadiansToDegrees(MathF.Atan2(_moveDirection.Y, _moveDirection.X));
    }

    protected override void Frame()
    {
        Node.Position += _moveDirection * _config.BulletSpeed * Clock.Delta;
        if (!CameraManager.IsInCamera(Node, Beyond, Beyond)) Node.Destroy();
    }

    protected override void Touched(ContactBox other)
    {
        if (other.IsPlayer()) Hit(other);
        else if (!other.IsPlatform() || other.IsOneway()) return;
        Finish();
    }

    private void Hit(ContactBox hero)
    {
        if (hero.Node.Get<Player>() is not { Damageable: true } player) return;
        var data = DamageData3.Create(this, _config.BulletDamage, _config.BulletForce, Node.Position.X <= hero.Center() ? HDirection.Right : HDirection.Left);
        data.SetDefendable(true);
        player.OnDamaged2(data);
    }

    private void Finish()
    {
        _config.BulletHitEffect?.Create(Node.Position);
        Node.Get<ContactBox>()!.Enabled = false; // it meets nobody else until it is gone
        Node.Destroy();
    }
}
