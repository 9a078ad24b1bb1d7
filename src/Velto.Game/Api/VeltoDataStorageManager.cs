using System.Security.Cryptography;

namespace Velto;

/// <summary>Keeps records of the server on this machine, enciphered. What can't be read counts as never stored, and the server sends it again.</summary>
public sealed class VeltoDataStorageManager(string sharedSecret)
{
    const string TOKEN = "qorim";
    readonly byte[] _key = MD5.HashBytes(TextUtils.StringToByteArray(sharedSecret));
    readonly byte[] _iv = MD5.HashBytes(TextUtils.StringToByteArray(sharedSecret + TOKEN));
    readonly VeltoApiSerializer _serializer = new();

    public void SaveStorage<T>(T data, string key) => DataStorageUtils.SaveStorage(StorageSpace.MASTER, key, data, CryptData);

    public T? GetStorage<T>(string key) => (T?)GetStorage(typeof(T), key);

    public object? GetStorage(Type type, string key) =>
        DataStorageUtils.GetStorage(StorageSpace.MASTER, key, bytes => DecryptData(type, bytes));

    public byte[] CryptData<T>(T data) =>
        Checked(FastAES.Encrypt(_serializer.Get<T>().Pack(data), CipherMode.CBC, PaddingMode.PKCS7, _key, _iv));

    public object? DecryptData(Type type, byte[] bytes) =>
        _serializer.Get(type).Unpack(Checked(FastAES.Decrypt(bytes, CipherMode.CBC, PaddingMode.PKCS7, 128, _key, _iv)));

    /// <summary>The tables alone; their hashes stay.</summary>
    public void DeleteMasterDataStorage(List<MasterKeyName> masterkeys) =>
        DataStorageUtils.DeleteStorage(StorageSpace.MASTER, masterkeys.ConvertAll(MasterKeyAttribute.GetLabel));

    public void DeleteAllMasterDataStorage() => DataStorageUtils.DeleteStorage(StorageSpace.MASTER);

    static byte[] Checked(byte[] result) =>
        result.Length > 0 ? result : throw new CryptographicException("The stored record does not fit the key.");
}
