using Pallo.Entity;

namespace Pallo;

/// <summary>What happens in the player's rooms and to the connection.</summary>
public sealed class PalloEventListener
{
    /// <summary>Whether it is the first connection since Open, and whether the session before goes on.</summary>
    public event Action<bool, bool>? onOpen;

    /// <summary>Whether the game was paused, and whether the close was asked for.</summary>
    public event Action<bool, bool>? onClose;
    public event Action<ConnectionError>? onConnectionError;
    public event Action<PubJoinRoom>? onPubJoinRoom;
    public event Action<PubLeaveRoom>? onPubLeaveRoom;
    public event Action<PubCreateRoom>? onPubCreateRoom;
    public event Action<PubEditRoom>? onPubEditRoom;
    public event Action<PubMsgRoom>? onPubMessageRoom;
    public event Action<PubMsgUser>? onPubMessageUser;
    public event Action<PubBinMsgRoom>? onPubBinaryMessageRoom;
    public event Action<PubBinMsgUser>? onPubBinaryMessageUser;
    public event Action<IReqEntity>? onRequestTimeout;
    public event Action<IReqEntity>? onRequestDrained;
    public event Action? onReconnectStart;
    public event Action? onPreCloseForPause;

    internal void OnOpen(bool isFirst, bool isSameSession) => onOpen?.Invoke(isFirst, isSameSession);

    internal void OnClose(bool onPause, bool onBye) => onClose?.Invoke(onPause, onBye);

    internal void OnConnectionError(ConnectionError errorCode) => onConnectionError?.Invoke(errorCode);

    internal void OnRequestTimeout(IReqEntity request) => onRequestTimeout?.Invoke(request);

    internal void OnRequestDrained(IReqEntity request) => onRequestDrained?.Invoke(request);

    internal void OnReconnectStart() => onReconnectStart?.Invoke();

    internal void OnPreCloseForPause() => onPreCloseForPause?.Invoke();

    internal void OnPub(PubJoinRoom happened) => onPubJoinRoom?.Invoke(happened);

    internal void OnPub(PubLeaveRoom happened) => onPubLeaveRoom?.Invoke(happened);

    internal void OnPub(PubCreateRoom happened) => onPubCreateRoom?.Invoke(happened);

    internal void OnPub(PubEditRoom happened) => onPubEditRoom?.Invoke(happened);

    internal void OnPub(PubMsgRoom happened) => onPubMessageRoom?.Invoke(happened);

    internal void OnPub(PubMsgUser happened) => onPubMessageUser?.Invoke(happened);

    internal void OnPub(PubBinMsgRoom happened) => onPubBinaryMessageRoom?.Invoke(happened);

    internal void OnPub(PubBinMsgUser happened) => onPubBinaryMessageUser?.Invoke(happened);
}
