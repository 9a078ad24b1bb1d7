namespace Pallo;

/// <summary>The settings of a battle's connection.</summary>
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
