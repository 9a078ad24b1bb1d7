using System.Security.Cryptography;
using System.Text;

namespace Velto.Server;

/// <summary>The cipher of request and answer bodies. It hides them from a glance; it does not prove who wrote them.</summary>
sealed class Cipher(string secret)
{
    readonly byte[] _key = MD5.HashData(Encoding.UTF8.GetBytes(secret));

    public byte[] Encrypt(byte[] plain, string salt) => Transform(aes => aes.EncryptCbc(plain, Vector(salt)));

    public byte[] Decrypt(byte[] body, string salt)
    {
        try
        {
            return Transform(aes => aes.DecryptCbc(body, Vector(salt)));
        }
        catch (CryptographicException)
        {
            throw new Refusal("the body is not enciphered with our secret");
        }
    }

    byte[] Vector(string salt) => MD5.HashData(Encoding.UTF8.GetBytes(secret + salt));

    byte[] Transform(Func<Aes, byte[]> transform)
    {
        using var aes = Aes.Create();
        aes.Key = _key;
        return transform(aes);
    }
}
