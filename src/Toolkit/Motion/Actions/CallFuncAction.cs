namespace WildFive;

/// <summary>Calls back when it is played.</summary>
public sealed class CallFuncAction(Callback? callback) : BaseAction
{
    public static CallFuncAction Create(Callback? callback) => new(callback);

    public override void Play(Node target) => callback?.Invoke();
}
