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

/// <summary>Purchases that the game's server confirms, and accounts of other firms.</summary>
public interface IBridge : IBridgeBase
{
    void SetServiceRequestsPexloIdDelegate(Func<string> handler);
    void SetServiceRequestsDravikIdDelegate(Func<string> handler);
    void CreatePexloMigration(string encryptedId, bool overwrite, BridgeCallback callback);
    void ApplyPexloMigration(string encryptedId, BridgeCallback callback);
    void CreateGoogleMigration(string encryptedGoogleId, bool overwrite, BridgeCallback callback);
    void ApplyGoogleMigration(string encryptedGoogleId, BridgeCallback callback);
    void InitServersidePurchase(BridgeCallback callback);
    void GetServersideProducts(BridgeCallback callback);
    void ServersidePurchase(string productId, string description, BridgeCallback callback);
    void ServersidePurchase(string productId, string description, string tid, BridgeCallback callback);
    Purchase[] GetUnfinishedServersidePurchases();
    void FinishServersidePurchase(string productId, BridgeCallback callback);
    void CancelAllLocalNotification(bool clearIosBadge);
}

/// <summary>Migrations by games-service account and notices at a given time.</summary>
public interface IAndroidBridge : IBridge
{
    string? GooglePlayPublicKey { get; set; }
    void CreateGooglePlayMigration(string authCode, bool overwrite, BridgeCallback callback);
    void ApplyGooglePlayMigration(string authCode, BridgeCallback callback);
    void CheckGooglePlayMigration(string authCode, BridgeCallback callback);
    void RemoveGooglePlayMigration(string authCode, bool force, BridgeCallback callback);
    int RegisterLocalNotification(DateTime date, string body, string title, string smallIcon);
}
