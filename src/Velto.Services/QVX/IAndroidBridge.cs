namespace QVX;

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
