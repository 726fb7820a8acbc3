/*
 * Opens and closes the pause window by button or Escape and holds Clock.Scale at 0 in between.
 * _popup.Active is the state: it turns true at once in Open but false only when the closing tween
 * is done, and time runs on from that moment. The tweens go by real time because the clock stands
 * still.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Holds the meadow's time, and shows the way on. Escape opens and closes it too.</summary>
public sealed partial class MeadowPause : Component
{
    private const float OpenTime = 0.35f, CloseTime = 0.15f; // s

    private readonly Widget _popup;
    private readonly Group _shade = new() { Alpha = 0 };

    public MeadowPause() => _popup = Popup(Close);

    protected override void Created()
    {
        Node.Add(new Widget("_btnPause", 1776, 22, 118, 106) { new Image(Art.ButtonBlue, Fill.Sliced), new Button(Open), Icon(Art.IconPause, 72) });
        Node.Add(new Widget("BG", Anchor.Fill) { _shade, new Image { Tint = Colour.Of("#2B2966CC") } });
        Node.Add(_popup);
        Node.Child("BG")!.Active = _popup.Active = false;
    }

    protected override void Frame()
    {
        if (!Input.WentDown(KeyCode.Escape)) return;
        if (_popup.Active) Close();
        else Open();
    }

    private void Open()
    {
        // Also true while the window closes, so the pause button can't reopen it before the
        // closing is over.
        if (_popup.Active) return;
        Clock.Scale = 0;
        Node.Child("BG")!.Active = _popup.Active = true;
        Node.KillTweens();
        _popup.KillTweens();
        _popup.Scale = new(0.6f);
        _popup.ScaleTo(1, OpenTime).Eased(Eases.OutBack).InRealTime();
        _shade.FadeTo(1, OpenTime).InRealTime();
    }

    private void Close()
    {
        // Ends an opening still under way, or an earlier closing when Escape comes twice, so that
        // one tween moves the scale.
        _popup.KillTweens();
        _shade.FadeTo(0, CloseTime).InRealTime();
        _popup.ScaleTo(0.6f, CloseTime).Eased(Eases.InQuad).InRealTime().OnDone(() =>
        {
            Node.Child("BG")!.Active = _popup.Active = false;
            Clock.Scale = 1;
        });
    }
}
