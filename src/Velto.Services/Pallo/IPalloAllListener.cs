using Pallo.Entity;

namespace Pallo;

/// <summary>Hears of the connection.</summary>
public interface IPalloConnectionListener
{
    /// <param name="isFirst">The first connection since Open.</param>
    /// <param name="isSameSession">The session before goes on.</param>
    void OnOpen(bool isFirst, bool isSameSession);
    void OnPreCloseForPause();

    /// <param name="onPause">The game was paused.</param>
    /// <param name="onBye">The close was asked for.</param>
    void OnClose(bool onPause, bool onBye);
    void OnConnectionError(ConnectionError errorCode);
    void OnReconnectStart();
}

/// <summary>Hears of the rooms.</summary>
public interface IPalloRoomListener
{
    void OnPubJoinRoom(PubJoinRoom pubJoinRoom);
    void OnPubLeaveRoom(PubLeaveRoom pubLeaveRoom);
    void OnPubCreateRoom(PubCreateRoom pubCreateRoom);
    void OnPubEditRoom(PubEditRoom pubEditRoom);
}

/// <summary>Hears of all but messages.</summary>
public interface IPalloBasicListener : IPalloConnectionListener, IPalloRoomListener
{
    void OnRequestTimeout(IReqEntity request);

    /// <summary>The connection has ended before the answer came.</summary>
    void OnRequestDrained(IReqEntity request);
}

/// <summary>Hears messages that are texts.</summary>
public interface IPalloTextListener : IPalloBasicListener
{
    void OnPubMessageRoom(PubMsgRoom pubMsgRoom);
    void OnPubMessageUser(PubMsgUser pubMsgUser);
}

/// <summary>Hears messages that are bytes.</summary>
public interface IPalloBinaryListener : IPalloBasicListener
{
    void OnPubBinaryMessageRoom(PubBinMsgRoom pubBinMsgRoom);
    void OnPubBinaryMessageUser(PubBinMsgUser pubBinMsgUser);
}

/// <summary>Hears everything.</summary>
public interface IPalloAllListener : IPalloTextListener, IPalloBinaryListener;
