using System.Buffers.Binary;

namespace Vessa;

/// <summary>One cached file with the time of its last use, which lies beside it once it was used.</summary>
sealed class Storage(string path, int size, DateTime date)
{
    public const string MetaFileName = ".meta";
    const long UtcOfLocal = long.MinValue; // the two highest bits tell how the ticks below them are meant

    Task _writing = Task.CompletedTask;

    public string Path => path;
    public string FileName => System.IO.Path.GetFileName(path);
    public int Size => size;
    public DateTime Date { get; private set; } = date;

    /// <summary>In use: must not be deleted.</summary>
    public bool IsLocked { get; set; }

    /// <summary>Dates it now, and writes that down in the background.</summary>
    public void Use()
    {
        Date = DateTime.Now;
        if (!_writing.IsCompleted)
            return;
        _writing = Task.Run(() =>
        {
            if (WriteMeta(System.IO.Path.GetDirectoryName(path)!, Date) is { } error)
                Velto.Log.Warn($"Vessa/Storage: Error occured while writing meta: path={path}, err={error}"); // it only goes earlier when space is short
        });
    }

    /// <summary>Whoever deletes the folder must not meet a new file in it.</summary>
    public void EndWriting() => _writing.Wait();

    static Error? WriteMeta(string folder, DateTime date)
    {
        var bytes = new byte[sizeof(long)];
        BinaryPrimitives.WriteInt64LittleEndian(bytes, date.ToUniversalTime().Ticks | UtcOfLocal);
        return FileUtil.WriteAllBytes(System.IO.Path.Combine(folder, MetaFileName), bytes);
    }

    /// <summary>None when it can't be read or is damaged.</summary>
    public static DateTime? ReadMeta(string metaPath)
    {
        Span<byte> bytes = stackalloc byte[sizeof(long)];
        try
        {
            using var file = File.OpenHandle(metaPath, share: FileShare.ReadWrite);
            if (RandomAccess.Read(file, bytes, 0) < bytes.Length)
                return null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return null; // another program holds it
        }
        var value = BinaryPrimitives.ReadInt64LittleEndian(bytes);
        var ticks = value & 0x3FFF_FFFF_FFFF_FFFF;
        if (ticks > DateTime.MaxValue.Ticks)
            return null;
        return value < 0 ? new DateTime(ticks, DateTimeKind.Utc).ToLocalTime() : new DateTime(ticks);
    }
}
