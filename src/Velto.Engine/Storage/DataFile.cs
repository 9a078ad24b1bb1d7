using System.Collections.Concurrent;
using System.Numerics;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Velto;

/// <summary>Fills settings and the fields of components from JSON. Only classes of this program that are made for it can be named.</summary>
static class DataFile
{
    static readonly ConcurrentDictionary<string, Type?> Classes = [];

    [ThreadStatic]
    static Dictionary<string, Asset>? _known;

    public static readonly JsonSerializerOptions Json = new()
    {
        IncludeFields = true,
        PropertyNameCaseInsensitive = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Converters = { new JsonStringEnumConverter(), new ByName(), new Point2(), new Point3(), new Point4(), new Hex() },
    };

    public static DataAsset Read(string name, string className, byte[] json, Dictionary<string, Asset> known)
    {
        var type =
            Classes.GetOrAdd(
                className,
                static wanted =>
                    AppDomain
                        .CurrentDomain.GetAssemblies()
                        .Where(static a => a.GetName().Name?.StartsWith("Velto", StringComparison.Ordinal) == true)
                        .SelectMany(static a => a.GetTypes())
                        .FirstOrDefault(t => t.Name == wanted && !t.IsAbstract && t.IsSubclassOf(typeof(DataAsset)))
            ) ?? throw new InvalidDataException($"no settings class '{className}'");
        using var document = JsonDocument.Parse(json);
        var made = (DataAsset)Value(document.RootElement, type, known)!;
        made.GivenName = name;
        return made;
    }

    /// <summary>Texts that stand where an asset is wanted name one of the known assets.</summary>
    public static object? Value(JsonElement json, Type type, Dictionary<string, Asset> known)
    {
        _known = known;
        try
        {
            return json.Deserialize(type, Json);
        }
        finally
        {
            _known = null;
        }
    }

    sealed class ByName : JsonConverterFactory
    {
        public override bool CanConvert(Type type) => type.IsSubclassOf(typeof(Asset)) && !type.IsSubclassOf(typeof(DataAsset));

        public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options) =>
            (JsonConverter)Activator.CreateInstance(typeof(Named<>).MakeGenericType(type))!;
    }

    sealed class Named<T> : JsonConverter<T>
        where T : Asset
    {
        public override T? Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            var name = reader.GetString();
            return name is null
                ? null
                : _known?.GetValueOrDefault(name) as T
                    ?? throw new InvalidDataException($"no {typeof(T).Name} '{name}' in the same bundle");
        }

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => writer.WriteStringValue(value.Name);
    }

    // Vectors are lists of numbers, colours "#RRGGBB(AA)".
    abstract class Numbers<T>(int count) : JsonConverter<T>
    {
        protected abstract T Make(float[] v);
        protected abstract float[] Take(T value);

        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            JsonSerializer.Deserialize<float[]>(ref reader) is { } v && v.Length == count
                ? Make(v)
                : throw new JsonException($"{count} numbers expected");

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) =>
            JsonSerializer.Serialize(writer, Take(value));
    }

    sealed class Point2() : Numbers<Vector2>(2)
    {
        protected override Vector2 Make(float[] v) => new(v);

        protected override float[] Take(Vector2 v) => [v.X, v.Y];
    }

    sealed class Point3() : Numbers<Vector3>(3)
    {
        protected override Vector3 Make(float[] v) => new(v);

        protected override float[] Take(Vector3 v) => [v.X, v.Y, v.Z];
    }

    sealed class Point4() : Numbers<Vector4>(4)
    {
        protected override Vector4 Make(float[] v) => new(v);

        protected override float[] Take(Vector4 v) => [v.X, v.Y, v.Z, v.W];
    }

    sealed class Hex : JsonConverter<Color>
    {
        public override Color Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            Color.Parse(reader.GetString() ?? "");

        public override void Write(Utf8JsonWriter writer, Color c, JsonSerializerOptions options) =>
            writer.WriteStringValue($"#{Byte(c.R):X2}{Byte(c.G):X2}{Byte(c.B):X2}{Byte(c.A):X2}");

        static int Byte(float v) => (int)MathF.Round(Math.Clamp(v, 0, 1) * 255);
    }

    /// <summary>A public or inner member that content may set.</summary>
    public static (Type Type, Action<object, object?> Set)? Member(Type type, string name)
    {
        const BindingFlags ANY = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.FlattenHierarchy;
        for (var at = type; at != null && at != typeof(Component); at = at.BaseType)
        {
            if (at.GetField(name, ANY) is { IsInitOnly: false } field)
                return (field.FieldType, field.SetValue);
            if (at.GetProperty(name, ANY) is { CanWrite: true } property)
                return (property.PropertyType, property.SetValue);
        }
        return null;
    }
}
