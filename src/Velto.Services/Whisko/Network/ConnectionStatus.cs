namespace Whisko.Network;

public enum ConnectionStatus { Disconnected, Connecting, Connected }
