namespace Whisko;

/// <summary>Numbers for requests, shared by all clients of the program. The small ones, which take one byte, go round.</summary>
static class IdPool
{
    const int InitialMaxId = 128;
    static readonly Lock Gate = new();
    static readonly Queue<int> Free = new(Enumerable.Range(1, InitialMaxId - 1));
    static int _tmpId = InitialMaxId;

    public static int Borrow()
    {
        lock (Gate)
        {
            if (Free.TryDequeue(out var id))
                return id;
            _tmpId++;
            return _tmpId == 0 ? _tmpId = InitialMaxId : _tmpId;
        }
    }

    public static void Return(int id)
    {
        if (id is > 0 and < InitialMaxId)
            lock (Gate)
                Free.Enqueue(id);
    }
}
