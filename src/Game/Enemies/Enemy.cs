namespace WildFive;

/// <summary>Whatever fights the hero.</summary>
public class Enemy : Entity
{
    private bool _isDead;

    public override ObjectType Type => ObjectType.Enemy;
    public override bool IsEnemy => true;
    public virtual EnemyType EnemyType => EnemyType.None;

    public Wave? Wave { get; set; }

    /// <summary>Its death counts for the end of the area.</summary>
    public bool IsTarget { get; set; }
    public EnemyItem Item { get; set; } = EnemyItem.Default;

    public override bool CanDamagedBy(ObjectType type) => type == ObjectType.Player;

    /// <summary>Whether it lets the hero pass through it now.</summary>
    public virtual bool EnableToOverlap(Player player) => false;

    public override void OnDie(HDirection direction)
    {
        base.OnDie(direction);
        if (_isDead) return;
        _isDead = true;
        Messenger.Broadcast(EventID.EnemyDied, this);
    }
}
