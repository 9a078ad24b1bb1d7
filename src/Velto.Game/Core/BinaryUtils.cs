using System.Text.Json;

namespace Velto;

/// <summary>Turns whole object graphs into bytes for the local storage.</summary>
public static class BinaryUtils
{
    static readonly JsonSerializerOptions Options = new() { IncludeFields = true };

    public static byte[] Serialize<T>(T obj) => JsonSerializer.SerializeToUtf8Bytes(obj, Options);
    public static T? Deserialize<T>(byte[] bytes) => JsonSerializer.Deserialize<T>(bytes, Options);
}
