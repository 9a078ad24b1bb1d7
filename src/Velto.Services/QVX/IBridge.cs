using QVX.DTO;

namespace QVX;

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
