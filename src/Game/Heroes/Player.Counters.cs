/*
 * Keeps the player's health, shield, mana and extra mana, and applies what changes them: items,
 * obstacles, boosters and checkpoints. Losses should go through Hp and Mana, whose setters let
 * ShieldCmp and ExtraManaCmp pay first by way of Spend; gains go to the main counter alone. The
 * counters need ConstructMana and ConstructBoosters before use, and Load then puts the saved
 * amounts over them.
 */
using System.Numerics;

namespace WildFive;

// Health, shield and mana, and what fills them. A booster's counter is used up first.
public partial class Player
{
    private float _immortalTime; // s; less than 0 until somebody changes it

    public HPComponent HPCmp => HPComponent;
    public HPComponent ShieldCmp { get; } = new();
    public HPComponent ManaCmp { get; } = new();
    public HPComponent ExtraManaCmp { get; } = new();

    /// <summary>
    /// A lower value is a request, not the result: if 50 is taken from 80 and the shield lets 20
    /// through, 60 is left and not 30. Read it again after a loss.
    /// </summary>
    public override int Hp
    {
        get => HPComponent.Count;
        set => HPComponent.Count = value >= HPComponent.Count ? value : HPComponent.Count - Spend(ShieldCmp, HPComponent.Count - value);
    }

    /// <summary>
    /// Works as Hp does, with ExtraManaCmp in front. The getter leaves the extra mana out.
    /// </summary>
    public int Mana
    {
        get => ManaCmp.Count;
        set => ManaCmp.Count = value >= ManaCmp.Count ? value : ManaCmp.Count - Spend(ExtraManaCmp, ManaCmp.Count - value);
    }

    public int TotalMana => ManaCmp.Total;
    public int LostMana => TotalMana - Mana;
    public float HPNormalizedCount => HPComponent.NormalizedCount;
    public float ManaNormalizedCount => ManaCmp.NormalizedCount;
    public float RemainingHpPercentage => HPComponent.RemainingPercentage;

    /// <summary>-1 without a special skill.</summary>
    public float RemainingManaPercentage => CanDoSpecialSkill ? ManaCmp.RemainingPercentage : -1;

    /// <summary>
    /// Compares the main counter only, so extra mana does not count towards the price.
    /// </summary>
    public bool SpecialSkillActive => Mana >= ConfigSkillMana;

    /// <returns>False when it was full.</returns>
    public bool AddMana(int amount)
    {
        // Asked before adding, since afterwards a counter that has just been filled would look the
        // same as one that was full.
        if (ManaCmp.IsFull) return false;
        ManaCmp.Count += amount;
        return true;
    }

    /// <param name="time">Seconds; 0 makes him mortal, less than 0 immortal for good.</param>
    public void SetImmortal(float time)
    {
        ((ExtraHPComponent)HPComponent).Damageable = time == 0;
        // Any number but 0 has switched damage off above, so 1.5 and -1 differ only in what is
        // stored here.
        _immortalTime = time;
    }

    /// <summary>Takes it, or says why not.</summary>
    public void OnHitItem(ItemObject item)
    {
        // The reasons for a refusal are checked before Collect, so a refused item is not
        // collected, and a value is added only if Collect agrees. Health, mana and gun items do
        // nothing for a dead hero, while coins and gems still count.
        switch (item.ItemType)
        {
            case ItemType.Hp when !Died:
                if (HPComponent.IsFull) item.ShowNotification(NotificationText.FullHp);
                else if (item.Collect()) HPComponent.Count += item.Value;
                break;
            // The lock is tested before the fill level, so without the skill the player reads that
            // it is locked, not that it is full.
            case ItemType.Mana when !Died:
                if (!CanDoSpecialSkill) item.ShowNotification(NotificationText.Locked);
                else if (ManaCmp.IsFull) item.ShowNotification(NotificationText.FullMana);
                else if (item.Collect()) ManaCmp.Count += item.Value;
                break;
            // The only case that asks for IsReady itself.
            case ItemType.Gun when !Died && item.IsReady:
                if (!GunController.IsUsable) item.ShowNotification(NotificationText.Locked);
                else if (GunController.IsFull) item.ShowNotification(NotificationText.FullGun);
                else if (item.Collect())
                {
                    GunController.Reload(-1);
                    SetShootable(true);
                }
                break;
            case ItemType.Coin:
                if (item.Collect()) GamePrefs.Coin += item.Value;
                break;
            case ItemType.Gem:
                if (item.Collect()) GamePrefs.Gem += item.Value;
                break;
        }
    }

    /// <summary>It can be taken from now on.</summary>
    public void OnItemReady(ItemObject item)
    {
        // He may already stand in the item when it becomes ready, and then no new contact would
        // report it.
        if (IsOverlap(item.Collider)) OnHitItem(item);
    }

    /// <summary>Throws him off the points of an obstacle, if he lives.</summary>
    public void OnHitObstacle(DamageData3 data)
    {
        _flags = _flags.Add(PlayerFlag.IgnoreLandingPlatform);
        var obstacle = data.CastSender<ObstacleBehaviour>();
        // Negative damage kills at once without touching the counters, 0 only throws him up, and a
        // positive amount goes through the shield first.
        var isLethal = data.Damage < 0;
        if (data.Damage > 0)
        {
            PlayDamagedEffect();
            Hp -= data.Damage;
            // Read from the counter after the setter has run, so a hit that the shield takes up is
            // not lethal.
            isLethal = HPComponent.IsEmpty;
        }
        // Without an obstacle as sender this is an ordinary death, falling away from the sender,
        // or in OppositeDirection if the sender is gone.
        if (isLethal && obstacle == null)
        {
            OnDie(data.Sender.Exists() ? data.Sender.GetDirectionTo(Node) : OppositeDirection);
            return;
        }
        var isWater = obstacle?.ObstacleType.IsWater() == true;
        // Falls back to his own height when there is no sender or it has no box.
        var top = data.Sender?.Node.Below<ContactBox>()?.Top() ?? Node.Position.Y;
        if (isLethal)
        {
            // On solid obstacles the body is laid on top; in water it stays where it is.
            if (!isWater) Node.SetPositionY(top);
            SetShowShadow(false);
            OnDie(HDirection.None);
            return;
        }
        OnGround();
        // Adds the depth he has sunk in, so the peak is the same distance above the obstacle. With
        // its top at 2 and his feet at 1.5, a height of 3 becomes 3.5.
        OnJumpUp(top - Collider.Bottom() + Config.HoleJumpHeight, Config.HoleJumpSpeedY, doubleJump: false, playSound: !isWater);
        // Set after the jump, so that this trigger is the one that stands.
        AnimationTrigger = TriggerHelper.HitSpike;
    }

    public void Load(CheckpointData checkpoint)
    {
        // Health and mana come before the boosters, because their setters may spend shield and
        // extra mana; saved booster counts are written over that afterwards.
        Hp = checkpoint.GetHP(TotalHp);
        Mana = checkpoint.GetMana(TotalMana);
        if (GunController.IsUsable) Ammo = checkpoint.GetAmmo(TotalAmmo);
        // A negative count means that no shield was saved; 0 means one that is used up, and still
        // switches the booster on.
        if (checkpoint.ShieldCount >= 0) (GameManager.EnableBoosterShield, ShieldCmp.Count) = (true, checkpoint.ShieldCount);
        if (checkpoint.ExtraManaCount >= 0) (GameManager.EnableBoosterMana, ExtraManaCmp.Count) = (true, checkpoint.ExtraManaCount);
        if (checkpoint.BoosterDamage) GameManager.EnableBoosterDamage = true;
    }

    private static int Spend(HPComponent first, int amount)
    {
        // Has to be asked before the count drops, or it would be worked out from what is left
        // after the loss.
        var through = first.PenetrateCount(amount);
        first.Count -= amount;
        return through;
    }

    private void ConstructBoosters()
    {
        // Without the booster the counter starts at 0 and has nothing to spend; with it the start
        // is -1, as for ManaCmp.
        ExtraManaCmp.Construct(BoosterConfig.Instance.ManaAmount, GameManager.EnableBoosterMana ? -1 : 0);
        ShieldCmp.Construct(BoosterConfig.Instance.ShieldAmount, GameManager.EnableBoosterShield ? -1 : 0);
        if (StageDataManager.GetCurrentCheckpoint() is { BoosterDamage: true }) GameManager.EnableBoosterDamage = true;
    }

    private void ConstructMana() => ManaCmp.Construct(ConfigMana, -1);

    private void OnEnterItem(ContactBox other)
    {
        if (other.Node.Get<ItemObject>() is not { } item) return;
        // An item that is not ready yet gets a callback instead. It is assigned, not added, so
        // touching the item again replaces it and does not queue a second one.
        if (item.IsReady) OnHitItem(item);
        else item.OnReady = () => OnHitItem(item);
    }
}
