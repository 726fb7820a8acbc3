/*
 * Builds lazy sequences that yield a single wait: nothing runs until a caller steps through one,
 * and the callback runs only when a second element is asked for.
 */
namespace WildFive;

/// <summary>Routines that wait and then call back.</summary>
public static class WaitRoutines
{
    public static IEnumerable<Wait> WaitSeconds(float time, Callback? callback) => Then(Wait.Seconds(time), callback);
    public static IEnumerable<Wait> WaitEndOfFrame(Callback? callback) => Then(Wait.FrameEnd, callback);
    public static IEnumerable<Wait> WaitFixedStep(Callback? callback) => Then(Statics.FixedStepWait, callback);

    private static IEnumerable<Wait> Then(Wait wait, Callback? callback)
    {
        yield return wait;
        callback?.Invoke();
    }
}
