namespace Velto.Tests;

/// <summary>Base of tests that need an engine: each test gets a fresh one, and an error in the log fails it.</summary>
public abstract class EngineTest : IDisposable
{
    [ThreadStatic]
    static Engine? _unfinished;
    readonly int _thread = Environment.CurrentManagedThreadId; // tests run side by side and share the log
    readonly List<string> _errors = [];

    protected EngineTest()
    {
        _unfinished?.Dispose(); // when a constructor fails, nobody disposes of the test
        GameRandom.Seed(1);
        // A test without services finds none: at the usual address another test's may live.
        if (DeploymentSettings.Get("BASE_URL", "") == "")
            DeploymentSettings.Use("BASE_URL", "http://127.0.0.1:9");
        Engine = _unfinished = new(Settings);
        Log.Written += Heard;
    }

    protected Engine Engine { get; }
    protected virtual EngineSettings Settings => new();

    /// <summary>The next error that the log got; a test that provokes one takes it with this.</summary>
    protected string TakeError()
    {
        Assert.NotEmpty(_errors);
        var first = _errors[0];
        _errors.RemoveAt(0);
        return first;
    }

    /// <summary>An object with a component of that class, in the current scene.</summary>
    protected static T Place<T>()
        where T : Component, new() => new SceneObject(typeof(T).Name).Add<T>();

    protected static void Near(float expected, float actual) => Assert.InRange(actual, expected - 0.011f, expected + 0.011f);

    /// <summary>Bytes that this thread allocates in the action, once everything it needs has been made.</summary>
    protected static long Allocated(Action action)
    {
        for (var i = 0; i < 3; i++)
            action();
        var before = GC.GetAllocatedBytesForCurrentThread();
        action();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    /// <summary>Errors that say nothing against the test.</summary>
    protected virtual bool IsExpected(string error) => false;

    void Heard(LogLevel level, string text)
    {
        if (level == LogLevel.Error && !IsExpected(text) && Environment.CurrentManagedThreadId == _thread)
            _errors.Add(text);
    }

    public virtual void Dispose()
    {
        Engine.Dispose();
        _unfinished = null;
        Log.Written -= Heard;
        Leftovers.Forget();
        GC.SuppressFinalize(this);
        Assert.True(_errors.Count == 0, string.Join("\n", _errors));
    }
}
