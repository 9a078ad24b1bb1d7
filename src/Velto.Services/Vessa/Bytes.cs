using Marlo;

namespace Vessa;

/// <summary>Bytes as the client's files want them.</summary>
static class Bytes
{
    /// <summary>Two lower-case digits for each.</summary>
    public static string ByteArrayToHexString(byte[]? bytes) => TextUtils.ByteArrayToHexString(bytes ?? []);

    public static byte[] StringToByteArray(string text) => TextUtils.StringToByteArray(text);

    public static bool ByteArraysEqual(byte[]? a, byte[]? b) => TextUtils.ByteArraysEqual(a, b);

    public static byte[] CombineArrays(byte[] first, byte[] second) => TextUtils.CombineArrays(first, second);

    /// <summary>Turns a number's bytes, in place, into the order of the files.</summary>
    public static byte[] ReverseIfNotLittleEndian(byte[] bytes)
    {
        if (!BitConverter.IsLittleEndian)
            Array.Reverse(bytes);
        return bytes;
    }
}
