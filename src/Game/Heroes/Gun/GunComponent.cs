/*
 * Keeps the ammunition, the firing pace and the shot pools of a gun; the base class answers for
 * having no gun at all. Contruct builds the pools and leaves the gun empty until Reload fills it.
 * Update must run to count down the wait that Shoot sets. Shoot takes shots from the pools, and
 * each returns through its OnDestroyCallback. Reload and Shoot report the new count through
 * AmmoChanged.
 */
using System.Numerics;

namespace WildFive;

/// <summary>No gun: it holds nothing and never shoots.</summary>
public class GunComponent
{
    /// <summary>Tells what is left and what fits in.</summary>
    public event Callback<int, int>? OnAmmoChanged;

    public virtual int MaxAmmo { get; set; }
    public virtual int RemainAmmo => 0;
    public virtual bool OutOfAmmo => true;
    public virtual bool ReadyToShoot => false;
    public virtual bool Automatic => false;
    public virtual GunData? GunData => null;

    /// <summary>
    /// The first test also keeps GunData from being read when there is no gun. 5 of 10 gives 50,
    /// and more than Ammo still gives 100.
    /// </summary>
    public float RemainingAmmoPercentage => RemainAmmo <= 0 ? 0 : RemainAmmo >= GunData!.Ammo ? 100 : RemainAmmo * 100f / GunData.Ammo;
    public bool IsFull => MaxAmmo <= 0 || RemainAmmo == MaxAmmo;
    public bool IsUsable => MaxAmmo > 0;

    public virtual void Contruct(GunData gunData) { }
    public virtual void Update() { }

    /// <param name="ammo">Less than 0 fills it.</param>
    public virtual void Reload(int ammo) { }
    public virtual void Shoot(Node target, Vector3 offset, HDirection direction, float hideDistance) { }
    public virtual void DestroyGun() { }

    protected void AmmoChanged()
    {
        if (RemainAmmo <= 0) OnOutOfAmmo();
        OnAmmoChanged?.Invoke(RemainAmmo, MaxAmmo);
    }

    protected virtual void OnOutOfAmmo()
    {
        if (MainGame.MainPlayer is { } player) GunData?.OutOfAmmoEffect?.CreateWithLocal(player.Node.Position, player.Direction);
    }
}

/// <summary>Counts its ammunition, waits between shots, and mixes in a special one now and then. It begins empty.</summary>
public sealed class GunNormalComponent : GunComponent
{
    private const int NormalBullets = 5, SpecialBullets = 2; // made in advance

    private GunData? _gunData;
    private BasePool? _bulletPool, _specialBulletPool;
    private Vector3[] _deltaSpawnPoint = [];
    private int _remainAmmo, _specialBulletCD;
    private float _shootRateCD; // s

    public override int RemainAmmo => _remainAmmo;
    public override bool OutOfAmmo => _remainAmmo == 0;
    public override bool ReadyToShoot => _shootRateCD <= 0;
    public override bool Automatic => _gunData?.Automatic == true;
    public override GunData? GunData => _gunData;

    public override void Contruct(GunData gunData)
    {
        // The old pools must go before the fields are overwritten, or nothing could destroy them
        // any more.
        DestroyGun();
        (_gunData, MaxAmmo, _remainAmmo, _shootRateCD) = (gunData, gunData.Ammo, 0, gunData.ShootRate);
        if (gunData.NormalBullet is { } normal) _bulletPool = new(normal.BulletTemplate, NormalBullets);
        if (gunData.SpecialBullet is { } special)
            (_specialBulletPool, _specialBulletCD) = (new(special.BulletTemplate, SpecialBullets), gunData.SpecialBulletRate.Random);
        var count = gunData.NumBulletPerShot;
        // Spreads the shots evenly from top to bottom: 3 over a range of 0.3 start at 0.15, 0 and
        // -0.15. A single shot has its own case, as count - 1 would be 0.
        _deltaSpawnPoint = count < 2 ? [Vector3.Zero]
            : [.. Enumerable.Range(0, count).Select(i => new Vector3(0, gunData.MultiShotRangeY * (0.5f - i / (count - 1f)), 0))];
    }

    public override void Update()
    {
        if (_shootRateCD > 0) _shootRateCD -= Clock.Delta;
    }

    public override void Reload(int ammo)
    {
        if (MaxAmmo <= 0) return;
        if (ammo < 0) ammo = MaxAmmo;
        if (ammo == _remainAmmo) return;
        // Sets the count instead of adding to it, with no cap at MaxAmmo. A reload with 0 empties
        // the gun and runs OnOutOfAmmo.
        _remainAmmo = ammo;
        AmmoChanged();
    }

    public override void Shoot(Node target, Vector3 offset, HDirection direction, float hideDistance)
    {
        if (_gunData == null || _remainAmmo <= 0 || _shootRateCD > 0) return;
        // A countdown of 3 goes to 2, 1 and 0 and fires at the fourth shot, so three lie between.
        // The special one comes on top of the normal ones, not instead of them.
        if (_specialBulletPool != null && --_specialBulletCD < 0)
        {
            SoundManager.PlaySound(_gunData.SpecialBullet!.ShootSound);
            SpawnBullet(_specialBulletPool, _gunData.SpecialBullet, target, offset, direction, hideDistance);
            _specialBulletCD = _gunData.SpecialBulletRate.Random;
        }
        if (_bulletPool != null)
        {
            SoundManager.PlaySound(_gunData.NormalBullet!.ShootSound);
            for (var i = 0; i < _deltaSpawnPoint.Length; i++) ShootNormal(i, target, offset, direction, hideDistance);
        }
        // One call costs one unit, however many shots it sends out.
        _remainAmmo--;
        _shootRateCD = _gunData.ShootRate;
        AmmoChanged();
    }

    public override void DestroyGun()
    {
        _bulletPool?.Destroy();
        _specialBulletPool?.Destroy();
        (_bulletPool, _specialBulletPool) = (null, null);
    }

    private void ShootNormal(int index, Node target, Vector3 offset, HDirection direction, float hideDistance)
    {
        var (count, data) = (_deltaSpawnPoint.Length, _gunData!);
        // Besides its row each shot gets a random shift of up to range / count: 0.1 either way for
        // 3 shots over 0.3.
        if (count > 1) offset += _deltaSpawnPoint[index] + new Vector3(0, Chance.Between(-1, 1) * data.MultiShotRangeY / count, 0);
        target.DelayCall(index * data.MultiShotRate, () =>
        {
            // The gun may be destroyed during the delay, so the pool is looked at again when the
            // time comes. The target's position is read only then too, so late shots start where
            // it has moved to.
            if (_bulletPool != null) SpawnBullet(_bulletPool, data.NormalBullet!, target, offset, direction, hideDistance);
        });
    }

    private static void SpawnBullet(BasePool pool, GunBulletData data, Node target, Vector3 offset, HDirection direction, float hideDistance)
    {
        var local = pool.Template.Prototype.LocalPosition;
        var place = new Vector3(target.Position.X + offset.X + local.X * direction.Sign(), target.Position.Y + offset.Y + local.Y, target.Position.Z);
        var bullet = pool.GetObject().Get<BaseGunBullet>()!;
        // Must be set before Init, because a fan calls it from inside Init. A reused shot keeps
        // its first callback, which already leads to this pool.
        bullet.OnDestroyCallback ??= () => pool.ReturnObject(bullet.Node);
        bullet.Init(place, direction, data, MainGame.MainPlayer!, hideDistance);
    }
}

/// <summary>Lets a flame burn out, and takes it away.</summary>
public sealed class GunFlameScript : Component
{
    private Emitter[] _particleSystems = [];
    private bool _isStopped;

    public void Stop()
    {
        _particleSystems = [.. Node.AllBelow<Emitter>()];
        // AllBelow has listed them one by one, so each is stopped alone.
        foreach (var particles in _particleSystems) particles.Stop(below: false);
        _isStopped = true;
    }

    protected override void Frame()
    {
        // Without emitters the node goes at once; otherwise the particle count of the first one
        // decides.
        if (_isStopped && (_particleSystems.Length == 0 || _particleSystems[0].Count == 0)) Node.Destroy();
    }
}
