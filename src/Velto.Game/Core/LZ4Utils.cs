using K4os.Compression.LZ4;

namespace Velto;

/// <summary>Packs battle messages and snapshots as bare LZ4 blocks; whoever sends one sends the length before packing beside it.</summary>
public static class LZ4Utils
{
    public static byte[]? Compress(byte[]? data)
    {
        if (data is not { Length: > 0 })
            return data;
        var target = new byte[LZ4Codec.MaximumOutputSize(data.Length)];
        return target[..LZ4Codec.Encode(data, target)];
    }

    /// <summary>A block that unpacks to another length is reported; what it held is given, filled up with zeros.</summary>
    public static byte[]? Decompress(byte[]? data, int outputLength)
    {
        if (data is not { Length: > 0 })
            return data;
        // The length comes from other players: without a limit one message could take all memory.
        if (outputLength is < 0 or > 16 << 20)
            throw new InvalidDataException($"A block claims a length of {outputLength}.");
        var output = new byte[outputLength];
        if (LZ4Codec.Decode(data, output) != outputLength)
            Log.Error("Decompress size error");
        return output;
    }
}
