using System.Text.Json;

namespace Velto;

/// <summary>Up to which moment, in ticks of UTC, the player has read each talk. A key is a topic or the partner of a whisper.</summary>
/// <remarks>It belongs to his account, of which one machine may have several.</remarks>
public sealed class ChatLastReadMessageInfo
{
    const VeltoUserPersistentDataStorageKey KEY = VeltoUserPersistentDataStorageKey.CHAT_LAST_READ_MESSAGE_TIME;

    sealed record Stored(string[]? _keys, long[]? _lastReadMessageTime);

    readonly Dictionary<string, long> _lastReadMessageTimeDic = [];

    static string Name => $"{KEY} {OutGameChatWork.GetMyUserId()}";

    public static ChatLastReadMessageInfo Load() =>
        DataStorageUtils.GetStorage(StorageSpace.USER_PERSISTENT, Name, Read)
        ?? VeltoUserDataStorageUtility.GetStorage(KEY, ReadLocalTimes)
        ?? new();

    public void Save() =>
        DataStorageUtils.SaveStorage(
            StorageSpace.USER_PERSISTENT,
            Name,
            new Stored([.. _lastReadMessageTimeDic.Keys], [.. _lastReadMessageTimeDic.Values]),
            static stored => JsonSerializer.SerializeToUtf8Bytes(stored)
        );

    public string[]? GetKeys() => _lastReadMessageTimeDic.Count == 0 ? null : [.. _lastReadMessageTimeDic.Keys];

    public bool ContainsKey(string? key) => !string.IsNullOrEmpty(key) && _lastReadMessageTimeDic.ContainsKey(key);

    public void SetLastReadMessageTime(string key, long time) => _lastReadMessageTimeDic[key] = time;

    public long GetLastReadMessageTime(string key) => _lastReadMessageTimeDic.GetValueOrDefault(key);

    public bool Remove(string key) => _lastReadMessageTimeDic.Remove(key);

    static ChatLastReadMessageInfo Read(byte[] json)
    {
        var stored = JsonSerializer.Deserialize<Stored>(json);
        var info = new ChatLastReadMessageInfo();
        foreach (var (key, time) in (stored?._keys ?? []).Zip(stored?._lastReadMessageTime ?? []))
            info.SetLastReadMessageTime(key, time);
        return info;
    }

    // Older games kept the marks of the whole machine, by the clock on the wall.
    static ChatLastReadMessageInfo ReadLocalTimes(byte[] json)
    {
        var info = Read(json);
        foreach (var (key, time) in info._lastReadMessageTimeDic.ToArray())
            info.SetLastReadMessageTime(key, DateUtils.FromLocal(new(time)).Ticks);
        return info;
    }
}
