using System.Numerics;

namespace WildFive.Engine;

/// <summary>A value of up to four numbers on its way to an end. Where it starts is read when it first runs.</summary>
internal sealed class Change : Tween
{
    private readonly Func<Vector4> _read;
    private readonly Action<Vector4> _write;
    private readonly Func<Vector4, Vector4, float, Vector4> _path;
    private Vector4 _start, _end;
    private bool _startKnown;

    public Change(Thing? mover, Func<Vector4> read, Action<Vector4> write, Vector4 end, float seconds, Func<Vector4, Vector4, float, Vector4>? path = null)
        : base(seconds)
    {
        (Mover, _read, _write, _end) = (mover, read, write, end);
        _path = path ?? Vector4.Lerp;
    }

    private protected override void Show(long from, bool forwards, bool aloud)
    {
        if (!_startKnown) FindStart();
        _write(_path(_start, _end, Way(from, forwards)));
    }

    private void FindStart()
    {
        _start = _read();
        if (IsRelative) _end += _start;
        _startKnown = true;
    }
}
