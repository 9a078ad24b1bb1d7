using Pallo.Entity;

namespace Pallo;

// Each request answers its id, or -1 when it can't be made. Time-outs are in milliseconds; below 1 the default.
public abstract partial class ClientBase
{
    protected abstract CodingType Coding { get; }

    /// <summary>Writes the request as a frame "kind,record" and sends it.</summary>
    protected abstract bool SendWithEncodeImpl(IReqEntity request);

    /// <summary>One message on the wire. False when there was never a connection.</summary>
    public bool Send(byte[] bytes)
    {
        _core?.send(bytes);
        return _core is not null;
    }

    public bool Send(string text) => Send(System.Text.Encoding.UTF8.GetBytes(text));

    public long SendRoom(string name, string body, string type, int timeout, Action<MsgRoom, IAckEntity>? callback) =>
        Find(name) is { } room ? SendRoom(room, body, type, timeout, callback) : -1;

    public long SendRoom(Room room, string body, string type, int timeout, Action<MsgRoom, IAckEntity>? callback) =>
        SendWithEncode(new MsgRoom(room, body, type), timeout, callback);

    public long SendRoom(string name, byte[] body, string type, int timeout, Action<BinMsgRoom, IAckEntity>? callback) =>
        Find(name) is { } room ? SendRoom(room, body, type, timeout, callback) : -1;

    public long SendRoom(Room room, byte[] body, string type, int timeout, Action<BinMsgRoom, IAckEntity>? callback) =>
        SendWithEncode(new BinMsgRoom(room, body, type), timeout, callback);

    public long SendUser(UserSession target, string body, string type, int timeout, Action<MsgUser, IAckEntity>? callback) =>
        SendWithEncode(new MsgUser(target, body, type), timeout, callback);

    public long SendUser(UserSession target, byte[] body, string type, int timeout, Action<BinMsgUser, IAckEntity>? callback) =>
        SendWithEncode(new BinMsgUser(target, body, type), timeout, callback);

    public long CreateRoom(string? name, RoomOptions? options, int timeout, Action<DTO.JoinRoom, IAckEntity>? callback) =>
        string.IsNullOrEmpty(name)
            ? -1
            : SendWithEncode<CreateRoom>(
                new(name, options),
                timeout,
                (request, answer) =>
                    callback?.Invoke(
                        Joined(
                            request,
                            answer is CreateRoomAck { error: null } ack ? (ack.room, ack.options, ack.sessions, true) : default
                        ),
                        answer
                    )
            );

    public long JoinOrCreateRoom(string? name, RoomOptions? options, int timeout, Action<DTO.JoinRoom, IAckEntity>? callback) =>
        string.IsNullOrEmpty(name)
            ? -1
            : SendWithEncode<JoinOrCreateRoom>(
                new(name, options),
                timeout,
                (request, answer) =>
                    callback?.Invoke(
                        Joined(
                            request,
                            answer is JoinOrCreateRoomAck { error: null } ack ? (ack.room, ack.options, ack.sessions, ack.created) : default
                        ),
                        answer
                    )
            );

    public long JoinRoom(string name, string node, int timeout, Action<DTO.JoinRoom, IAckEntity>? callback) =>
        JoinRoom(new(name, node), timeout, callback);

    public long JoinRoom(Room room, int timeout, Action<DTO.JoinRoom, IAckEntity>? callback) =>
        SendWithEncode<JoinRoom>(
            new(room),
            timeout,
            (request, answer) =>
                callback?.Invoke(
                    Joined(request, answer is JoinRoomAck { error: null } ack ? (room, ack.options, ack.sessions, false) : default),
                    answer
                )
        );

    DTO.JoinRoom Joined(IReqEntity request, (Room? Room, RoomOptions? Options, UserSession[]? Sessions, bool Created) joined)
    {
        if (joined.Room is not { } room)
            return new() { Request = request };
        _states!.RoomManager.AddRoom(room, joined.Options, joined.Sessions);
        return new(request, room, joined.Created, joined.Options, joined.Sessions ?? []);
    }

    public long EditRoom(string name, RoomOptions? options, int timeout, Action<DTO.EditRoom, IAckEntity>? callback) =>
        Find(name) is { } room ? EditRoom(room, options, timeout, callback) : -1;

    public long EditRoom(Room room, RoomOptions? options, int timeout, Action<DTO.EditRoom, IAckEntity>? callback) =>
        options is null
            ? -1
            : SendWithEncode<EditRoom>(
                new(room, options),
                timeout,
                (request, answer) =>
                {
                    var ack = answer as EditRoomAck;
                    if (answer.error is null)
                        _states!.RoomManager.SetRoomOptions(room, ack?.options);
                    callback?.Invoke(new(request, room, ack?.options), answer);
                }
            );

    public long LeaveRoom(string name, int timeout, Action<DTO.LeaveRoom, IAckEntity>? callback) =>
        Find(name) is { } room ? LeaveRoom(room, timeout, callback) : -1;

    public long LeaveRoom(Room room, int timeout, Action<DTO.LeaveRoom, IAckEntity>? callback) =>
        SendWithEncode<LeaveRoom>(
            new(room),
            timeout,
            (request, answer) =>
            {
                if (answer.error is null)
                    _states!.RoomManager.RemoveRoom(room);
                callback?.Invoke(new(request, room), answer);
            }
        );

    public long EditSession(int reconnectDuration, int timeout, Action<EditSession, IAckEntity>? callback) =>
        SendWithEncode<EditSession>(
            new(new SessionOptions(reconnectDuration)),
            timeout,
            (request, answer) =>
            {
                if (answer is EditSessionAck { error: null, options: { } options })
                    _states!.ReconnectDuration = options.reconnectDuration;
                callback?.Invoke(request, answer);
            }
        );

    /// <param name="managed">Its answer is awaited.</param>
    long SendWithEncode<T>(T request, int timeout, Action<T, IAckEntity>? callback, bool managed = true)
        where T : IReqEntity
    {
        if (_states is not { } states)
            return -1;
        do request.id = ++states.LastReqId;
        while (states.RequestManager.IsIdUsed(request.id));
        // Kept first: without a connection it goes out with the next one, or its time runs out.
        if (managed)
            states.RequestManager.AddRequest(
                new(
                    request,
                    TimeSpan.FromMilliseconds(timeout < 1 ? DefaultTimeout : timeout),
                    callback is null ? null : (sent, ack) => callback((T)sent, ack)
                )
            );
        if (IsAuthorized || request is Handshake)
            SendWithEncodeImpl(request);
        return request.id;
    }
}
