/*
 * Decides whether an entity takes a blow and what the blow does to it. The short OnDamaged
 * overloads build a pooled record and pass it to OnDamaged2, which calls the main OnDamaged and
 * returns the record. That method lets obstacles go first, then may refuse, then shows the effect,
 * takes the points and ends in a death or in React. The virtual reactions do little or nothing
 * here; subclasses can override them.
 */
namespace WildFive;

// Every blow ends here, and calls exactly one of the reactions.
public abstract partial class Entity
{
    private ColorComponent? _colorCmp;
    private bool _isColorChanged;

    /// <summary>The last blow; valid while it is being dealt with.</summary>
    public DamageData3? DamageData { get; private set; }
    public ObjectBehaviour? DamageSender { get; private set; }

    /// <summary>Where the last blow pushes it.</summary>
    public HDirection DamagedDirection { get; set; } = HDirection.None;

    public virtual bool Fallable => true;
    public virtual bool CanBeBurned => false;
    public virtual bool CanBeThrowedUp => false;
    public virtual bool DisableColliderWhenDied => true;
    public virtual bool CanBeDamagedByObstacle(ObstacleBehaviour obstacle) => true;
    public virtual bool CanBeDamagedBy(DamageData3 data) => true;
    /// <summary>
    /// The main OnDamaged asks neither CanDamagedBy; it refuses through Damageable and
    /// CanBeDamagedBy.
    /// </summary>
    public virtual bool CanDamagedBy(ObjectType type) => false;
    public virtual bool CanDamagedBy(BulletType type) => false;

    public virtual bool OnDamaged(DamageData3 data)
    {
        (DamageData, DamageSender, DamagedDirection) = (data, data.Sender as ObjectBehaviour, data.HDirection);
        // The fields above are set even when the blow is refused, so they tell of the last blow
        // offered, not the last one taken.
        if (HPComponent.IsEmpty) return false;
        // Before Damageable is looked at, so an obstacle kills an enemy that cannot be hurt at the
        // moment.
        if (data.IsSenderObstacle && MeetObstacle(data)) return true;
        if (!data.IsForceDamage && (!Damageable || !CanBeDamagedBy(data))) return false;

        if (data.EffectTemplate is { } effect) PlayEffect(effect, data.GetIntersectionCenter(Collider), DamagedDirection);
        var burns = CanBeBurned && data.BurnTime > 0;
        // A blow without damage skips the points and the flash but still reaches React, so it can
        // push or stun.
        if (data.Damage > 0)
        {
            if (!burns) PlayDamagedEffect();
            Hp -= data.Damage;
            if (HPComponent.IsEmpty)
            {
                // OnBurnedDie and OnThrowedUp stand in for OnDie, which is not called in those
                // cases, so an override has to see to the death itself.
                if (burns) OnBurnedDie();
                else if (data.IsThrowUp && CanBeThrowedUp) OnThrowedUp();
                else OnDie(DamagedDirection);
                return true;
            }
        }
        React(data, burns);
        return true;
    }

    /// <summary>Gives the record back.</summary>
    public bool OnDamaged2(DamageData3 data)
    {
        var taken = OnDamaged(data);
        data.ReturnToPool();
        return taken;
    }

    public bool OnDamaged(Component? sender, int damage, int force, HDirection direction) => OnDamaged2(DamageData3.Create(sender, damage, force, direction));
    public bool OnDamaged(Component? sender, int damage, int force, Direction direction) => OnDamaged2(DamageData3.Create(sender, damage, force, direction));
    public bool OnDamaged(int damage, int force, HDirection direction) => OnDamaged(null, damage, force, direction);
    public bool OnDamaged(int damage, int force, Direction direction) => OnDamaged(null, damage, force, direction);

    public bool OnDamaged(Component? sender, int damage, int force, float downSlideDistance, HDirection direction)
    {
        var data = DamageData3.Create(sender, damage, force, direction);
        data.SetDownSlideDistance(downSlideDistance);
        return OnDamaged2(data);
    }

    public bool OnDamaged(Component? sender, int damage, int force, HDirection direction, ContactBox collider, Template? effect)
    {
        var data = DamageData3.Create(sender, damage, force, direction);
        // The given box becomes the hitting area; the effect shows at the middle of its overlap
        // with this entity's Collider.
        data.SetAABB(collider);
        data.SetEffectTemplate(effect);
        return OnDamaged2(data);
    }

    protected virtual void OnStun(HDirection direction) { }
    protected virtual void OnSmashedDown() { }
    protected virtual void OnThrowedUp() { }
    protected virtual void OnFall(HDirection direction, float downSlideDistance) { }
    protected virtual void OnBurned(float burnTime) { }
    protected virtual void OnBurnedDie() => SetColliderEnabled(false);

    public virtual void OnDie(HDirection direction)
    {
        // An obstacle kills with points left, so they are cleared here for the check in OnDamaged
        // to refuse later blows.
        Hp = 0;
        if (DisableColliderWhenDied) SetColliderEnabled(false);
    }

    /// <summary>A short flash of colour; a blow during it changes nothing.</summary>
    protected virtual void PlayDamagedEffect()
    {
        if (_colorCmp == null)
        {
            _colorCmp = new();
            _colorCmp.Construct(Node.Below<ClipPlayer>()?.Node ?? Node);
        }
        if (_isColorChanged) return;
        _isColorChanged = true;
        _colorCmp.SetRGBOnly(EffectConfig.Instance.DamagedColor);
        DelayCallAction(EffectConfig.Instance.DamagedTime, () =>
        {
            // Returns to white whatever the tint was before; only the transparency is kept.
            _colorCmp.SetRGBOnly(Colour.White);
            _isColorChanged = false;
        });
    }

    // Obstacles kill enemies whatever they can bear. The hero is thrown off their points; from below they hurt him like any blow.
    private bool MeetObstacle(DamageData3 data)
    {
        if (IsEnemy)
        {
            OnDie(data.Direction == WildFive.Direction.Down ? OppositeDirection : data.HDirection);
            return true;
        }
        if (this is not Player player) return false;
        if (data.Direction == WildFive.Direction.Up)
        {
            player.OnHitObstacle(data);
            return true;
        }
        if (data.Direction == WildFive.Direction.Down) DamagedDirection = OppositeDirection;
        return false;
    }

    private void React(DamageData3 data, bool burns)
    {
        if (burns) OnBurned(data.BurnTime);
        else if (data.IsThrowUp && CanBeThrowedUp) OnThrowedUp();
        else if (Fallable && data.Force > Weight) OnFall(DamagedDirection, data.DownSlideDistance);
        else
        {
            // A blow with a direction but no side, such as Down, takes the way from the sender to
            // this entity, or OppositeDirection if there is no sender any more.
            if (DamagedDirection.IsNone() && data.Direction != WildFive.Direction.None)
                DamagedDirection = data.Sender.Exists() ? data.Sender.GetDirectionTo(Node) : OppositeDirection;
            if (data.IsSmashDown) OnSmashedDown();
            else OnStun(DamagedDirection);
        }
    }
}
