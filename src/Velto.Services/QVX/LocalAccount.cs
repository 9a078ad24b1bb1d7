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

    /// <summary>See <see cref="LostProgress"/>.</summary>
    public bool HasLoggedIn,
        IsLost;

    /// <summary>By which the services know him.</summary>
    public string? PlayerId;

    // Two copies, each under a key of its own, so that no single damaged file loses the player.
    SecretFile[] _copies = [];

    public static LocalAccount Open(string? folder)
    {
        if (folder is null)
            return new();
        string[] paths = [Path.Combine(folder, "account"), Path.Combine(folder, "account-spare")];
        var wasThere = paths.Any(File.Exists);
        var readable = paths.Select(Read).OfType<LocalAccount>().ToList();
        var account = readable.FirstOrDefault() ?? new() { IsLost = wasThere };
        account._copies = [.. paths.Select(static path => new SecretFile(path))];
        if (wasThere && readable.Count < paths.Length)
            account.SaveIfThereIsRoom();
        return account;
    }

    static LocalAccount? Read(string path)
    {
        var file = new SecretFile(path);
        try
        {
            return file.Read() is { } bytes
                ? JsonParser.ParseJson<LocalAccount>(Encoding.UTF8.GetString(bytes)) ?? throw new InvalidDataException("It is no account.")
                : null;
        }
        catch (Exception e) when (e is InvalidDataException or CryptographicException)
        {
            Velto.Log.Warn($"A copy of the player's account could not be read ({e.Message}); it lies in '{file.PutAside()}' now.");
            return null;
        }
    }

    public void Save()
    {
        var bytes = Encoding.UTF8.GetBytes(JsonParser.ToJson(this)!);
        // The one that is read first is written last: a save that fails has changed nothing.
        foreach (var copy in Enumerable.Reverse(_copies))
            copy.Write(bytes);
    }

    /// <summary>For what is found out again at the next start.</summary>
    public void SaveIfThereIsRoom()
    {
        try
        {
            Save();
        }
        catch (IOException full) when (Files.IsDiskFull(full))
        {
            Velto.Log.Warn($"The player's account stays as it was: {full.Message}");
        }
    }
}
