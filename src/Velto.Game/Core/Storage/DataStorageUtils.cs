namespace Velto;

/// <summary>Keeps small records on this machine, each in a file of its own. What can't be read counts as never written.</summary>
public static class DataStorageUtils
{
    public static string MakeStorageDirPath(StorageSpace space) => Path.Combine(Files.Folder, "data", MD5.Hash(space.ToString()));
    public static string MakeStorageFilePath(StorageSpace space, string key) => Path.Combine(MakeStorageDirPath(space), MD5.Hash(key));

    public static void DeleteStorage(StorageSpace space, string key) => Guard("strage delete failler! : ", () => File.Delete(MakeStorageFilePath(space, key)), space);

    public static void DeleteStorage(StorageSpace space, List<string> keys)
    {
        foreach (var key in keys) DeleteStorage(space, key);
    }

    public static void DeleteStorage(StorageSpace space) => Guard("strage delete failler! : ", () => Directory.Delete(MakeStorageDirPath(space), recursive: true), space);

    public static void SaveStorage<T>(StorageSpace space, string key, T data, Func<T, byte[]>? serializer = null) => Guard("SaveStrage Exception : ", () =>
    {
        var bytes = serializer is null ? BinaryUtils.Serialize(data) : serializer(data);
        Directory.CreateDirectory(MakeStorageDirPath(space));
        // Written beside the old file first, so that a crash leaves one of the two whole.
        var path = MakeStorageFilePath(space, key);
        File.WriteAllBytes(path + ".new", bytes);
        File.Move(path + ".new", path, overwrite: true);
    });

    public static T? GetStorage<T>(StorageSpace space, string key, Func<byte[], T>? deserializer = null)
    {
        var path = MakeStorageFilePath(space, key);
        if (!File.Exists(path)) return default;
        try
        {
            var bytes = File.ReadAllBytes(path);
            return deserializer is null ? BinaryUtils.Deserialize<T>(bytes) : deserializer(bytes);
        }
        catch (Exception e)
        {
            Log.Warn($"The stored record '{key}' can't be read and counts as none: {e.Message}");
            return default;
        }
    }

    static void Guard(string message, Action work, StorageSpace? existing = null)
    {
        if (existing is { } space && !Directory.Exists(MakeStorageDirPath(space))) return;
        try { work(); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or NotSupportedException) { Log.Error(message + e.Message); }
    }
}
