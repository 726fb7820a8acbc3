/*
 * Sends the hero to a given end point with one JumpUp call, at 1.5 times walking speed, and takes
 * no damage meanwhile. Construct must come before OnEnter, which reads the stored point.
 */
namespace WildFive.HeroStates;

/// <summary>Jumps to a place by itself.</summary>
public sealed class AutoJump : PlayerAgent
{
    private const float SpeedFactor = 1.5f, Top = 0.9f; // of a walk; units over the higher end

    private System.Numerics.Vector3 _endPos;

    public override PlayerState State => PlayerState.AutoJump;
    public override bool Damageable => false;
    /// <summary>
    /// Only stored and exposed here; JumpUp is not given it.
    /// </summary>
    public Callback? Callback { get; private set; }

    public void Construct(System.Numerics.Vector3 endPos, Callback callback) => (_endPos, Callback) = (endPos, callback);

    public override void OnEnter()
    {
        base.OnEnter();
        SoundManager.PlaySound(SoundID.PlayerJump);
        Player.ShowAnimation(TriggerHelper.Jump, standing: false);
        Player.JumpUp(_endPos, Config.WalkSpeed * SpeedFactor, Top);
    }
}
