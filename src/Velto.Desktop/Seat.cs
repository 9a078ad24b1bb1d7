using System.Collections.Concurrent;
using System.Runtime.ExceptionServices;

namespace Velto.Desktop;

/// <summary>One player's place in a scripted game. An engine belongs to its thread, so each seat has one; only one of them runs at a time.</summary>
sealed class Seat : IDisposable
{
    [ThreadStatic]
    static Seat? _here;
    readonly BlockingCollection<Action> _orders = [];
    readonly Thread _thread;
    readonly bool _isBorrowed;

    /// <param name="onThisThread">The first seat lives with whoever plays the script; a real window wants that.</param>
    public Seat(string name, string storage, bool onThisThread)
    {
        Name = name;
        Storage = storage;
        _isBorrowed = onThisThread;
        _thread = onThisThread ? Thread.CurrentThread : new(Serve) { Name = name, IsBackground = true };
        if (onThisThread)
            _here = this;
        else
            _thread.Start();
    }

    public string Name { get; }
    public string Storage { get; }
    public Server.PlayerStart Start { get; init; }

    public PopupWatch Popups { get; } = new();

    /// <summary>None while his game is closed.</summary>
    public Engine? Engine { get; set; }

    /// <summary>The seat whose thread this is.</summary>
    public static Seat? Here => _here;

    /// <summary>Does it on this seat's thread and waits. Meanwhile the caller's own seat goes on taking orders, so they may nest.</summary>
    public void Do(Action action)
    {
        if (Thread.CurrentThread == _thread)
        {
            action();
            return;
        }
        var caller = _here ?? throw new InvalidOperationException("Only the thread that made the game may play it.");
        ExceptionDispatchInfo? fault = null;
        var isDone = false;
        _orders.Add(() =>
        {
            try
            {
                action();
            }
            catch (Exception thrown)
            {
                fault = ExceptionDispatchInfo.Capture(thrown);
            }
            caller._orders.Add(() => isDone = true);
        });
        while (!isDone)
            caller._orders.Take()();
        fault?.Throw();
    }

    public void Close()
    {
        Do(() => Engine?.Dispose());
        Engine = null;
    }

    void Serve()
    {
        _here = this;
        foreach (var order in _orders.GetConsumingEnumerable())
            order();
    }

    public void Dispose()
    {
        Close();
        _orders.CompleteAdding();
        if (_isBorrowed)
            _here = null;
        else
            _thread.Join();
    }
}
