namespace WildFive;

/// <summary>Whatever fights the hero.</summary>
public abstract partial class Enemy : Entity
{
    private const float DiedDelay = 1;     // s
    private const float AbyssDepth = 1.5f; // below the picture

    private EnemyItem? _item;
    private bool _isAppeared;

    public override ObjectType Type => ObjectType.Enemy;
    public override bool IsEnemy => true;
    public virtual EnemyType EnemyType => EnemyType.None;
    public virtual EnemyItem DefaultItem => EnemyItem.Default;
    public virtual bool IsBoss => false;
    public virtual bool CanBeGrabbed => false;
    public virtual bool CanBeStunned => true;

    /// <summary>Without one, it belongs to no wave: animals, and whom a boss called.</summary>
    public Wave? Wave { get; set; }

    /// <summary>Its death counts for the end of the area.</summary>
    public bool IsTarget { get; set; }

    /// <summary>It has chased the hero before.</summary>
    public bool ChaseActivated { get; set; }

    public Player Player { get; private set; } = null!; // set when it starts

    /// <summary>What it drops: its own, else that of its kind.</summary>
    public EnemyItem Item
    {
        get => _item ?? DefaultItem;
        set => _item = value.Type == ItemType.None ? null : value;
    }

    /// <summary>It has been in the picture, or another one of its wave; or it finds no way to the hero. The arrow leads to it.</summary>
    public bool IsAppeared
    {
        get => _isAppeared |= Wave is { IsAppeared: true };
        set
        {
            _isAppeared = value;
            if (value && Wave != null) Wave.IsAppeared = true;
        }
    }

    /// <summary>It no longer waits for the hero to come near: the way on stays shut until the last of its wave is beaten.</summary>
    protected bool IsRoused => Wave is { IsRoused: true };

    /// <summary>Its answer to a blow that hurts.</summary>
    protected virtual SoundID HitSound => SoundID._SwordsmanStun;

    public override bool CanDamagedBy(ObjectType type) => type == ObjectType.Player;
    public override bool CanDamagedBy(BulletType type) => type == BulletType.PlayerBullet;

    /// <summary>Nothing stops the dead over an abyss.</summary>
    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        if (Died && !IsBoss && Platform == null && Node.Position.Y < CameraManager.CameraBottom - AbyssDepth) Node.Destroy();
    }

    /// <summary>Before its first frame: what its line in the stage says about it. Lengths there are tiles.</summary>
    public virtual void Place(StageLine line) { }

    /// <summary>Unseen, it can still be hit.</summary>
    public void ShowFigure(bool show) => Node.Below<RigView>(inactive: true)?.Enabled = show;

    /// <summary>Whether it lets the hero pass through it now.</summary>
    public virtual bool EnableToOverlap(Player player) => false;

    /// <param name="direction">Where it is to look.</param>
    public virtual void OnGrabbed(HDirection direction) { }

    /// <summary>Let go without a throw.</summary>
    public virtual void OnReleased() { }
    public virtual void OnPreThrowed() { }
    public virtual void OnThrowed(ThrowDataAdapter data, HDirection direction) { }

    /// <summary>A boss shows his health in a bar instead of numbers.</summary>
    public override bool OnDamaged(DamageData3 data)
    {
        if (!base.OnDamaged(data)) return false;
        if (data.Damage < 1 || data.IsSenderObstacle) return true;
        SoundManager.PlaySound(HitSound);
        if (!IsBoss) ShowDamage(data);
        return true;
    }

    public override void OnDie(HDirection direction)
    {
        base.OnDie(direction);
        Messenger.Broadcast(EventID.EnemyDied, this);
    }

    /// <summary>The end of its last show.</summary>
    /// <param name="delay">Seconds until it is gone; not above 0 for the usual ones.</param>
    public void OnDied(float delay)
    {
        SetAnimationTrigger(TriggerHelper.Die);
        Node.DelayCall(delay > 0 ? delay : DiedDelay, Node.Destroy);
    }

    public override string ToString() => Wave == null ? Node.Name : $"{Wave}:{Node.Name}";

    protected override void OnStart()
    {
        Player = MainGame.MainPlayer!;
        base.OnStart();
    }

    /// <summary>As a number over it.</summary>
    protected void ShowDamage(DamageData3 data)
    {
        if (data.IsCritical) MainGame.CreateCriticalDamageText(data.Damage, Node.Position);
        else MainGame.CreateNormalDamageText(data.Damage, Node.Position);
    }

    protected override void Touched(ContactBox other)
    {
        if (other.IsPlayer()) OnTriggerEnterPlayer(other);
        else if (other.IsPlatform()) OnTriggerEnterPlatform(other);
        else if (other.IsObstacle()) OnTriggerEnterObstacle(other);
        else if (other.IsEnemy()) OnTriggerEnterEnemy(other);
    }

    protected override void Parted(ContactBox other)
    {
        if (other.IsPlayer()) OnTriggerExitPlayer(other);
        else if (other.IsPlatform()) OnTriggerExitPlatform(other);
        else if (other.IsObstacle()) OnTriggerExitObstacle(other);
    }

    protected virtual void OnTriggerEnterPlayer(ContactBox other) { }
    protected virtual void OnTriggerExitPlayer(ContactBox other) { }
    protected virtual void OnTriggerEnterPlatform(ContactBox other) { }
    protected virtual void OnTriggerExitPlatform(ContactBox other) { }
    protected virtual void OnTriggerEnterObstacle(ContactBox other) { }
    protected virtual void OnTriggerExitObstacle(ContactBox other) { }
    protected virtual void OnTriggerEnterEnemy(ContactBox other) { }
}
