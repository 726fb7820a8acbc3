namespace WildFive;

/// <summary>Closes by itself after a time.</summary>
public class TimeOutPopup : PopupBehaviour
{
    private float _timeOut; // s
    private Action? _updateCallback;
    private Action _finishCallback = Statics.DefaultCallback;
    private Tween? _timeOutTween;

    /// <summary>Right after it was opened.</summary>
    /// <param name="updateCallback">At every update of the wait, for a number that counts down.</param>
    public void Init(float timeOut, Action? updateCallback, Action finishCallback) =>
        (_timeOut, _updateCallback, _finishCallback) = (timeOut, updateCallback, finishCallback);

    /// <summary>Whoever closed it earlier does not hear that it ran out.</summary>
    public override void Close()
    {
        _timeOutTween.SafeKill();
        base.Close();
    }

    protected override void OnPopupShow()
    {
        base.OnPopupShow();
        _timeOutTween = Node.After(_timeOut, FinishTimeoutPopup, realTime: true);
        if (_updateCallback != null) _timeOutTween?.OnUpdated(_updateCallback);
    }

    private void FinishTimeoutPopup()
    {
        Close();
        _finishCallback();
    }
}
