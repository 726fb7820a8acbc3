namespace WildFive;

/// <summary>A state of a hand-written state machine. Its owner leaves the old one before he enters the new one.</summary>
public sealed class BaseState(Callback enter, Callback update, Callback exit)
{
    public void Enter() => enter();
    public void Update() => update();
    public void Exit() => exit();
}
