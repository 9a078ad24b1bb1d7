namespace Velto;

/// <summary>List that grows at both ends without moving its elements, such as the messages of a chat.</summary>
public class CircularBuffer<T> : IEnumerable<T>
{
    T[] data;
    int top,
        bottom,
        mask; // one slot always stays free, so that a full buffer differs from an empty one

    public CircularBuffer()
        : this(256) { }

    public CircularBuffer(int capacity)
    {
        data = new T[Math.Max(2, Pow2((uint)Math.Max(1, capacity)))];
        mask = data.Length - 1;
    }

    public static int Pow2(uint n) => (int)BitOperations.RoundUpToPowerOf2(n);

    public int Count => (bottom - top) & mask;

    /// <summary>From the front; the index isn't checked against <see cref="Count"/>.</summary>
    public T this[int i]
    {
        get => data[(top + i) & mask];
        set => data[(top + i) & mask] = value;
    }

    public void Insert(int i, T elem)
    {
        GrowWhenFull();
        if (i < Count / 2)
        {
            top = (top - 1) & mask;
            for (var j = 0; j < i; j++)
                this[j] = this[j + 1];
        }
        else
        {
            bottom = (bottom + 1) & mask;
            for (var j = Count - 1; j > i; j--)
                this[j] = this[j - 1];
        }
        this[i] = elem;
    }

    public void InsertFirst(T elem)
    {
        GrowWhenFull();
        top = (top - 1) & mask;
        data[top] = elem;
    }

    public void InsertLast(T elem)
    {
        GrowWhenFull();
        data[bottom] = elem;
        bottom = (bottom + 1) & mask;
    }

    public void Erase(int i)
    {
        for (; i < Count - 1; i++)
            this[i] = this[i + 1];
        EraseLast();
    }

    public void EraseFirst() => top = (top + 1) & mask;

    public void EraseLast() => bottom = (bottom - 1) & mask;

    public void Clear()
    {
        top = bottom = 0;
        Array.Clear(data);
    }

    public IEnumerator<T> GetEnumerator()
    {
        for (var i = 0; i < Count; i++)
            yield return this[i];
    }

    System.Collections.IEnumerator System.Collections.IEnumerable.GetEnumerator() => GetEnumerator();

    void GrowWhenFull()
    {
        if (Count < mask)
            return;
        var larger = new T[data.Length * 2];
        var count = 0;
        foreach (var elem in this)
            larger[count++] = elem;
        data = larger;
        top = 0;
        bottom = count;
        mask = larger.Length - 1;
    }
}
