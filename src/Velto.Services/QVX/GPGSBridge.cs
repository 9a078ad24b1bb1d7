namespace QVX;

/// <summary>The games service's sign-in.</summary>
public static class GPGSBridge
{
    public delegate void OnFail(int code, string? message);

    /// <summary>Takes the service's answer.</summary>
    public abstract class BaseCallback(OnFail onFailCallback)
    {
        public void OnFailed(int code, string? message) => onFailCallback(code, message);
    }

    public class SignOutCallback(Action onSuccessCallback, OnFail onFailCallback) : BaseCallback(onFailCallback)
    {
        public void OnSuccess() => onSuccessCallback();
    }

    public sealed class SignInCallback(Action onSuccessCallback, Action onResolutionStartCallback, OnFail onFailCallback)
        : SignOutCallback(onSuccessCallback, onFailCallback)
    {
        /// <summary>The service shows a screen of its own before it answers.</summary>
        public void OnResolutionStart() => onResolutionStartCallback();
    }

    public sealed class GetServerAuthCodeCallback(Action<string> onSuccessCallback, OnFail onFailCallback) : BaseCallback(onFailCallback)
    {
        public void OnSuccess(string gameServerAuthCode) => onSuccessCallback(gameServerAuthCode);
    }

    /// <summary>What a machine with such a service offers; it may answer on any thread.</summary>
    public interface IService
    {
        bool IsConnected { get; }
        void SignIn(SignInCallback callback);
        void SignOut(SignOutCallback callback);
        void GetServerAuthCode(string clientId, GetServerAuthCodeCallback callback);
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
        Service.SignIn(new(onSuccess, onResolutionStart, onFail));

    public static void SignOut(Action onSuccess, OnFail onFail) => Service.SignOut(new(onSuccess, onFail));

    public static void GetServerOAuthCode(string clientId, Action<string> onSuccess, OnFail onFail) =>
        Service.GetServerAuthCode(clientId, new(onSuccess, onFail));

    public static void HandleActivityResult(int requestCode, int resultCode, object? data) =>
        Service.HandleActivityResult(requestCode, resultCode, data);

    public static void Reconnect() => Service.Reconnect();

    public static void Disconnect() => Service.Disconnect();
}
