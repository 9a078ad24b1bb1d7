using System.Security.Cryptography;
using System.Text;
using Whisko;
using Whisko.Transport;

namespace Velto.Server;

/// <summary>The last messages of each topic or addressee, kept in files, so that who comes later or was away can read them.</summary>
sealed class ChatHistory<T>(string folder, int kept)
    where T : IMessage, new()
{
    readonly Dictionary<string, List<T>> _messages = [];

    public IReadOnlyList<T> Of(string key) => Open(key);

    public void Add(string key, T message)
    {
        var messages = Open(key);
        messages.Add(message);
        if (messages.Count < 2 * kept)
            MessageBackupUtil.AppendToFile(PathOf(key), message);
        else
        {
            messages.RemoveRange(0, messages.Count - kept);
            MessageBackupUtil.WriteToFile(PathOf(key), messages);
        }
    }

    List<T> Open(string key)
    {
        if (_messages.TryGetValue(key, out var messages))
            return messages;
        Directory.CreateDirectory(folder);
        var path = PathOf(key);
        try
        {
            messages = File.Exists(path) ? MessageBackupUtil.ReadFromFile<T>(path) : [];
        }
        catch (Google.Protobuf.InvalidProtocolBufferException)
        {
            messages = [];
        } // damaged on the disk: talk goes on without its past
        // What is appended behind a torn record could never be read.
        if (File.Exists(path) && new FileInfo(path).Length != messages.Sum(StoredSize))
            MessageBackupUtil.WriteToFile(path, messages);
        return _messages[key] = messages;
    }

    static long StoredSize(T message) =>
        message.CalculateSize() + Google.Protobuf.CodedOutputStream.ComputeLengthSize(message.CalculateSize());

    // Names come from players, so only their digest names a file.
    string PathOf(string key) => Path.Combine(folder, Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(key))));
}
