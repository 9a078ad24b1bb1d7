namespace Pallo;

/// <summary>Why there is no connection to the room service.</summary>
public enum ConnectionError
{
    TimeOut,
    ConnectionFailure,
    Unknown,
    HandshakeFailure,
    HandshakeReconnectFailure,

    /// <summary>The service no longer knows the session that should go on.</summary>
    HandshakeHistoryFailure,
}
