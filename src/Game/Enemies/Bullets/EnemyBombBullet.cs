namespace WildFive;

/// <summary>The blast of whoever explodes. It hurts friend and foe, and is over before its effect.</summary>
public sealed class EnemyBombBullet : EnemyBullet
{
    private const float Duration = 0.1f; // s

    private Entity? _bomb;

    public void Construct(Entity bomb)
    {
        _bomb = bomb;
        CollisionEffect?.Create(Node.Position);
        SoundManager.PlaySound(Sounds.Explosion);
        Node.DelayCall(Duration, End);
    }

    protected override void Touched(ContactBox other)
    {
        if (_bomb.Exists() && other.Node.Get<Entity>() is { Died: false } entity) entity.OnDamaged2(GetDamageData(_bomb, entity.Direction));
    }

    protected override void ShowShapes() => GizmosHelper.DrawCircle(Node.Position, radius: 1.33f, angleStep: 36, MyColor.Attack);
}
