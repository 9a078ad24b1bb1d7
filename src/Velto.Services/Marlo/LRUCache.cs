namespace Marlo;

/// <summary>Keeps the entries used last; tells about each one that it gives up.</summary>
[Spare]
public class LRUCache<TKey, TValue>
    where TKey : notnull
{
    Dictionary<TKey, LinkedListNode<(TKey Key, TValue Value)>> _entries = [];
    readonly LinkedList<(TKey Key, TValue Value)> _recent = []; // used last at the head
    readonly Stack<LinkedListNode<(TKey Key, TValue Value)>> _recycleNode = [];
    Action<TValue>? _onRemoveCache;

    public LRUCache()
        : this(16, null) { }

    public LRUCache(int capacity, Action<TValue>? onRemoveCache) => Init(capacity, onRemoveCache);

    public int Capacity { get; private set; }
    public int Count => _entries.Count;

    public virtual void Init(int capacity, Action<TValue>? onRemoveCache)
    {
        if (capacity < 1)
            throw new ArgumentOutOfRangeException(nameof(capacity), "Capacity should be greater than zero");
        Capacity = capacity;
        _onRemoveCache = onRemoveCache;
        _entries = new(capacity);
        _recent.Clear();
    }

    /// <summary>A new value for a key that is there replaces the old one without a word.</summary>
    public virtual void Add(TKey key, TValue value)
    {
        if (_entries.TryGetValue(key, out var node))
            _recent.Remove(node);
        else
        {
            while (IsCapacityOver())
                RemoveTail();
            if (!_recycleNode.TryPop(out node))
                node = new((key, value));
            _entries[key] = node;
        }
        node.Value = (key, value);
        _recent.AddFirst(node);
    }

    /// <summary>Reading counts as use.</summary>
    public virtual bool TryGetValue(TKey key, out TValue? value)
    {
        value = default;
        if (!_entries.TryGetValue(key, out var node))
            return false;
        _recent.Remove(node);
        _recent.AddFirst(node);
        value = node.Value.Value;
        return true;
    }

    public virtual void Clear()
    {
        while (_recent.Last is not null)
            RemoveTail();
    }

    public virtual bool IsCapacityOver() => _entries.Count >= Capacity;

    void RemoveTail()
    {
        var node = _recent.Last!;
        var (key, value) = node.Value;
        _recent.Remove(node);
        _entries.Remove(key);
        node.Value = default;
        _recycleNode.Push(node);
        _onRemoveCache?.Invoke(value);
    }
}
