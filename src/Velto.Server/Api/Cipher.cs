using System.Security.Cryptography;
using System.Text;

namespace Velto.Server;

/// <summary>The cipher of request and answer bodies. It hides them from a glance; it does not prove who wrote them.</summary>
sealed class Cipher(string secret)
{
    readonly FastAES _aes = new();
    readonly byte[] _key = Digest(secret);

    public byte[] Encrypt(byte[] plain, string salt) => _aes.Encrypt(plain, _key, Digest(secret + salt));

    public byte[] Decrypt(byte[] body, string salt) =>
        _aes.Decrypt(body, _key, Digest(secret + salt)) is var plain && plain != FastAES.EmptyBytes
            ? plain
            : throw new Refusal("the body is not enciphered with our secret");

    static byte[] Digest(string text) => MD5.HashData(Encoding.UTF8.GetBytes(text));
}
