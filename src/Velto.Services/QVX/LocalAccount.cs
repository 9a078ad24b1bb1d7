using System.Security.Cryptography;
using System.Text;
using QVX.DTO;

namespace QVX;

/// <summary>Who the player is on this machine: kept in the player's data folder, or only in memory when there is none.</summary>
sealed class LocalAccount
{
    public string? DeviceId;
    public string? UserToken;

    /// <summary>Name and password of the account's entry for linked devices.</summary>
    public string? LinkId,
        LinkPassword;

    /// <summary>Paid for, not yet delivered.</summary>
    public List<PurchaseRecovery> Purchases = [];

    SecretFile? _file;

    public static LocalAccount Open(string? folder)
    {
        if (folder is null)
            return new();
        var path = Path.Combine(folder, "account");
        var file = new SecretFile(path);
        LocalAccount? account = null;
        try
        {
            if (file.Read() is { } bytes)
                account =
                    JsonParser.ParseJson<LocalAccount>(Encoding.UTF8.GetString(bytes))
                    ?? throw new InvalidDataException("It is no account.");
        }
        catch (Exception e) when (e is InvalidDataException or CryptographicException)
        {
            // Put aside, not overwritten: somebody may still be able to mend it.
            var aside = $"{path}.{DateTime.Now:yyyyMMddHHmmss}.broken";
            File.Move(path, aside, overwrite: true);
            Velto.Log.Error($"The player's account could not be read; it lies in '{aside}' now", e);
        }
        account ??= new();
        account._file = file;
        return account;
    }

    public void Save() => _file?.Write(Encoding.UTF8.GetBytes(JsonParser.ToJson(this)!));
}
