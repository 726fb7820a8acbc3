namespace WildFive.Engine.Tests;

/// <summary>Writes down what it is told, and can answer one callback with a deed of its own.</summary>
internal sealed class Recorder(List<string> log, string name = "") : Component
{
    public (string Callback, Action<Recorder> Deed)? On { get; init; }

    protected override void Created() => Heard("created");
    protected override void Destroyed() => Heard("destroyed");
    protected override void SwitchedOn() => Heard("on");
    protected override void SwitchedOff() => Heard("off");
    protected override void Started() => Heard("started");
    protected override void Step() => Heard("step");
    protected override void Frame() => Heard("frame");
    protected override void AfterFrame() => Heard("after");

    private void Heard(string callback)
    {
        log.Add(name == "" ? callback : $"{name} {callback}");
        if (On is { } on && on.Callback == callback) on.Deed(this);
    }
}
