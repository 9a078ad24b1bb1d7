namespace QVX;

/// <summary>Answers on their way to the game: queued on any thread, run once a frame on the scene's.</summary>
sealed class CallbackPool
{
    readonly Queue<Action> _pool = new(32);

    public void AddToPool(Action callback)
    {
        lock (_pool)
            _pool.Enqueue(callback);
    }

    /// <summary>An answer that a callback causes at once runs in the same pass.</summary>
    public void CallAll()
    {
        while (Next() is { } callback)
        {
            try
            {
                callback();
            }
            catch (Exception e)
            {
                Log.Error("An answer of the base SDK failed", e);
            }
        }
    }

    Action? Next()
    {
        lock (_pool)
            return _pool.TryDequeue(out var callback) ? callback : null;
    }
}
