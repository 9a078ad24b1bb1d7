using QVX.DTO;

namespace QVX;

/// <summary>What the base SDK does for accounts, purchases and statistics.</summary>
public interface IBridgeBase
{
    string? DeviceId { get; }
    string? UserToken { get; }
    string? MigrationKey { get; }
    void Init(string appId, string mineId, Environment env, BridgeCallback callback);
    void RegisterDevice(BridgeCallback callback);
    void UpdateDevice(BridgeCallback? callback);
    void CreateUserToken(string frmId, BridgeCallback callback);
    void CheckUserToken(BridgeCallback callback);
    void ResetUserToken(BridgeCallback callback);
    void PurgeUserToken();
    void CreateDeviceLink(string id, string password, BridgeCallback callback);
    void CheckDeviceLink(BridgeCallback callback);
    void CheckDeviceLinkKey(BridgeCallback callback);
    void ApplyDeviceLink(string id, string password, BridgeCallback callback);
    void AddDeviceLink(BridgeCallback callback);
    void RemoveDeviceLink(BridgeCallback callback);
    void SwitchDeviceLink(BridgeCallback callback);
    void PurgeMigrationKey();
    void CreateUserMigration(BridgeCallback callback);
    void ApplyUserMigration(string migrationToken, BridgeCallback callback);
    void GetUserIdHash(BridgeCallback callback);
    void CreateAccountMigration(string id, string password, BridgeCallback callback);
    void ApplyAccountMigration(string id, string password, BridgeCallback callback);
    void AddActionLog(ActionLog dto, BridgeCallback callback);
    void InitPurchase();
    void GetProducts(BridgeCallback callback);
    void Purchase(string productId, string description, BridgeCallback callback);
}
