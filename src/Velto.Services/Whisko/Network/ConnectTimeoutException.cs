namespace Whisko.Network;

public class ConnectTimeoutException(int milliseconds) : Exception($"Connect was timeouted with {milliseconds}ms");
