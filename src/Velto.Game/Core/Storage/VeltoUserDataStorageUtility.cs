namespace Velto;

/// <summary>What the game remembers on this machine, by key.</summary>
public static class VeltoUserDataStorageUtility
{
    public static void SaveStorage<T>(VeltoUserDataStorageKey key, T value) =>
        DataStorageUtils.SaveStorage(StorageSpace.USER, key.ToString(), value);

    public static void SaveStorage<T>(VeltoMachineStorageKey key, T value) =>
        DataStorageUtils.SaveStorage(StorageSpace.USER, key.ToString(), value);

    public static void SaveStorage<T>(VeltoUserPersistentDataStorageKey key, T value, Func<T, byte[]>? serializer = null) =>
        DataStorageUtils.SaveStorage(StorageSpace.USER_PERSISTENT, key.ToString(), value, serializer);

    public static T? GetStorage<T>(VeltoUserDataStorageKey key) => DataStorageUtils.GetStorage<T>(StorageSpace.USER, key.ToString());

    public static T? GetStorage<T>(VeltoMachineStorageKey key) => DataStorageUtils.GetStorage<T>(StorageSpace.USER, key.ToString());

    public static T? GetStorage<T>(VeltoUserPersistentDataStorageKey key, Func<byte[], T>? deserializer = null) =>
        DataStorageUtils.GetStorage(StorageSpace.USER_PERSISTENT, key.ToString(), deserializer);

    public static void DeleteStorage(VeltoUserDataStorageKey key) => DataStorageUtils.DeleteStorage(StorageSpace.USER, key.ToString());

    /// <summary>The whispers are kept by the chat, in files of its own.</summary>
    public static void DeletePersistentStorage(VeltoUserPersistentDataStorageKey key)
    {
        if (key == VeltoUserPersistentDataStorageKey.WHISPER_ROOM)
            OutGameChatWork.RemoveWhispeData();
        else
            DataStorageUtils.DeleteStorage(StorageSpace.USER_PERSISTENT, key.ToString());
    }

    /// <summary>Forgets the account. The machine's settings lie in the same folder and stay.</summary>
    public static void DeleteAllStorage() =>
        DataStorageUtils.DeleteStorage(StorageSpace.USER, [.. Enum.GetNames<VeltoUserDataStorageKey>()]);

    /// <summary>When another account has played last, its memories are put aside until it comes back.</summary>
    public static void UseMemoriesOf(string account)
    {
        var last = GetStorage<string>(VeltoUserDataStorageKey.USER_ID);
        if (last == account)
            return;
        var memories = Enum.GetNames<VeltoUserDataStorageKey>();
        if (!string.IsNullOrEmpty(last))
            foreach (var memory in memories)
                DataStorageUtils.CopyStorage(StorageSpace.USER, memory, $"{memory} {last}");
        foreach (var memory in memories)
            DataStorageUtils.CopyStorage(StorageSpace.USER, $"{memory} {account}", memory);
    }

    public static string MakePersistentStoragePath(string fileName) =>
        DataStorageUtils.MakeStorageFilePath(StorageSpace.USER_PERSISTENT, fileName);

    public static string GetPersistentStorageDir() => DataStorageUtils.MakeStorageDirPath(StorageSpace.USER_PERSISTENT);
}
