namespace Vessa;

/// <summary>Which delivery service the client speaks to, and how.</summary>
public class VessaSettings
{
    /// <summary>Base address; https, or this machine.</summary>
    public string url = "";
    public int appId;

    /// <summary>The client's key at the service; empty sends none.</summary>
    public string clientSecretKey = "";

    /// <summary>Pass phrase of the local asset list; empty keeps it plain.</summary>
    public string aesKey = "";

    /// <summary>Second half of that key. Another value makes older lists unreadable, and they are fetched again.</summary>
    public string aesSeed = "Tm9vbnRpZG";
    public CachingType cachingType;
    public int version;

    /// <summary>Whether loaded assets go with their bundle.</summary>
    public bool unloadAll = true;
    public int maxParallelDownload;
    public int maxParallelLoad;
}
