/*
 * Builds the looping preview of shooting from three timelines: the hero's, the wolves' and the
 * bullets'. PreviewShooting first fixes the shot count and whether shots pierce, because all three
 * builders depend on them. No collision is tested: bullets fly on tweens of their own, and the
 * wolves react at moments computed from the flight times, so speeds, distances and arrival times
 * must be changed together. Shoot picks the kind of flight by the bullet component on the
 * template, and Fly ends each flight with the hit effect.
 */
using System.Numerics;

namespace WildFive;

// Shots with the gun of the hero, whatever it shoots with.
public sealed partial class HeroSelectionPreviewSkill
{
    private const float ShootingStartDuration = 1, ShootingShootRate = 0.3f, ShootingEndDuration = 1.5f, ShootingNormalDuration = 0.3f,
        ShootingPiercingDuration = 0.2f, ShootingFireDuration = 0.5f,
        ShootingSpreadDuration = 0.3f, ShootingDelayBetweenWolfs = 0.05f, ShootingBulletStartPosX = -150, ShootingKnockDelay = 0.1f,
        MultiShotDelay = 0.1f, FarX = 400;

    /// <summary>
    /// Indexed by the number of the player type, so the order must follow that enum.
    /// </summary>
    private static readonly int[] ShootingShotCounts = [3, 1, 1, 1, 1];

    private int _shootingShotCount = 3;
    private bool _shootingPiercing;

    private GunData GunData => Config?.GunData ?? PlayerConfig.Instance.GetGunData(_skillLevel)!;

    private void PreviewShooting()
    {
        _shootingShotCount = ShootingShotCounts[(int)_playerType];
        // Taken from PlayerConfig by level even for a hero with a Config; it decides whether the
        // second wolf appears and when the wolves are hit.
        _shootingPiercing = PlayerConfig.Instance.GetGunData(_skillLevel)!.NormalBullet!.PassThrough;
        // One delay per shot: three shots give 1, 0.3 and 0.3 s, and a single shot just the 1 s.
        ConstructPreviewButtonRepeat(ControlButtonType.Shooting, [ShootingStartDuration, .. Enumerable.Repeat(ShootingShootRate, _shootingShotCount - 1)]);
        // The start of the loop puts the gun in his hands, and nothing within the loop takes it
        // away, so this is done when the timeline ends.
        FinishInitActing(ShootingPlayerTween(), ShootingEnemyTween(), ShootingBulletTween()).OnEnded(() => previewHero.HoldGun(false));
    }

    /// <summary>
    /// Three shots fall at 1, 1.3 and 1.6 s, and he lowers to the stand at 1.9 s.
    /// ShootingBulletTween keeps the same beat on its own.
    /// </summary>
    private Timeline ShootingPlayerTween()
    {
        var acts = Begin(ShootingPlayerStart).Rest(ShootingStartDuration);
        for (var i = 0; i < _shootingShotCount; i++) acts.Call(ShootingPlayerShoot).Rest(ShootingShootRate);
        return acts.Call(ShootingPlayerEnd).Rest(ShootingEndDuration);
    }

    private void ShootingPlayerStart()
    {
        PlayerTransform.LocalPosition = new(-200, 0, 0);
        previewHero.HoldGun(true);
        Player.SetTrigger(TriggerHelper.Stand);
    }

    private void ShootingPlayerShoot() => Player.ForceSetTrigger(TriggerHelper.Shoot);
    private void ShootingPlayerEnd() => Player.SetTrigger(TriggerHelper.Stand);

    /// <summary>
    /// Every shot but the last stuns; the last knocks out. Three plain shots stun at 1.3 and 1.6 s
    /// and knock out at 1.9 + 0.1 = 2 s. A single shot skips the loop and goes straight to the
    /// knockout.
    /// </summary>
    private Timeline ShootingEnemyTween()
    {
        const float endX = 250, secondEndX = 330;
        _wolf1.SetActive(true);
        _wolf2.SetActive(_shootingPiercing);
        // A piercing bullet covers -150 to 400 in 0.2 s, so halfway, after 0.1 s, it is at 125, by
        // the first wolf at 120. A plain one ends its flight at the wolf, so its full time counts.
        var arrival = ShootingStartDuration + (_shootingPiercing ? ShootingPiercingDuration / 2 : ShootingNormalDuration);
        var acts = Begin(ShootingEnemeyStart);
        for (var i = 0; i < _shootingShotCount - 1; i++)
        {
            // The callbacks run long after the loop, when i has its final value, so each needs a
            // copy of its own.
            var hit = i;
            acts.At(arrival, () => Stun(_wolf1, hit));
            if (_shootingPiercing) acts.At(arrival + ShootingDelayBetweenWolfs, () => Stun(_wolf2, hit + 1));
            arrival += ShootingShootRate;
        }
        acts.At(arrival + ShootingKnockDelay, GetWolfKnockOutSequence(_wolf1, endX));
        return _shootingPiercing ? acts.At(arrival + ShootingDelayBetweenWolfs + ShootingKnockDelay, GetWolfKnockOutSequence(_wolf2, secondEndX)) : acts;
    }

    private void ShootingEnemeyStart()
    {
        _wolf1.Reset();
        _wolf1.Stand(new(120, 0, 0), HDirection.Left);
        _wolf1.SetTrigger(TriggerHelper.Stand);
        if (!_shootingPiercing) return;
        _wolf2.Reset();
        _wolf2.Stand(new(200, 0, 0), HDirection.Left);
        _wolf2.ForceSetTrigger(TriggerHelper.Stand);
    }

    /// <summary>
    /// Bullets of one shot leave 0.1 s apart, and the closing rest is shortened by as much, so a
    /// shot still takes 0.3 s: two bullets give 0.1 + 0.2. This holds for one to four bullets;
    /// beyond that the rest would be negative.
    /// </summary>
    private Timeline ShootingBulletTween()
    {
        var (gun, acts) = (GunData, new Timeline().Rest(ShootingStartDuration));
        for (var i = 0; i < _shootingShotCount; i++)
        {
            // Alex's last shot sends the special bullet along with the first normal one, as no
            // rest lies between them.
            if (_playerType == PlayerType.Alex && i == _shootingShotCount - 1 && gun.SpecialBullet is { } special) acts.Call(() => Shoot(special, 0));
            for (var j = 0; j < gun.NumBulletPerShot; j++)
            {
                var index = j;
                if (j > 0) acts.Rest(MultiShotDelay);
                acts.Call(() => Shoot(gun.NormalBullet!, index));
            }
            acts.Rest(ShootingShootRate - MultiShotDelay * (gun.NumBulletPerShot - 1));
        }
        return acts;
    }

    /// <summary>
    /// Spread bullets bring their own template; the other kinds need a BulletPreview. Plain bullets
    /// alternate between heights 70 and 50 by index, so a double shot shows as two lines.
    /// </summary>
    private void Shoot(GunBulletData bullet, int index)
    {
        const float height = 70, lowHeight = 50, fireHeight = 60;
        SoundManager.PlaySound(bullet.ShootSound);
        switch (bullet.BulletTemplate.Prototype.Get<BaseGunBullet>())
        {
            case SpreadGunBullet spread: ShootingSpawnSpreadBullet(spread, bullet.HitEffect); break;
            case FireGunBullet: ShootingSpawnFireBullet(bullet.BulletPreview!, fireHeight); break;
            case HomingGunBullet: ShootingSpawnSpecialBullet(bullet.BulletPreview!, bullet.HitEffect, ShootingPiercingDuration); break;
            default: ShootingSpawnBullet(bullet.BulletPreview!, bullet.HitEffect, index % 2 == 0 ? height : lowHeight, bullet.PassThrough); break;
        }
        CreateEffect(bullet.ShootEffect);
    }

    private void ShootingSpawnBullet(Template preview, Template? hitEffect, float height, bool piercing)
    {
        // Just short of the first wolf at 120, so the hit effect appears at his front. A piercing
        // bullet shows it at FarX instead.
        const float hitX = 100;
        var bullet = CreateBullet(preview, new(ShootingBulletStartPosX, height, 0));
        Fly(bullet, piercing ? bullet.MoveLocalXTo(FarX, ShootingPiercingDuration) : bullet.MoveLocalXTo(hitX, ShootingNormalDuration), hitEffect);
    }

    /// <summary>In a bow, pointing ahead.</summary>
    private void ShootingSpawnSpecialBullet(Template preview, Template? hitEffect, float duration)
    {
        const float height = 70, rise = 100;
        var bullet = CreateBullet(preview, new(ShootingBulletStartPosX, height, 0));
        bullet.Add(new Heading());
        Fly(bullet, bullet.JumpLocalTo(new(-ShootingBulletStartPosX, height, 0), rise, duration), hitEffect);
    }

    /// <summary>
    /// Passes no hit effect, and eases out so that the fire slows down towards its end.
    /// </summary>
    private void ShootingSpawnFireBullet(Template preview, float height)
    {
        var bullet = CreateBullet(preview, new(ShootingBulletStartPosX, height, 0));
        Fly(bullet, bullet.MoveLocalXTo(FarX, ShootingFireDuration), null, Eases.OutSine);
    }

    private void ShootingSpawnSpreadBullet(SpreadGunBullet spread, Template? hitEffect)
    {
        const float height = 60, reach = 600;
        for (var i = 0; i < spread.BulletCount; i++)
        {
            var bullet = CreateBullet(spread.BulletTemplate, new(ShootingBulletStartPosX, height, 0));
            // This is the bullet of the game itself, so its own movement and contact are removed
            // at once and the tween alone moves it.
            bullet.Get<LinearGunBullet>()!.RemoveNow();
            bullet.Get<ContactBox>()!.RemoveNow();
            // The middle one has its own scale: of five bullets that is index 2.
            bullet.Scale = Kit.WorldUnit * (i == spread.BulletCount / 2 ? spread.CenterBulletScale : Vector2.One);
            Fly(bullet, bullet.MoveLocalTo(bullet.LocalPosition + reach * spread.WayOf(i), ShootingSpreadDuration), hitEffect);
        }
    }

    /// <summary>
    /// The loop clears effectRoot but not bulletRoot, so a bullet made here has to be destroyed by
    /// its own flight, or by ClearBulletAndEffect when the preview changes.
    /// </summary>
    private Node CreateBullet(Template template, Vector3 place)
    {
        var bullet = template.Copy(bulletRoot);
        bullet.LocalPosition = place;
        return bullet;
    }

    /// <summary>It ends where it arrives.</summary>
    private void Fly(Node bullet, Tween way, Template? hitEffect, Ease? ease = null) => way.Eased(ease ?? Eases.Linear).OnDone(() =>
    {
        hitEffect?.Create(bullet.Position).Attach(effectRoot);
        bullet.Destroy();
    });
}
