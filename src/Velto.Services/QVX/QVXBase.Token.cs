using QVX.DTO;

namespace QVX;

public sealed partial class QVXBase
{
    public static void CreateUserToken(string? frmId, Action<string?>? callback, Action<Error>? errorCallback) =>
        bridge.CreateUserToken(
            frmId ?? "",
            CreateUserTokenCallbackAction(
                (token, error) =>
                {
                    Log(DTO.Log.CreateUserToken(error));
                    if (error is null)
                        bridge.UpdateDevice(null);
                    CallbackResult(callback, token, errorCallback, error);
                }
            )
        );

    public static void CheckUserToken(Action? callback, Action<Error>? errorCallback) =>
        bridge.CheckUserToken(
            CreateCallbackAction(error =>
            {
                Log(DTO.Log.CheckUserToken(error));
                if (error is null)
                    bridge.UpdateDevice(null);
                CallbackResult(callback, errorCallback, error);
            })
        );

    public static void ResetUserToken(Action<string?>? callback, Action<Error>? errorCallback)
    {
        Log(DTO.Log.RefreshUserTokenStart());
        bridge.ResetUserToken(
            CreateUserTokenCallbackAction(
                (token, error) =>
                {
                    Log(DTO.Log.RefreshUserTokenEnd(error));
                    if (error is null)
                        bridge.UpdateDevice(null);
                    CallbackResult(callback, token, errorCallback, error);
                }
            )
        );
    }

    public static void PurgeUserToken()
    {
        Log(DTO.Log.PurgeUserToken());
        bridge.PurgeUserToken();
    }

    /// <summary>Gives a valid token in one call; <c>changed</c> tells that it is a new one.</summary>
    public static class Utility
    {
        public static void InitUserToken(string? frmId, Action<bool, string?> onSuccess, Action<Error>? onError)
        {
            if (!string.IsNullOrEmpty(UserToken))
                CheckAndResetUserToken(onSuccess, onError);
            else
                CreateUserToken(frmId, token => onSuccess(true, token), onError);
        }

        public static void CheckAndResetUserToken(Action<bool, string?> onSuccess, Action<Error>? onError) =>
            CheckUserToken(
                () => onSuccess(false, UserToken),
                error =>
                {
                    if (error.message == ErrorCode.Api.Expired)
                        ResetUserToken(token => onSuccess(true, token), onError);
                    else if (error.message == ErrorCode.User.NotFound && !string.IsNullOrEmpty(DeviceLink.MigrationKey))
                        DeviceLink.SwitchToActive(token => onSuccess(true, token), onError);
                    else
                        onError?.Invoke(error);
                }
            );

        public static void RecreateUserToken(string? frmId, Action<bool, string?> onSuccess, Action<Error>? onError)
        {
            PurgeUserToken();
            InitUserToken(frmId, onSuccess, onError);
        }
    }
}
