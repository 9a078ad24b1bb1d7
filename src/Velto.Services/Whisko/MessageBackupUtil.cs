using Google.Protobuf;

namespace Whisko;

/// <summary>Keeps chat messages in files: one after the other, the oldest first, each behind its length.</summary>
public static class MessageBackupUtil
{
    public static void WriteToFile<T>(string path, IEnumerable<T> messages)
        where T : Transport.IMessage
    {
        using var bytes = new MemoryStream();
        foreach (var message in messages)
            message.WriteDelimitedTo(bytes);
        Files.Replace(path, bytes.ToArray());
    }

    /// <summary>The messages must not change until it has ended.</summary>
    public static Task WriteToFileAsync<T>(string path, IEnumerable<T> messages)
        where T : Transport.IMessage => Task.Run(() => WriteToFile(path, messages));

    public static void AppendToFile(string path, Transport.IMessage message)
    {
        using var record = new MemoryStream();
        message.WriteDelimitedTo(record);
        using var file = new FileStream(path, FileMode.Append, FileAccess.Write, FileShare.Read);
        file.Write(record.GetBuffer().AsSpan(0, (int)record.Length)); // in one piece, so that two writers can't mix
    }

    public static Task AppendToFileAsync(string path, Transport.IMessage message) => Task.Run(() => AppendToFile(path, message));

    public static List<T> ReadFromFile<T>(string path)
        where T : Transport.IMessage, new() => Read<T>(File.ReadAllBytes(path));

    public static List<T> ReadFromStream<T>(Stream stream)
        where T : Transport.IMessage, new()
    {
        var bytes = new byte[stream.Length - stream.Position];
        stream.ReadExactly(bytes);
        return Read<T>(bytes);
    }

    // A record that was cut short at the end, by a crash for example, is left out.
    static List<T> Read<T>(byte[] bytes)
        where T : Transport.IMessage, new()
    {
        var messages = new List<T>();
        for (var at = 0; at < bytes.Length; )
        {
            int length = 0,
                shift = 0;
            byte part;
            do
            {
                part = bytes[at++];
                length |= (part & 0x7F) << shift;
                shift += 7;
            } while (part >= 0x80 && at < bytes.Length && shift < 35);
            if (length < 0 || length > bytes.Length - at || part >= 0x80)
                break;
            var message = new T();
            message.MergeFrom(bytes.AsSpan(at, length));
            messages.Add(message);
            at += length;
        }
        return messages;
    }

    /// <summary>By the names of the files.</summary>
    public static Dictionary<string, List<T>> ReadFromDirectory<T>(string path)
        where T : Transport.IMessage, new() =>
        Directory.EnumerateFiles(path).ToDictionary(static file => Path.GetFileName(file), ReadFromFile<T>);

    public static Routine<Dictionary<string, List<T>>> ReadFromDirectoryAsync<T>(string path)
        where T : Transport.IMessage, new() => Workers.Run(() => ReadFromDirectory<T>(path));

    public static Routine<List<T>> ReadFromFileAsync<T>(string path)
        where T : Transport.IMessage, new() => Workers.Run(() => ReadFromFile<T>(path));

    /// <summary>Leaves the newest messages.</summary>
    public static void TrimExcess<T>(string path, int limitCount)
        where T : Transport.IMessage, new()
    {
        var messages = ReadFromFile<T>(path);
        if (messages.Count > limitCount)
            WriteToFile(path, messages.TakeLast(limitCount));
    }

    /// <summary>How many files went; -1 without such a folder.</summary>
    public static int DeleteAllInsides(string path)
    {
        if (!Directory.Exists(path))
            return -1;
        return Directory
            .GetFiles(path)
            .Count(static file =>
            {
                try
                {
                    File.Delete(file);
                    return true;
                }
                catch (Exception e) when (e is IOException or UnauthorizedAccessException)
                {
                    return false;
                }
            });
    }
}
