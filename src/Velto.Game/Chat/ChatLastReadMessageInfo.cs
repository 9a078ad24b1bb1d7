#nullable disable

namespace Velto;

/// <summary>Up to when each conversation has been read, in ticks. Only the two arrays are stored.</summary>
public class ChatLastReadMessageInfo
{
    readonly Dictionary<string, long> _lastReadMessageTimeDic = [];
    public string[] _keys = [];
    public long[] _lastReadMessageTime = [];

    /// <summary>Null when nothing was read yet.</summary>
    public string[] GetKeys() => _lastReadMessageTimeDic.Count == 0 ? null : [.. _lastReadMessageTimeDic.Keys];
    public bool ContainsKey(string key) => !string.IsNullOrEmpty(key) && _lastReadMessageTimeDic.ContainsKey(key);
    public void SetLastReadMessageTime(string key, long time) => _lastReadMessageTimeDic[key] = time;

    /// <summary>0 for an unknown conversation, so that all of it is new.</summary>
    public long GetLastReadMessageTime(string key) => _lastReadMessageTimeDic.GetValueOrDefault(key);
    public bool Remove(string key) => _lastReadMessageTimeDic.Remove(key);

    public void BeforeWriting()
    {
        _keys = [.. _lastReadMessageTimeDic.Keys];
        _lastReadMessageTime = [.. _lastReadMessageTimeDic.Values];
    }

    public void AfterReading()
    {
        if (_keys is not { Length: > 0 }) return;
        foreach (var (key, time) in _keys.Zip(_lastReadMessageTime ?? [])) _lastReadMessageTimeDic[key] = time;
    }
}
