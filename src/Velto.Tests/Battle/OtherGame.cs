using System.Collections.Concurrent;

namespace Velto.Tests;

/// <summary>A game on a thread of its own, as on another machine. What a test asks of it happens between two of its frames.</summary>
sealed class OtherGame : IDisposable
{
    readonly ConcurrentQueue<Action<Engine>> _asked = [];
    readonly Thread _thread;
    volatile bool _ends;

    /// <summary>What it wrote into the log as errors.</summary>
    public ConcurrentQueue<string> Errors { get; } = [];

    public OtherGame(string name)
    {
        _thread = new(Live) { Name = name, IsBackground = true };
        _thread.Start();
    }

    void Live()
    {
        void Listen(LogLevel level, string text)
        {
            if (level == LogLevel.Error && Thread.CurrentThread == _thread)
                Errors.Enqueue(text);
        }
        Log.Written += Listen;
        using (var engine = new Engine())
            for (; !_ends; Thread.Sleep(1))
            {
                while (_asked.TryDequeue(out var ask))
                    ask(engine);
                engine.Turn();
            }
        Log.Written -= Listen;
    }

    public T Ask<T>(Func<T> question) => Ask(_ => question());

    public void Do(Action action) =>
        Ask(() =>
        {
            action();
            return true;
        });

    /// <summary>Waits while its frames go on.</summary>
    public void Until(Func<bool> condition, string what) =>
        Ask(engine =>
        {
            engine.TurnUntil(condition, $"{what} of {_thread.Name}");
            return true;
        });

    T Ask<T>(Func<Engine, T> question)
    {
        var answer = new TaskCompletionSource<T>();
        _asked.Enqueue(engine =>
        {
            try
            {
                answer.SetResult(question(engine));
            }
            catch (Exception fault)
            {
                answer.SetException(fault);
            }
        });
        return answer.Task.GetAwaiter().GetResult();
    }

    public void Dispose()
    {
        _ends = true;
        _thread.Join();
    }
}
