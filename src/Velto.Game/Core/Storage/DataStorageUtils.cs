namespace Velto;

/// <summary>Keeps small records on this machine, each in a file of its own. What can't be read counts as never written.</summary>
public static class DataStorageUtils
{
    public static string MakeStorageDirPath(StorageSpace space) =>
        Path.Combine(Engine.Current.Settings.Storage ?? "", "data", MD5.Hash(space.ToString()));

    public static string MakeStorageFilePath(StorageSpace space, string key) => Path.Combine(MakeStorageDirPath(space), MD5.Hash(key));

    public static void DeleteStorage(StorageSpace space, string key) =>
        Guard("strage delete failler! : ", () => Files.Delete(MakeStorageFilePath(space, key)));

    public static void DeleteStorage(StorageSpace space, List<string> keys)
    {
        foreach (var key in keys)
            DeleteStorage(space, key);
    }

    public static void DeleteStorage(StorageSpace space) =>
        Guard("strage delete failler! : ", () => Files.DeleteFolder(MakeStorageDirPath(space)));

    public static void SaveStorage<T>(StorageSpace space, string key, T data, Func<T, byte[]>? serializer = null) =>
        Guard(
            "SaveStrage Exception : ",
            () =>
                Files.Write(
                    MakeStorageFilePath(space, key),
                    serializer is null ? BinaryUtils.Serialize(data) : serializer(data),
                    sure: false
                )
        );

    /// <summary>Where there is nothing to copy, nothing is left of the other either.</summary>
    public static void CopyStorage(StorageSpace space, string from, string to) =>
        Guard(
            "CopyStorage Exception : ",
            () =>
            {
                if (Files.Read(MakeStorageFilePath(space, from)) is { } bytes)
                    Files.Write(MakeStorageFilePath(space, to), bytes, sure: false);
                else
                    Files.Delete(MakeStorageFilePath(space, to));
            }
        );

    public static T? GetStorage<T>(StorageSpace space, string key, Func<byte[], T>? deserializer = null)
    {
        try
        {
            return Files.Read(MakeStorageFilePath(space, key)) is not { } bytes ? default
                : deserializer is null ? BinaryUtils.Deserialize<T>(bytes)
                : deserializer(bytes);
        }
        catch (Exception e)
        {
            Log.Warn($"The stored record '{key}' can't be read and counts as none: {e.Message}");
            return default;
        }
    }

    internal static void Guard(string message, Action work)
    {
        try
        {
            work();
        }
        catch (Exception e)
        {
            Log.Error(message + e.Message);
        }
    }
}
