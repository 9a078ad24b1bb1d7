using Whisko.Transport;

namespace Whisko;

/// <summary>Chat messages by topic or partner, the oldest first, and only the newest of each when there is a bound.</summary>
[Spare]
public class MessageDictionary<T> : Dictionary<string, List<T>>
    where T : IMessage, new()
{
    /// <summary>0 or less: no bound.</summary>
    public int CapacityPerTopic { get; private set; }

    /// <summary>None when nothing is kept under the key.</summary>
    public List<T>? TryGetValue(string key) => this.GetValueOrDefault(key);

    public void Add(T message)
    {
        if (!TryGetValue(message.Key, out var messages))
            this[message.Key] = messages = [];
        messages.Add(message);
        Trim(messages, CapacityPerTopic);
    }

    public void Merge(IReadOnlyDictionary<string, List<T>> others)
    {
        foreach (var (key, more) in others)
            if (TryGetValue(key, out var messages))
                messages.AddRange(more);
            else
                this[key] = more;
        CheckCapacity();
    }

    /// <summary>Adds what was backed up; the files' names are the keys.</summary>
    public async Routine LoadFromDirectory(string path)
    {
        if (Directory.Exists(path))
            Merge(await MessageBackupUtil.ReadFromDirectoryAsync<T>(path));
    }

    public void SetIsSelf(string userId)
    {
        foreach (var message in Values.SelectMany(static messages => messages))
            message.SetIsSelf(userId);
    }

    public void SetCapacityPerTopic(int capacity)
    {
        CapacityPerTopic = capacity;
        CheckCapacity();
    }

    public void CheckCapacity() => CheckCapacity(CapacityPerTopic);

    public void CheckCapacity(int capacity)
    {
        foreach (var messages in Values)
            Trim(messages, capacity);
    }

    static void Trim(List<T> messages, int capacity)
    {
        if (capacity > 0 && messages.Count > capacity)
            messages.RemoveRange(0, messages.Count - capacity);
    }
}
