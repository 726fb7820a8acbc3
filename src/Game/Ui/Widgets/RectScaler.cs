/*
 * Scales and moves target so that it fits scaler, which serves only as the measure and is not
 * changed. Sizes are read at the end of the frame, not at creation.
 */
namespace WildFive;

/// <summary>Scales one widget to fill another, once.</summary>
public sealed class RectScaler(Widget scaler, Widget target, RectScaler.Mode mode) : Component
{
    public enum Mode { FitHeight, FitWidth, FitWidthAndHeight }

    protected override void Created() => Run(Fit());

    private IEnumerable<Wait> Fit()
    {
        yield return Wait.FrameEnd;
        // One factor for both axes keeps the proportions. A scaler of 1080 x 1920 over a target of
        // 540 x 1280 gives 2 and 1.5; fitting both takes 1.5, so nothing sticks out.
        var share = scaler.Size / target.Size;
        target.Scale = new(mode switch
        {
            Mode.FitHeight => share.Y,
            Mode.FitWidth => share.X,
            Mode.FitWidthAndHeight => Math.Min(share.X, share.Y),
            _ => 1,
        });
        target.Position = scaler.Position;
    }
}
