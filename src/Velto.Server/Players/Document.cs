using System.Text.Json;

namespace Velto.Server;

/// <summary>Something that outlives a batch: a player, a guild, a battle. It is saved in parts, each only when it has changed.</summary>
public abstract class Document
{
    static readonly JsonSerializerOptions Json = new() { IncludeFields = true };

    public string Id { get; internal set; } = "";

    /// <summary>What the file holds of each part.</summary>
    internal Dictionary<string, byte[]> Saved { get; } = [];

    internal abstract IEnumerable<(string Part, byte[] Data)> Pack();
    internal abstract void Unpack(string part, byte[] data);

    protected static byte[] ToJson<T>(T value) => JsonSerializer.SerializeToUtf8Bytes(value, Json);

    protected static T FromJson<T>(byte[] data) => JsonSerializer.Deserialize<T>(data, Json)!;
}
