using System.Security.Cryptography;

namespace Marlo;

/// <summary>A body cipher in place of the built-in one.</summary>
public delegate byte[] CryptDelegate(byte[] data, string key, byte[] iv, int keySize, CipherMode mode, PaddingMode padding);
