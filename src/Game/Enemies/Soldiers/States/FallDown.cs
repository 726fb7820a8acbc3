/*
 * Leaves the whole knock-down to a FallDownHelper, made once and started anew by each OnEnter;
 * landings and lost platforms are passed on to it, and its callback makes him stand up.
 */
namespace WildFive.SoldierStates;

/// <summary>Knocked off his feet, but alive.</summary>
public sealed class FallDown : Agent
{
    private FallDownHelper _fallDownHelper = null!; // made at the start

    public override bool Damageable => false;
    public override bool CanBeOverlaped => true;
    public override bool CanBeGrabbed => false;

    public override void OnEnter()
    {
        base.OnEnter();
        SoundManager.PlaySound(Config.StunSoundID);
        _fallDownHelper.Play(Config.FallDownParabola, Config.FallDownSlideDistance, Config.FallDownSlideSpeed, false, () =>
        {
            if (!Owner.Died) Owner.OnStandUp();
        });
    }

    public override void OnLanding() => _fallDownHelper.OnLanding();
    public override void OnOutOfPlatform() => _fallDownHelper.OnOutOfPlatform();
    public override void OnLostPlatform() => _fallDownHelper.OnLostPlatform();

    public override void OnExit()
    {
        // Takes the helper out of its Slide state, so a slide that ends late can't call back into
        // a state already left.
        _fallDownHelper.Stop();
        base.OnExit();
    }

    protected override void OnStart() => _fallDownHelper = new(Owner);
}
