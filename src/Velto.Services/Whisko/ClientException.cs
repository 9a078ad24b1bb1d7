using Whisko.Transport;

namespace Whisko;

/// <summary>Why the chat client gave up a connection.</summary>
public class ClientException(ClientException.Code code, string message) : Exception(message)
{
    public enum Code
    {
        AuthorizationFail,
        HandshakeTimeout,
        PingTimeout,
        UnexpectedClose,
    }

    public readonly Code code = code;

    public static ClientException AuthorizationFail(ConnectAck.Types.ReturnCode returnCode) =>
        new(
            Code.AuthorizationFail,
            "Authorization was failed for : "
                + (
                    ConnectAck
                        .Descriptor.FindDescriptor<Google.Protobuf.Reflection.EnumDescriptor>("ReturnCode")
                        .FindValueByNumber((int)returnCode)
                        ?.Name
                    ?? $"{(int)returnCode}"
                )
        );

    public static ClientException HandshakeTimeout() => new(Code.HandshakeTimeout, "Timeout for handshake and closing connection.");

    public static ClientException PingTimeout() => new(Code.PingTimeout, "Timeout for ping and closing connection.");

    public static ClientException UnexpectedClose() =>
        new(Code.UnexpectedClose, "Detected connection was closed before sending DISCONNECT command.");
}
