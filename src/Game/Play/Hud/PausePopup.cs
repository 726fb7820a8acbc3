/*
 * Keeps the game paused while the popup is open: Created broadcasts PauseGame with true, Close
 * with false, and MainGameUI reacts to both. Resume closes the popup, while the map button asks
 * first and then leaves the stage. InitTransitionTween lays the opening out on
 * _transitionSequence, and Close does nothing while that is playing.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Holds the stage while it is open, and knows the way out.</summary>
public sealed partial class PausePopup : PopupBehaviour
{
    private const float TransitionDuration = 0.2f, TitleFall = 700, PanelWithoutMap = 150; // s; units
    private const string Question = "Are you sure you want to quit?\n Current progress will be lost.";

    public override Button WayOn => _btnResume;

    public static PausePopup? Create(Node parent) => PopupHelper.Open<PausePopup>(Templates.PausePopup, parent);

    public override void Close()
    {
        if (_transitionSequence.Playing) return;
        base.Close();
        Messenger.Broadcast(EventID.PauseGame, false);
    }

    protected override void Created()
    {
        // Without the map button the panel shrinks from 800 to 650. The opening takes the panel's
        // size as its goal, so the cut has to come before it is laid out.
        if (GamePrefs.UnlockShop <= 0)
        {
            _btnStageSelection.Node.Active = false;
            _panelTransform.Size -= new Vector2(0, PanelWithoutMap);
        }
        base.Created();
        Messenger.Broadcast(EventID.PauseGame, true);
        _txtStage.Text = string.Format(null, StageMenu.StageStringFormat, GamePrefs.CurrentZone, GamePrefs.CurrentStage).ToUpperInvariant();
        _btnResume.Clicked += Close;
        _btnStageSelection.Clicked += Quit;
        // Goes by number alone: a count of 2 lights the first two stars.
        for (var i = 0; i < _stars.Length; i++) _stars[i].Active = i < Star.CollectedStarFlag.Count();
    }

    // The title falls in, the panel unrolls, and the buttons come out from under the first one.
    protected override void InitTransitionTween()
    {
        var title = _txtStage.Node.Parent!;
        var place = title.LocalPosition;
        title.LocalPosition += new Vector3(0, TitleFall, 0);
        _transitionSequence.At(0, title.MoveLocalTo(place, TransitionDuration));
        // All three start at Resume's place and end at their own. Build adds Resume after them, so
        // it hides them at the start.
        foreach (var button in new[] { _btnSound.Node, _btnMusic.Node, _btnStageSelection.Node })
        {
            var own = button.LocalPosition;
            button.LocalPosition = _btnResume.Node.LocalPosition;
            _transitionSequence.At(0, button.MoveLocalTo(own, TransitionDuration));
        }
        var size = _panelTransform.Size;
        // One argument fills both parts of the vector, so the panel starts as a square of 600 by
        // 600 and grows to its full height.
        _panelTransform.Size = new(size.X);
        _transitionSequence.At(0, _panelTransform.SizeTo(size, TransitionDuration));
    }

    protected override void OnClickPopupBackground() { }

    private void Quit()
    {
        if (!_btnStageSelection.Node.ActiveInTree) return;
        // On no, nothing happens and the pause goes on. On yes, the game is told to quit before
        // the map is loaded.
        MessagePopup.CreateConfirm(Question, static yes =>
        {
            if (!yes) return;
            MainGame.Instance?.OnQuit();
            TransitionManager.LoadStageSelection();
        }, isPriorityOK: true);
    }
}
