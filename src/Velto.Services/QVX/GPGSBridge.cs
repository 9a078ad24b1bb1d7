namespace QVX;

/// <summary>The games service's sign-in.</summary>
public static class GPGSBridge
{
    public delegate void OnFail(int code, string? message);

    /// <summary>What a machine with such a service offers; it may answer on any thread.</summary>
    public interface IService
    {
        bool IsConnected { get; }
        void SignIn(Action onSuccess, Action onResolutionStart, OnFail onFail);
        void SignOut(Action onSuccess, OnFail onFail);
        void GetServerAuthCode(string clientId, Action<string> onSuccess, OnFail onFail);
        void HandleActivityResult(int requestCode, int resultCode, object? data);
        void Reconnect();
        void Disconnect();
    }

    /// <summary>That of the running game.</summary>
    public static IService Service
    {
        get => QVXBase.GamesService;
        set => QVXBase.GamesService = value;
    }

    public static bool IsConnected() => Service.IsConnected;

    public static void SignIn(Action onSuccess, Action onResolutionStart, OnFail onFail) =>
        Service.SignIn(onSuccess, onResolutionStart, onFail);

    public static void SignOut(Action onSuccess, OnFail onFail) => Service.SignOut(onSuccess, onFail);

    public static void GetServerOAuthCode(string clientId, Action<string> onSuccess, OnFail onFail) =>
        Service.GetServerAuthCode(clientId, onSuccess, onFail);

    public static void HandleActivityResult(int requestCode, int resultCode, object? data) =>
        Service.HandleActivityResult(requestCode, resultCode, data);

    public static void Reconnect() => Service.Reconnect();

    public static void Disconnect() => Service.Disconnect();
}
