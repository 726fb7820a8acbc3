/*
 * Supplies the hero's tuning values: jump speed, effects, bullets, sounds and the times of the
 * blows.
 */
namespace WildFive;

public sealed partial record PlayerConfig : IPackaged<PlayerConfig>
{
    public static string Folder => "Configs";

    /// <summary>
    /// Each read builds a new record, so a reader who needs one lasting object has to keep it.
    /// GroundBullets, GroundAttackSounds and AttackTimes have five entries each, and both air lists
    /// have two: keep their lengths equal when adding a blow.
    /// </summary>
    public static PlayerConfig Values => new()
    {
        JumpSpeed = 3.7f, // a jump of three quarters of a second: 4 tiles far when walking
        RunData = new() { DustEffect = Templates.RunDust, GunDustEffect = Templates.GunDust, WindEffect = Templates.RunWind },
        GroundBullets = [Templates.Blow1, Templates.Blow1, Templates.Blow1, Templates.Blow1, Templates.LastBlow],
        PlayerAirBulletTemplate = Templates.DiveFeeler, AirBullets = [Templates.Dive, Templates.Dive], DoubleJumpBulletTemplate = Templates.Whirl,
        ReviveBulletTemplate = Templates.ReviveBlast, ReviveEffectTemplate = Templates.ReviveLight,
        GroundAttackSounds = [Sounds._GroundAttackHit1, Sounds._GroundAttackHit2, Sounds._GroundAttackHit3, Sounds._GroundAttackHit4, Sounds._GroundAttackHit5],
        AirAttackSounds = [Sounds.PlayerAirAttack, Sounds.PlayerAirAttack], DoubleJumpAttackSound = Sounds.AlexSpin,
        AttackTimes = [new(0.1f, 0.25f, 0.45f), new(0.1f, 0.25f, 0.45f), new(0.15f, 0.3f, 0.6f), new(0.1f, 0.25f, 0.6f), new(0.15f, 0.4f, 0.6f)],
    };
}
