using System.Security.Cryptography;
using System.Text;

namespace QVX;

/// <summary>The games service of a desktop: whoever uses this machine has one account there, which all players on it share.</summary>
/// <remarks>No firm vouches for him. What proves him to a game is a key that only this machine can make.</remarks>
/// <param name="folder">Where the account lies; asked at the first sign-in. Without one it lasts as long as the game runs.</param>
public sealed class LocalGamesService(Func<string?> folder) : GPGSBridge.IService
{
    const string FileName = "games-account";
    const int IdBytes = 16,
        KeyBytes = 32;

    byte[]? _account; // id and key
    bool _isAway;

    public bool IsConnected => _account is not null && !_isAway;

    public void SignIn(GPGSBridge.SignInCallback callback)
    {
        try
        {
            _account = Open();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            callback.OnFailed(ErrorCode.GooglePlay.SignInFailed, e.Message);
            return;
        }
        _isAway = false;
        callback.OnSuccess();
    }

    byte[] Open()
    {
        if (folder() is not { } home)
            return _account ?? RandomNumberGenerator.GetBytes(IdBytes + KeyBytes);
        Directory.CreateDirectory(home);
        var file = new SecretFile(Path.Combine(home, FileName));
        try
        {
            if (file.Read() is { Length: IdBytes + KeyBytes } known)
                return known;
        }
        catch (Exception e) when (e is InvalidDataException or CryptographicException)
        {
            // What was linked to it is out of reach; a new one can be linked again.
            Velto.Log.Warn($"The games account could not be read ({e.Message}); it lies in '{file.PutAside()}' now.");
        }
        var made = RandomNumberGenerator.GetBytes(IdBytes + KeyBytes);
        file.Write(made);
        return made;
    }

    public void SignOut(GPGSBridge.SignOutCallback callback)
    {
        _account = null;
        callback.OnSuccess();
    }

    /// <summary>Each game gets a proof of its own, so that none can speak for the player elsewhere.</summary>
    public void GetServerAuthCode(string clientId, GPGSBridge.GetServerAuthCodeCallback callback)
    {
        if (_account is not { } account || _isAway)
        {
            callback.OnFailed(ErrorCode.GooglePlay.SignInRequired, "Nobody is signed in.");
            return;
        }
        var proof = HMACSHA256.HashData(account.AsSpan(IdBytes), Encoding.UTF8.GetBytes(clientId));
        callback.OnSuccess($"{Convert.ToHexStringLower(account.AsSpan(0, IdBytes))}.{Convert.ToHexStringLower(proof)}");
    }

    // It has no screens of its own that could end.
    public void HandleActivityResult(int requestCode, int resultCode, object? data) { }

    public void Reconnect() => _isAway = false;

    public void Disconnect() => _isAway = true;
}
