using System.Numerics;

namespace WildFive;

// His gun, and whether the attack button means it.
public partial class Player
{
    private bool? _shootable; // as told last

    public GunComponent GunController { get; private set; } = new();
    public virtual GunData? GunData => Config.GetGunData(GamePrefs.ShootingAttackLevel);
    public int Ammo
    {
        get => GunController.RemainAmmo;
        set => GunController.Reload(value);
    }

    public int TotalAmmo => GunController.MaxAmmo;

    /// <summary>-1 without a gun.</summary>
    public float RemainingAmmoPercentage => GunController.IsUsable ? GunController.RemainingAmmoPercentage : -1;
    public bool ReadyToShoot => GunController.ReadyToShoot;
    public bool CanShootAutomatic => GunController is { IsUsable: true, OutOfAmmo: false, Automatic: true };

    /// <summary>Of one shot, with what his costumes add.</summary>
    public virtual int GetDamage(GunBulletData shot) => PCInfo.GunDamageInfo.GetFinal(shot.Damage);

    public void Shoot(Vector3 offset, float hideDistance) => GunController.Shoot(Node, offset, Direction, hideDistance);

    /// <summary>Tells a change; the first time in any case.</summary>
    public void SetShootable(bool shootable)
    {
        if (_shootable == shootable) return;
        _shootable = shootable;
        Messenger.Broadcast(EventID.PlayerShootable, shootable);
    }

    public void CheckShootable()
    {
        if (Ammo > 0 && IsGround) SetShootable(true);
    }

    /// <summary>Goes on shooting while the button is held.</summary>
    public void UpdateGun()
    {
        if (HoldingActionButtonType.IsAttack() && CanShootAutomatic) ExecActionButton(ControlButtonType.Attack);
    }

    private void ConstructGun()
    {
        if (GunData is not { } data) return;
        GunController = new GunNormalComponent();
        GunController.Contruct(data);
        GunController.OnAmmoChanged += (remaining, _) =>
        {
            Animator?.Set(TriggerHelper.HasGun, remaining > 0 ? 1 : 0);
            Rig.ShowGun(remaining > 0);
        };
        if (PlayerType == PlayerType.Alex) GunController.MaxAmmo = PCInfo.Ammo;
        _skins?.ApplyGunSkin(data);
    }
}
