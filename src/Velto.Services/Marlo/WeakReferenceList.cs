using System.Collections;

namespace Marlo;

/// <summary>A list that doesn't keep its members alive. A member that is gone counts as null until <see cref="RemoveNullValue"/>.</summary>
[Spare]
public class WeakReferenceList<T> : IEnumerable<T?>
    where T : class
{
    readonly List<WeakReference> _list = [];

    public int Count => _list.Count;

    public void Add(T? value)
    {
        if (value is not null)
            _list.Add(new(value));
    }

    public T? Find(Predicate<T?> match) => this.FirstOrDefault(value => match(value));

    public bool Remove(T? value)
    {
        var index = value is null ? -1 : _list.FindIndex(reference => ReferenceEquals(reference.Target, value));
        if (index >= 0)
            _list.RemoveAt(index);
        return index >= 0;
    }

    public void RemoveAt(int index) => _list.RemoveAt(index);

    public void Clear() => _list.Clear();

    public int RemoveAll(Predicate<T?>? match) => match is null ? 0 : _list.RemoveAll(reference => match(reference.Target as T));

    public int RemoveNullValue() => _list.RemoveAll(static reference => !reference.IsAlive);

    public virtual IEnumerator<T?> GetEnumerator() => _list.Select(static reference => reference.Target as T).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
