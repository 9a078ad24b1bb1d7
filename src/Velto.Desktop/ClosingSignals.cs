using System.Runtime.InteropServices;

namespace Velto.Desktop;

/// <summary>Ctrl+C, a closed terminal and the end of the session close the game as its window does. Whoever insists ends it at once.</summary>
/// <remarks>Windows ends the program as soon as it has heard of a closed terminal, so the answer waits until this is disposed: last of all.</remarks>
sealed class ClosingSignals : IDisposable
{
    readonly ManualResetEventSlim _isOver = new();
    readonly PosixSignalRegistration[] _signals;
    volatile Engine? _engine;

    public ClosingSignals() =>
        _signals = [
            PosixSignalRegistration.Create(PosixSignal.SIGINT, Close),
            PosixSignalRegistration.Create(PosixSignal.SIGHUP, Close),
            PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close),
        ];

    /// <summary>Until then a signal ends the program.</summary>
    public void Follow(Engine engine) => _engine = engine;

    void Close(PosixSignalContext context)
    {
        if (_engine is not { IsStopping: false } engine)
            return;
        context.Cancel = true;
        engine.Stop();
        _isOver.Wait();
    }

    public void Dispose()
    {
        _isOver.Set();
        foreach (var signal in _signals)
            signal.Dispose();
    }
}
