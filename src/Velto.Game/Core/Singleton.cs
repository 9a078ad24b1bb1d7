namespace Velto;

/// <summary>Base of managers of which one lives in a running game, reached as <c>TheManager.Instance</c>.</summary>
public abstract class Singleton<T> : Component
    where T : Singleton<T>
{
    // A game lives on one thread, so that several can run side by side.
    [ThreadStatic]
    static T? _instance;

    /// <summary>Null before it wakes and after it is destroyed.</summary>
    public static T Instance => _instance!;

    /// <summary>The same, with an error in the log while there is none.</summary>
    protected static T? Expected
    {
        get
        {
            if (_instance.Live is null)
                Log.Error($"{typeof(T).Name} Instance don't exist in Hierarchy Browser.");
            return _instance.Live;
        }
    }

    /// <summary>Whether its object outlives changes of the scene.</summary>
    protected virtual bool IsDontDestroyOnLoad => false;

    protected sealed override void OnWake()
    {
        if (_instance == null)
        {
            _instance = (T)this;
            // Not now: the tree that is waking must not change under the engine.
            if (IsDontDestroyOnLoad)
                Engine.Current.Post(() => Object.Parent = Engine.Current.Root);
        }
        else
            Object.Destroy();
        AfterAwake();
    }

    protected sealed override void OnDestroyed()
    {
        if (ReferenceEquals(_instance, this))
            _instance = null;
        AfterDestroy();
    }

    protected virtual void AfterAwake() { }

    protected virtual void AfterDestroy() { }
}
