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
