namespace Velto;

/// <summary>Files for which the disk had no room: they wait in memory until it has.</summary>
/// <remarks>None overtakes another: a later file may vouch for an earlier one.</remarks>
sealed class Backlog
{
    readonly OrderedDictionary<string, byte[]> _waiting = [];

    public bool IsEmpty => _waiting.Count == 0;

    public byte[]? Read(string file) => _waiting.GetValueOrDefault(file);

    public void Write(string file, ReadOnlySpan<byte> bytes, bool sure)
    {
        _waiting.Remove(file);
        if (!IsEmpty || !Files.TryReplace(file, bytes, sure))
            _waiting.Add(file, bytes.ToArray());
    }

    /// <summary>A file, or all that lies in a folder.</summary>
    public void Forget(string path)
    {
        foreach (var file in _waiting.Keys.ToArray())
            if (file == path || file.StartsWith(path + Path.DirectorySeparatorChar, StringComparison.Ordinal))
                _waiting.Remove(file);
    }

    public void CatchUp()
    {
        while (!IsEmpty)
        {
            var (file, bytes) = _waiting.GetAt(0);
            try
            {
                if (!Files.TryReplace(file, bytes, sure: false))
                    return;
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Log.Error($"'{file}' can't be written", e);
            }
            _waiting.RemoveAt(0);
        }
    }
}
