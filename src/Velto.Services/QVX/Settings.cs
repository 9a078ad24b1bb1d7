namespace QVX;

/// <summary>The game's ids at the base SDK, packaged with the client.</summary>
public class Settings : DataAsset
{
    public string appId = "";
    public string mineId = "";
    public string googlePlayPublicKey = "";
}
