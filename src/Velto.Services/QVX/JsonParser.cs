using System.Text.Encodings.Web;
using System.Text.Json;

namespace QVX;

/// <summary>Writes and reads the SDK's records by the names of their fields.</summary>
public class JsonParser
{
    static readonly JsonSerializerOptions Options = new() { IncludeFields = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static string? ToJson(object? obj) => obj is null ? null : JsonSerializer.Serialize(obj, obj.GetType(), Options);

    /// <summary>None for an empty text and for one that doesn't fit the record.</summary>
    public static T? ParseJson<T>(string? json)
    {
        if (string.IsNullOrEmpty(json))
            return default;
        try
        {
            return JsonSerializer.Deserialize<T>(json, Options);
        }
        catch (JsonException)
        {
            return default;
        }
    }
}
