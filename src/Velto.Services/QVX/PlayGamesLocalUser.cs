namespace QVX;

/// <summary>The player at the games service; only whether he is signed in is known of him.</summary>
public sealed class PlayGamesLocalUser
{
    public bool authenticated => GPGSBridge.IsConnected();

    public void Authenticate(Action<bool>? callback) =>
        QVXBase.GooglePlay.SignIn(() => callback?.Invoke(true), _ => callback?.Invoke(false));

    public void LoadFriends(Action<bool>? callback) => callback?.Invoke(false);
}
