using QVX.DTO;

namespace QVX;

// Moving the player's account to another device.
public sealed partial class QVXBase
{
    static BridgeCallback Made(DTO.Log.MigrationType type, Action? callback, Action<Error>? errorCallback) =>
        CreateCallbackAction(error =>
        {
            Log(DTO.Log.CreateMigration(error, type));
            CallbackResult(callback, errorCallback, error);
        });

    static BridgeCallback Applied(DTO.Log.MigrationType type, Action<string?>? callback, Action<Error>? errorCallback) =>
        CreateUserTokenCallbackAction(
            (token, error) =>
            {
                Log(DTO.Log.ApplyMigration(error, type));
                CallbackResult(callback, token, errorCallback, error);
            }
        );

    public static void CreateUserMigration(Action<string?>? callback, Action<Error>? errorCallback) =>
        bridge.CreateUserMigration(
            CreateCallbackAction<UserMigration, Error>(
                (result, error) =>
                {
                    Log(DTO.Log.CreateMigration(error, DTO.Log.MigrationType.token));
                    CallbackResult(callback, result?.migration?.token, errorCallback, error);
                }
            )
        );

    public static void ApplyUserMigration(string migrationToken, Action<string?>? callback, Action<Error>? errorCallback) =>
        bridge.ApplyUserMigration(migrationToken, Applied(DTO.Log.MigrationType.token, callback, errorCallback));

    public static void GetUserIdHash(Action<string?>? callback, Action<Error>? errorCallback) =>
        bridge.GetUserIdHash(
            CreateCallbackAction<UserMigrationWithUid, Error>(
                (result, error) => CallbackResult(callback, result?.user?.uid, errorCallback, error)
            )
        );

    public static void CreateAccountMigration(string id, string password, Action? callback, Action<Error>? errorCallback) =>
        bridge.CreateAccountMigration(id, password, Made(DTO.Log.MigrationType.account, callback, errorCallback));

    public static void ApplyAccountMigration(string id, string password, Action<string?>? callback, Action<Error>? errorCallback) =>
        bridge.ApplyAccountMigration(id, password, Applied(DTO.Log.MigrationType.account, callback, errorCallback));

    public static void CreatePexloMigration(string encryptedId, bool overwrite, Action? callback, Action<Error>? errorCallback) =>
        bridge.CreatePexloMigration(encryptedId, overwrite, Made(DTO.Log.MigrationType.pexlo, callback, errorCallback));

    public static void ApplyPexloMigration(string encryptedId, Action<string?>? callback, Action<Error>? errorCallback) =>
        bridge.ApplyPexloMigration(encryptedId, Applied(DTO.Log.MigrationType.pexlo, callback, errorCallback));

    public static void CreateGoogleMigration(string encryptedGoogleId, bool overwrite, Action? callback, Action<Error>? errorCallback) =>
        bridge.CreateGoogleMigration(encryptedGoogleId, overwrite, Made(DTO.Log.MigrationType.google_plus, callback, errorCallback));

    public static void ApplyGoogleMigration(string encryptedGoogleId, Action<string?>? callback, Action<Error>? errorCallback) =>
        bridge.ApplyGoogleMigration(encryptedGoogleId, Applied(DTO.Log.MigrationType.google_plus, callback, errorCallback));

    public static void SetServiceRequestsPexloIdDelegate(Func<string> handler) => bridge.SetServiceRequestsPexloIdDelegate(handler);

    public static void SetServiceRequestsDravikIdDelegate(Func<string> handler) => bridge.SetServiceRequestsDravikIdDelegate(handler);

    /// <summary>Several devices that share one account by a key of their own.</summary>
    public static class DeviceLink
    {
        const DTO.Log.MigrationType Type = DTO.Log.MigrationType.device_link;

        /// <summary>Empty when this device has none.</summary>
        public static string? MigrationKey => bridge.MigrationKey;

        public static void CreateMigrationToken(string id, string password, Action? callback, Action<Error>? errorCallback) =>
            bridge.CreateDeviceLink(id, password, Made(Type, callback, errorCallback));

        public static void Check(Action? callback, Action<Error>? errorCallback) =>
            bridge.CheckDeviceLink(Logged(static error => DTO.Log.CheckMigration(error, Type), callback, errorCallback));

        public static void CheckMigrationKey(Action? callback, Action<Error>? errorCallback) =>
            bridge.CheckDeviceLinkKey(Logged(DTO.Log.CheckMigrationKey, callback, errorCallback));

        public static void ApplyMigrationToken(string id, string password, Action<string?>? callback, Action<Error>? errorCallback) =>
            bridge.ApplyDeviceLink(id, password, Applied(Type, callback, errorCallback));

        /// <summary>Takes over the account of the linked devices.</summary>
        public static void SwitchToActive(Action<string?>? callback, Action<Error>? errorCallback) =>
            bridge.SwitchDeviceLink(
                CreateUserTokenCallbackAction(
                    (token, error) =>
                    {
                        Log(DTO.Log.SwitchActive(error));
                        CallbackResult(callback, token, errorCallback, error);
                    }
                )
            );

        public static void AddSelf(Action? callback, Action<Error>? errorCallback) =>
            bridge.AddDeviceLink(Logged(DTO.Log.AddSelfDeviceLink, callback, errorCallback));

        public static void RemoveAll(Action? callback, Action<Error>? errorCallback) =>
            bridge.RemoveDeviceLink(Logged(static error => DTO.Log.RemoveMigration(error, Type), callback, errorCallback));

        public static void RemoveSelf()
        {
            Log(DTO.Log.RemoveSelfDeviceLink());
            bridge.PurgeMigrationKey();
        }
    }

    static BridgeCallback Logged(Func<Error?, DTO.Log> record, Action? callback, Action<Error>? errorCallback) =>
        CreateCallbackAction(error =>
        {
            Log(record(error));
            CallbackResult(callback, errorCallback, error);
        });
}
