using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Velto;

/// <summary>Writes the assets of one bundle file. The same assets give the same bytes.</summary>
/// <remarks>
/// The file: "VELTO", 0, 0 and the version 1 (8 bytes); SHA-256 of all that follows (32 bytes); length of the directory (4 bytes, little endian);
/// the directory; the payloads in its order. The directory is a JSON list of <see cref="BundleEntry"/>.
/// Payloads: texture = PNG, JPEG or WebP (<see cref="PictureFile"/>); sound = OGG Vorbis; text = UTF-8; template = binary glTF (<see cref="TemplateFile"/>);
/// motion = <see cref="MotionFile"/>; data = JSON object of a <see cref="DataAsset"/> class, with other assets of the bundle by name.
/// </remarks>
public sealed class BundleWriter
{
    internal static ReadOnlySpan<byte> Magic => "VELTO\0\0\u0001"u8;
    internal const int HEAD = 8 + 32 + 4;

    readonly List<BundleEntry> _entries = [];
    readonly List<byte[]> _payloads = [];

    public BundleWriter Texture(string name, byte[] picture, bool inner = false) => Add(new(name, "texture") { Inner = inner }, picture);

    public BundleWriter Sound(string name, byte[] ogg, float loopStart = 0) => Add(new(name, "sound") { LoopStart = loopStart }, ogg);

    public BundleWriter Text(string name, string text) => Add(new(name, "text"), Encoding.UTF8.GetBytes(text));

    public BundleWriter Template(string name, byte[] gltf) => Add(new(name, "template"), gltf);

    public BundleWriter Motion(string name, byte[] motion, bool inner = false) => Add(new(name, "motion") { Inner = inner }, motion);

    /// <summary>Settings: a JSON object with the public fields and properties of the class.</summary>
    public BundleWriter Data(string name, string className, string json) =>
        Add(new(name, "data") { Class = className }, Encoding.UTF8.GetBytes(json));

    /// <summary>The same from the settings themselves; assets that they name must have been added before.</summary>
    public BundleWriter Data(string name, DataAsset settings) =>
        Data(name, settings.GetType().Name, JsonSerializer.Serialize(settings, settings.GetType(), DataFile.Json));

    BundleWriter Add(BundleEntry entry, byte[] payload)
    {
        var stored = payload;
        if (entry.Type is not ("texture" or "sound")) // those are packed by their own format
        {
            using var packed = new MemoryStream();
            using (var deflate = new DeflateStream(packed, CompressionLevel.Optimal, leaveOpen: true))
                deflate.Write(payload);
            if (packed.Length < payload.Length)
                stored = packed.ToArray();
        }
        _entries.Add(entry with { Size = stored.Length, Unpacked = payload.Length });
        _payloads.Add(stored);
        return this;
    }

    public byte[] ToArray()
    {
        var directory = JsonSerializer.SerializeToUtf8Bytes(_entries, BundleEntry.Json);
        using var file = new MemoryStream();
        file.Write(Magic);
        file.Write(stackalloc byte[32]);
        file.Write(BitConverter.GetBytes(directory.Length));
        file.Write(directory);
        foreach (var payload in _payloads)
            file.Write(payload);
        var bytes = file.ToArray();
        SHA256.HashData(bytes.AsSpan(40), bytes.AsSpan(8, 32));
        return bytes;
    }
}

/// <summary>One asset in a bundle's directory; <see cref="Inner"/> ones serve others and aren't handed out.</summary>
sealed record BundleEntry(string Name, string Type)
{
    public static readonly JsonSerializerOptions Json = new()
    {
        DefaultIgnoreCondition = System.Text.Json.Serialization.JsonIgnoreCondition.WhenWritingDefault,
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
    };

    public int Size { get; init; }
    public int Unpacked { get; init; }
    public string? Class { get; init; }
    public float LoopStart { get; init; }
    public bool Inner { get; init; }
}
