namespace QVX;

/// <summary>The social platform whose friends and sign-in the game shows.</summary>
public sealed class PlayGamesPlatform
{
    /// <summary>None until <see cref="Activate"/>.</summary>
    public static PlayGamesPlatform? Instance { get; set; }

    public PlayGamesLocalUser localUser { get; set; } = new();

    public static void Activate() => Instance ??= new();

    public void Authenticate(Action<bool>? callback) => localUser.Authenticate(callback);
    public void LoadFriends(Action<bool>? callback) => localUser.LoadFriends(callback);
    public void SignOut() => QVXBase.GooglePlay.SignOut();
}

/// <summary>The player at the games service; only whether he is signed in is known of him.</summary>
public sealed class PlayGamesLocalUser
{
    public bool authenticated => GPGSBridge.IsConnected();

    public void Authenticate(Action<bool>? callback) => QVXBase.GooglePlay.SignIn(() => callback?.Invoke(true), _ => callback?.Invoke(false));
    public void LoadFriends(Action<bool>? callback) => callback?.Invoke(false);
}
