using QVX.DTO;

namespace QVX;

public sealed partial class QVXBase
{
    /// <summary>Links the player's account to an account of the games service.</summary>
    public static class GooglePlay
    {
        const DTO.Log.MigrationType Type = DTO.Log.MigrationType.play_games;
        const string Service = "GooglePlayGamesService";

        /// <summary>The game's id at the games service; without it no account can be linked.</summary>
        public static string? WebClientId
        {
            get => Now.WebClientId;
            set => Now.WebClientId = value;
        }
        public static bool IsAuthenticated => GPGSBridge.IsConnected();

        public static void SignIn(Action? onSuccess, Action<Error>? onFail)
        {
            var pool = Now.Pool;
            GPGSBridge.SignIn(
                () =>
                {
                    FollowActivity();
                    AndroidHandler.OnActivityResultHandlers -= OnActivityResult;
                    pool.AddToPool(() => onSuccess?.Invoke());
                },
                static () => AndroidHandler.OnActivityResultHandlers += OnActivityResult,
                (code, message) =>
                {
                    AndroidHandler.OnActivityResultHandlers -= OnActivityResult;
                    pool.AddToPool(() => onFail?.Invoke(new Error(code, Service, message)));
                }
            );
        }

        public static void SignOut(Action? onSuccess = null, Action<Error>? onFail = null)
        {
            var pool = Now.Pool;
            GPGSBridge.SignOut(
                () =>
                {
                    FollowActivity();
                    pool.AddToPool(() => onSuccess?.Invoke());
                },
                (code, message) => pool.AddToPool(() => onFail?.Invoke(new Error(code, Service, message)))
            );
        }

        static void FollowActivity()
        {
            AndroidHandler.OnStartHandlers += OnStart;
            AndroidHandler.OnStopHandlers += OnStop;
        }

        /// <summary>Fails inside the call when <see cref="WebClientId"/> is missing.</summary>
        public static void GetServerOAuthCode(Action<string>? onSuccess, Action<Error>? onFail)
        {
            if (WebClientId is not { Length: > 0 } id)
            {
                onFail?.Invoke(new Error(0, "QVXBase", "Need to set WebClientId in order to use GetServerOAuthCode"));
                return;
            }
            var pool = Now.Pool;
            GPGSBridge.GetServerOAuthCode(
                id,
                code => pool.AddToPool(() => onSuccess?.Invoke(code)),
                (code, message) => pool.AddToPool(() => onFail?.Invoke(new Error(code, Service, message)))
            );
        }

        public static void CreateMigration(bool overwrite, Action? onSuccess, Action<Error>? onFail) =>
            WithCode(code => CreateMigration(code, overwrite, onSuccess, onFail), DTO.Log.CreateMigration, onFail);

        public static void ApplyMigration(Action<string?>? onSuccess, Action<Error>? onFail) =>
            WithCode(code => ApplyMigration(code, onSuccess, onFail), DTO.Log.ApplyMigration, onFail);

        public static void CheckMigration(Action? onSuccess, Action<Error>? onFail) =>
            WithCode(code => CheckMigration(code, onSuccess, onFail), DTO.Log.CheckMigration, onFail);

        public static void RemoveMigration(Action? onSuccess, Action<Error>? onFail, bool force = false) =>
            WithCode(code => RemoveMigration(code, onSuccess, onFail, force), DTO.Log.RemoveMigration, onFail);

        static void WithCode(Action<string> next, Func<Error?, DTO.Log.MigrationType, DTO.Log> record, Action<Error>? onFail) =>
            GetServerOAuthCode(
                next,
                error =>
                {
                    Log(record(error, Type));
                    onFail?.Invoke(error);
                }
            );

        public static void CreateMigration(string authCode, bool overwrite, Action? callback, Action<Error>? errorCallback) =>
            bridge.CreateGooglePlayMigration(authCode, overwrite, Made(Type, callback, errorCallback));

        public static void ApplyMigration(string authCode, Action<string?>? callback, Action<Error>? errorCallback) =>
            bridge.ApplyGooglePlayMigration(authCode, Applied(Type, callback, errorCallback));

        public static void CheckMigration(string authCode, Action? callback, Action<Error>? errorCallback) =>
            bridge.CheckGooglePlayMigration(authCode, Logged(static error => DTO.Log.CheckMigration(error, Type), callback, errorCallback));

        public static void RemoveMigration(string authCode, Action? callback, Action<Error>? errorCallback, bool force) =>
            bridge.RemoveGooglePlayMigration(
                authCode,
                force,
                Logged(static error => DTO.Log.RemoveMigration(error, Type), callback, errorCallback)
            );

        public static void OnActivityResult(int requestCode, int resultCode, object? data) =>
            GPGSBridge.HandleActivityResult(requestCode, resultCode, data);

        public static void OnStart() => GPGSBridge.Reconnect();

        public static void OnStop() => GPGSBridge.Disconnect();
    }

    /// <summary>The other mobile platform's account service: nothing here ever calls back.</summary>
    public static class GameCenter
    {
        public static void SignIn(Action<bool>? onSuccess, Action<Error>? onFail) { }

        public static void RequestUserSignature(Action<GameCenterUserSignature>? onSuccess, Action<Error>? onFail) { }

        public static void CreateMigration(bool overwrite, Action? onSuccess, Action<Error>? onFail) { }

        public static void ApplyMigration(Action<string?>? onSuccess, Action<Error>? onFail) { }

        public static void CheckMigration(Action? onSuccess, Action<Error>? onFail) { }

        public static void RemoveMigration(Action? onSuccess, Action<Error>? onFail, bool force = false) { }
    }
}
