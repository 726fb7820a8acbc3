/*
 * Takes her out of the picture, then sweeps her along a curve through the arena while she fires at
 * a fixed rate, and brings her down on the other side. One timeline runs it all: BeginSweep places
 * her and resets the cooldown, Sweep moves, tilts and fires on every step, EndSweep levels her
 * again. Its last step asks for the next action, so killing it on exit also stops that call.
 */
using System.Numerics;

namespace WildFive;

// Dives through her arena with a gun that fires by itself.
public sealed partial class Cat
{
    public const float AutoGunDisappearDuration = 1, AutoGunReturnDelay = 1;

    private const float AutoGunDisappearHeight = 10;

    private static readonly int _autogunTrigger = Names.Hash("Autogun");

    private CatConfig.AutoGunConfig _autoGunConfig = null!; // set when it begins
    private BasePool _autoBulletPool = null!; // set when she starts
    private Tween? _autoGunTween;
    private Vector3 _autoGunStartFlyPos, _autoGunLastPos;
    private float _autoGunCoolDown; // s

    private void OnEnterAutoGun()
    {
        _autoGunConfig = _phase == Phase.P3 ? Config.P3AutoGun : Config.P2AutoGun;
        var flight = Flight().Then(FlyY(Height + _centerPos.Y + AutoGunDisappearHeight, AutoGunDisappearDuration)).Call(BeginSweep)
            .Then(Tween.Value(0, 1, _autoGunConfig.FlyDuration, Sweep).Eased(Eases.Linear).OnBegun(() => ShowTrail(FlyFXHorizontal))).Call(EndSweep);
        AddSideChange(flight, AutoGunReturnDelay);
        _autoGunTween = flight;
    }

    // Broken off, she stays tilted until she has dived once more.
    private void OnExitAutoGun()
    {
        _autoGunTween.SafeKill();
        AutoGunFX.Active = false;
    }

    private void BeginSweep()
    {
        var start = _autoGunConfig.FlyStartPos;
        // The configured start is meant for a flight to the right; MoveSign mirrors it, so an X of
        // -8 becomes 8 when she comes from the right.
        Node.Position = _autoGunStartFlyPos = _autoGunLastPos = _centerPos + start with { X = start.X * MoveSign };
        _autoGunCoolDown = _autoGunConfig.FireRate;
        SetAnimationTrigger(_autogunTrigger);
        AutoGunFX.Active = true;
    }

    // She looks along her way.
    private void Sweep(float progress)
    {
        var (start, config) = (_autoGunStartFlyPos, _autoGunConfig);
        // Where the curve gives 1 she is at her starting height, where it gives 0 she is the whole
        // FlyYRange below it.
        Node.SetPositionXY(start.X + config.FlyXRange * MoveSign * progress, start.Y - config.FlyYRange * (1 - config.FlyCurve.At(progress)));
        var back = _autoGunLastPos - Node.Position;
        // Without a step sideways there is no direction to read, so tilt and cooldown wait for the
        // next call.
        if (back.X == 0) return;
        // Level flight must give no tilt either way: to the left the vector back is (1, 0), hence
        // 0; to the right it is (-1, 0), hence 180 + 180, a full turn.
        Node.Angle = float.RadiansToDegrees(MathF.Atan2(back.Y, back.X)) + (_isRight ? 0 : 180);
        _autoGunLastPos = Node.Position;
        _autoGunCoolDown -= Clock.Delta;
        if (_autoGunCoolDown >= 0) return;
        _autoGunCoolDown = config.FireRate;
        FireAutoBullet();
    }

    private void FireAutoBullet()
    {
        var (bullet, turn) = (_autoBulletPool.GetObject(), _autoBulletPool.Template.Prototype.LocalAngle);
        bullet.Position = PointOf(_autoBulletPool.Template);
        SoundManager.PlaySound(Sounds.GunAttackLv3);
        bullet.Angle = Node.Angle + (Direction.IsLeft() ? 180 - turn : turn);
    }

    private void EndSweep()
    {
        AutoGunFX.Active = false;
        Node.Angle = 0;
        SetAnimationTrigger(_standTrigger);
    }
}
