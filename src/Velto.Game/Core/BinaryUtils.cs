using System.Text;
using System.Text.Json;

namespace Velto;

/// <summary>Turns whole object graphs into bytes for the local storage. Bytes of another type are refused.</summary>
public static class BinaryUtils
{
    static readonly JsonSerializerOptions Options = new() { IncludeFields = true };

    public static byte[] Serialize<T>(T obj) => [.. Header<T>(), .. JsonSerializer.SerializeToUtf8Bytes(obj, Options)];

    /// <summary>Null for bytes of another type.</summary>
    public static T? Deserialize<T>(byte[] bytes) =>
        Header<T>() is var header && bytes.AsSpan().StartsWith(header)
            ? JsonSerializer.Deserialize<T>(bytes.AsSpan(header.Length), Options)
            : default;

    static byte[] Header<T>() => Encoding.UTF8.GetBytes(typeof(T) + "\n");
}
