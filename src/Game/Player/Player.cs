/*
 * Gives the hero's fixed traits and the hooks that a subclass fills in. Items reach him through
 * OnHitItem, either directly or from OnItemReady.
 */
namespace WildFive;

/// <summary>The hero.</summary>
public class Player : Entity
{
    public override ObjectType Type => ObjectType.Player;
    public override bool IsPlayer => true;
    public override bool HasShadow => true;
    public override int ConfigHp => 36;

    /// <summary>Taken away over a trampoline.</summary>
    public bool JumpEnabled { get; set; } = true;
    public virtual float JumpHeight { get; set; }
    public virtual float JumpSpeed { get; set; }
    public ControlButtonType PendingActionButton { get; protected set; }

    public int RemainingHpPercentage => HPComponent.RemainingPercentage;
    /// <summary>
    /// A fixed -1, unlike the health, which HPComponent works out.
    /// </summary>
    public int RemainingManaPercentage => -1;
    public int RemainingAmmoPercentage => -1;

    public void ClearPendingActionButton() => PendingActionButton = ControlButtonType.None;
    /// <summary>
    /// Does nothing here: a plain Player ignores this call and OnHitObstacle.
    /// </summary>
    public virtual void OnJumpUp(float height, float speed, bool doubleJump = false, bool playSound = true) { }
    public virtual void OnHitObstacle(DamageData3 data) { }
    public virtual void OnHitItem(ItemObject item) => item.Collect();

    /// <summary>It can be taken from now on.</summary>
    public void OnItemReady(ItemObject item)
    {
        // Covers an item that becomes ready while he already stands in it, and goes through
        // OnHitItem so that an override counts here too.
        if (IsOverlap(item.Collider)) OnHitItem(item);
    }
}
