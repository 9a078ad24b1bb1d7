namespace Velto;

/// <summary>Which places of the lobby's grid are taken, so that nobody stands in somebody else.</summary>
public class GuildLobbyPositionLock(Vector2 grid)
{
    readonly List<List<PositionLock>> _lockMap =
    [
        .. Enumerable.Range(0, (int)grid.X).Select(_ => Enumerable.Range(0, (int)grid.Y).Select(static _ => new PositionLock()).ToList()),
    ];

    PositionLock? At(int x, int y) => _lockMap.GetSafeValue(x).GetSafeValue(y);

    public bool CanLock(int x, int y) => At(x, y) is { CanLock: true };

    public bool Lock(int x, int y) => At(x, y)?.Lock() ?? false;

    public void Unlock(int x, int y) => At(x, y)?.Unlock();

    /// <summary>Column by column.</summary>
    public List<Vector2> GetUnlockedPositionList()
    {
        List<Vector2> free = [];
        for (var x = 0; x < _lockMap.Count; x++)
        for (var y = 0; y < _lockMap[x].Count; y++)
            if (_lockMap[x][y].CanLock)
                free.Add(new(x, y));
        return free;
    }

    /// <summary>One place.</summary>
    public class PositionLock
    {
        bool _isLocked;

        public bool IsLocked => _isLocked;
        public bool CanLock => !_isLocked;

        public bool Lock()
        {
            if (_isLocked)
                return false;
            _isLocked = true;
            return true;
        }

        public void Unlock() => _isLocked = false;
    }
}
