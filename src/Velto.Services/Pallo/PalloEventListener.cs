using Pallo.Entity;

namespace Pallo;

/// <summary>What happens in the player's rooms and to the connection.</summary>
public sealed class PalloEventListener
{
    public PalloEventListener() => Listener = new(this);

    /// <summary>What the client tells, and what raises the events.</summary>
    public PalloListener Listener { get; set; }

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

    /// <summary>Turns what the client tells into events.</summary>
    public sealed class PalloListener(PalloEventListener eventListener) : IPalloAllListener
    {
        public void OnOpen(bool isFirst, bool isSameSession) => eventListener.onOpen?.Invoke(isFirst, isSameSession);

        public void OnPreCloseForPause() => eventListener.onPreCloseForPause?.Invoke();

        public void OnClose(bool onPause, bool onBye) => eventListener.onClose?.Invoke(onPause, onBye);

        public void OnConnectionError(ConnectionError errorCode) => eventListener.onConnectionError?.Invoke(errorCode);

        public void OnReconnectStart() => eventListener.onReconnectStart?.Invoke();

        public void OnRequestTimeout(IReqEntity request) => eventListener.onRequestTimeout?.Invoke(request);

        public void OnRequestDrained(IReqEntity request) => eventListener.onRequestDrained?.Invoke(request);

        public void OnPubJoinRoom(PubJoinRoom pubJoinRoom) => eventListener.onPubJoinRoom?.Invoke(pubJoinRoom);

        public void OnPubLeaveRoom(PubLeaveRoom pubLeaveRoom) => eventListener.onPubLeaveRoom?.Invoke(pubLeaveRoom);

        public void OnPubCreateRoom(PubCreateRoom pubCreateRoom) => eventListener.onPubCreateRoom?.Invoke(pubCreateRoom);

        public void OnPubEditRoom(PubEditRoom pubEditRoom) => eventListener.onPubEditRoom?.Invoke(pubEditRoom);

        public void OnPubMessageRoom(PubMsgRoom pubMsgRoom) => eventListener.onPubMessageRoom?.Invoke(pubMsgRoom);

        public void OnPubMessageUser(PubMsgUser pubMsgUser) => eventListener.onPubMessageUser?.Invoke(pubMsgUser);

        public void OnPubBinaryMessageRoom(PubBinMsgRoom pubBinMsgRoom) => eventListener.onPubBinaryMessageRoom?.Invoke(pubBinMsgRoom);

        public void OnPubBinaryMessageUser(PubBinMsgUser pubBinMsgUser) => eventListener.onPubBinaryMessageUser?.Invoke(pubBinMsgUser);
    }
}
