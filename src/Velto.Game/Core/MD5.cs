using System.Security.Cryptography;
using System.Text;

namespace Velto;

/// <summary>MD5 digests: names of stored files and keys that the protocols fix.</summary>
public static class MD5
{
    public static byte[] HashBytes(byte[] bytes) => System.Security.Cryptography.MD5.HashData(bytes);
    public static byte[] HashBytes(Stream stream) => System.Security.Cryptography.MD5.HashData(stream);

    /// <summary>32 lower-case hexadecimal digits.</summary>
    public static string Hash(byte[] bytes) => Convert.ToHexStringLower(HashBytes(bytes));
    public static string Hash(string text) => Hash(Encoding.UTF8.GetBytes(text));
}
