namespace Whisko.Network;

/// <summary>The chat service could not be reached in time.</summary>
public class ConnectTimeoutException(int milliseconds) : Exception($"Connect was timeouted with {milliseconds}ms");
