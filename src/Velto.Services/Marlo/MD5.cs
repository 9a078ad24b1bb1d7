using System.Text;
using Digest = System.Security.Cryptography.MD5;

namespace Marlo;

/// <summary>MD5, which the services' protocols ask for; it protects nothing.</summary>
public static class MD5
{
    public static byte[] HashBytes(byte[] bytes) => Digest.HashData(bytes);

    public static byte[] HashBytes(Stream stream) => Digest.HashData(stream);

    /// <summary>32 lower-case hexadecimal characters.</summary>
    public static string Hash(byte[] bytes) => Convert.ToHexStringLower(Digest.HashData(bytes));

    public static string Hash(string text) => Hash(Encoding.UTF8.GetBytes(text));
}
