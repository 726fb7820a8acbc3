using System.Runtime.InteropServices;

namespace WildFive.Desktop;

/// <summary>Ctrl+C, a log-off or a shutdown: the game ends as if its window had been closed, and the system waits for it.</summary>
internal sealed class EndRequest : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    private readonly PosixSignalRegistration[] _signals;
    private readonly ManualResetEventSlim _ended = new();
    private volatile bool _came;

    public EndRequest() =>
        _signals = [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, Answer))];

    public bool Came => _came;

    /// <summary>Everything is saved.</summary>
    public void Dispose()
    {
        _ended.Set();
        foreach (var signal in _signals) signal.Dispose();
    }

    // On a thread of its own; once it returns, the system may take the process away.
    private void Answer(PosixSignalContext context)
    {
        (context.Cancel, _came) = (true, true);
        _ended.Wait(Patience);
    }
}
