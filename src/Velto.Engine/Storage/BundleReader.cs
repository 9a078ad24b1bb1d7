using System.Buffers.Binary;
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Velto;

/// <summary>Turns a bundle file into assets. Whatever is wrong with the file ends in an InvalidDataException that names it.</summary>
static class BundleReader
{
    const int MOST_ENTRIES = 4096,
        LARGEST = 256 << 20;

    public static Bundle Read(byte[] bytes, string file)
    {
        var at = file;
        try
        {
            List<Asset> assets = [],
                inner = [];
            Dictionary<string, Asset> known = [];
            var offset = Directory(bytes, out var entries);
            foreach (var entry in entries)
            {
                at = $"{file}: {entry.Name}";
                var asset = Decode(entry, Payload(bytes.AsSpan(offset, entry.Size), entry), known);
                asset.GivenName = entry.Name;
                known[entry.Name] = asset;
                (entry.Inner ? inner : assets).Add(asset);
                offset += entry.Size;
            }
            return new([.. assets], [.. inner]);
        }
        // Decoders of other libraries throw all kinds of exceptions over a damaged picture or sound.
        catch (Exception e) when (e is not OutOfMemoryException)
        {
            throw new InvalidDataException($"{at}: {e.Message}", e);
        }
    }

    public static IEnumerable<string> Settings(byte[] bytes)
    {
        var offset = Directory(bytes, out var entries);
        foreach (var entry in entries)
        {
            if (entry.Type == "data")
                yield return Encoding.UTF8.GetString(Payload(bytes.AsSpan(offset, entry.Size), entry));
            offset += entry.Size;
        }
    }

    static int Directory(byte[] bytes, out BundleEntry[] entries)
    {
        if (bytes.Length < BundleWriter.HEAD || !bytes.AsSpan(0, 8).SequenceEqual(BundleWriter.Magic))
            throw new InvalidDataException("not a bundle of this version");
        if (!SHA256.HashData(bytes.AsSpan(40)).AsSpan().SequenceEqual(bytes.AsSpan(8, 32)))
            throw new InvalidDataException("truncated or altered");
        var length = BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(40));
        if (length < 0 || length > bytes.Length - BundleWriter.HEAD)
            throw new InvalidDataException("the directory doesn't fit");
        entries = JsonSerializer.Deserialize<BundleEntry[]>(bytes.AsSpan(BundleWriter.HEAD, length), BundleEntry.Json) ?? [];
        if (entries.Length > MOST_ENTRIES)
            throw new InvalidDataException($"{entries.Length} assets are too many");
        long total = BundleWriter.HEAD + length;
        foreach (var entry in entries)
        {
            if (entry.Size < 0 || entry.Unpacked < entry.Size || entry.Unpacked > LARGEST)
                throw new InvalidDataException($"'{entry.Name}' has an absurd size");
            total += entry.Size;
        }
        if (total != bytes.Length)
            throw new InvalidDataException("the payloads don't fill the file");
        return BundleWriter.HEAD + length;
    }

    static byte[] Payload(ReadOnlySpan<byte> stored, BundleEntry entry)
    {
        if (entry.Unpacked == entry.Size)
            return stored.ToArray();
        var whole = new byte[entry.Unpacked];
        using var inflate = new DeflateStream(new MemoryStream(stored.ToArray()), CompressionMode.Decompress);
        inflate.ReadExactly(whole);
        return inflate.ReadByte() < 0 ? whole : throw new InvalidDataException("longer than promised");
    }

    static Asset Decode(BundleEntry entry, byte[] payload, Dictionary<string, Asset> known) =>
        entry.Type switch
        {
            "texture" => Texture.Decode(payload),
            "sound" => Sound.Decode(entry.Name, payload, entry.LoopStart, unpackLater: true),
            "text" => new TextAsset { Name = entry.Name, Text = Encoding.UTF8.GetString(payload) },
            "motion" => MotionFile.Read(entry.Name, payload),
            "template" => TemplateFile.Read(entry.Name, payload, known),
            "data" => DataFile.Read(entry.Name, entry.Class ?? "", payload, known),
            _ => throw new InvalidDataException($"unknown type '{entry.Type}'"),
        };

    /// <summary>A plain file of the packaged folder, by its ending.</summary>
    public static Asset Plain(string name, string ending, byte[] bytes) =>
        Decode(
            new(
                name,
                ending switch
                {
                    ".png" or ".jpg" or ".webp" => "texture",
                    ".ogg" => "sound",
                    _ => "text",
                }
            ),
            bytes,
            []
        );
}
