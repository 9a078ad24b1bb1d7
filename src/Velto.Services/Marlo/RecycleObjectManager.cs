namespace Marlo;

/// <summary>A pool of values that are dear to make.</summary>
[Spare]
public class RecycleObjectManager<T>
{
    readonly List<RecycleObject<T>> _useRecycleObjects = [];
    readonly Queue<RecycleObject<T>> _recyclePool = [];
    int _maxPoolSize;

    /// <summary>Hears of a value that came back and found no room.</summary>
    public event Action<T>? OnCapacityOver;

    /// <param name="maxPoolSize">0 or less: no bound.</param>
    public void Init(int maxPoolSize) => _maxPoolSize = maxPoolSize;

    /// <summary>Lends a value that came back, or a new one.</summary>
    public RecycleObject<T>? Create(Func<T>? createDelegate, Action<T>? releaseDelagate)
    {
        if (createDelegate is null)
            return null;
        if (_recyclePool.TryDequeue(out var lent))
            lent.releaseDeleage = releaseDelagate;
        else
            lent = new(createDelegate(), releaseDelagate);
        lent.OnRelease += ReturnToPool;
        _useRecycleObjects.Add(lent);
        return lent;
    }

    public void ReleaseAll()
    {
        foreach (var lent in _useRecycleObjects.ToArray())
            lent.Release();
    }

    void ReturnToPool(RecycleObject<T> returned)
    {
        if (!_useRecycleObjects.Remove(returned))
            return;
        returned.OnRelease -= ReturnToPool;
        if (_maxPoolSize > 0 && _recyclePool.Count > _maxPoolSize)
            OnCapacityOver?.Invoke(returned.Value);
        else
            _recyclePool.Enqueue(returned);
    }
}
