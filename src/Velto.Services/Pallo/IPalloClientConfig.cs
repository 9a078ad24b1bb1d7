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
