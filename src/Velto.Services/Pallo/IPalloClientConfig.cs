namespace Pallo;

/// <summary>Where the room service is and how long to wait for it; times in milliseconds.</summary>
public interface IPalloClientConfig
{
    string? AppId { get; }
    string? AuthToken { get; }
    int DefaultTimeout { get; }
    string? Address { get; }
    int Port { get; }
    string? EndPoint { get; }
    int DefaultReconnectDuration { get; }
    bool UseSsl { get; }
}

public class PalloClientConfig : IPalloClientConfig
{
    public string? AppId { get; set; }
    public string? AuthToken { get; set; }
    public int DefaultTimeout { get; set; }
    public string? Address { get; set; }
    public int Port { get; set; }
    public string? EndPoint { get; set; }
    public int DefaultReconnectDuration { get; set; }
    public bool UseSsl { get; set; }
}
