namespace Whisko.Network;

/// <summary>Connected says nothing about the user yet: he must be authorised first.</summary>
public enum ConnectionStatus
{
    Disconnected,
    Connecting,
    Connected,
}
