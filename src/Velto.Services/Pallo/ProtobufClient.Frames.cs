using System.Buffers.Text;
using System.Text;
using Google.Protobuf;
using Pallo.Entity;

namespace Pallo;

// A frame to the service is "kind,record"; one from it is "number,kind,record". Answers find their request by its id.
sealed partial class ProtobufClient
{
    const byte Comma = (byte)',';

    // ---- requests; each answers its id, or -1 when it can't be made

    public long SendRoom(string name, ByteString body, string type, int timeout, Action<BinMsgRoom, IAckEntity>? callback) =>
        GetRoomByName(name) is not { } room
            ? -1
            : SendWithEncode(
                new BinMsgRoom
                {
                    Room = room,
                    Body = body,
                    Type = type,
                },
                timeout,
                callback
            );

    public long SendRoom(string name, string body, string type, int timeout, Action<MsgRoom, IAckEntity>? callback) =>
        GetRoomByName(name) is not { } room
            ? -1
            : SendWithEncode(
                new MsgRoom
                {
                    Room = room,
                    Body = body,
                    Type = type,
                },
                timeout,
                callback
            );

    public long SendUser(UserSession target, ByteString body, string type, int timeout, Action<BinMsgUser, IAckEntity>? callback) =>
        SendWithEncode(
            new BinMsgUser
            {
                Target = target,
                Body = body,
                Type = type,
            },
            timeout,
            callback
        );

    public long SendUser(UserSession target, string body, string type, int timeout, Action<MsgUser, IAckEntity>? callback) =>
        SendWithEncode(
            new MsgUser
            {
                Target = target,
                Body = body,
                Type = type,
            },
            timeout,
            callback
        );

    public long CreateRoom(string? name, RoomOptions? options, int timeout, Action<DTO.JoinRoom, IAckEntity>? callback) =>
        string.IsNullOrEmpty(name)
            ? -1
            : SendWithEncode<CreateRoom>(
                new() { Name = name, Options = options },
                timeout,
                (request, answer) =>
                    callback?.Invoke(
                        Joined(
                            request,
                            answer is CreateRoomAck { Error: null } ack ? (ack.Room, ack.Options, ack.Sessions, true) : default
                        ),
                        answer
                    )
            );

    public long JoinOrCreateRoom(string? name, RoomOptions? options, int timeout, Action<DTO.JoinRoom, IAckEntity>? callback) =>
        string.IsNullOrEmpty(name)
            ? -1
            : SendWithEncode<JoinOrCreateRoom>(
                new() { Name = name, Options = options },
                timeout,
                (request, answer) =>
                    callback?.Invoke(
                        Joined(
                            request,
                            answer is JoinOrCreateRoomAck { Error: null } ack ? (ack.Room, ack.Options, ack.Sessions, ack.Created) : default
                        ),
                        answer
                    )
            );

    public long JoinRoom(Room room, int timeout, Action<DTO.JoinRoom, IAckEntity>? callback) =>
        SendWithEncode<JoinRoom>(
            new() { Room = room },
            timeout,
            (request, answer) =>
                callback?.Invoke(
                    Joined(request, answer is JoinRoomAck { Error: null } ack ? (room, ack.Options, ack.Sessions, false) : default),
                    answer
                )
        );

    DTO.JoinRoom Joined(IReqEntity request, (Room? Room, RoomOptions? Options, IEnumerable<UserSession> Sessions, bool Created) joined)
    {
        if (joined.Room is not { } room)
            return new() { Request = request };
        _states!.RoomManager.AddRoom(room, joined.Options, joined.Sessions);
        return new(request, room, joined.Created, joined.Options, [.. joined.Sessions]);
    }

    public long EditRoom(Room room, RoomOptions? options, int timeout, Action<DTO.EditRoom, IAckEntity>? callback) =>
        options is null
            ? -1
            : SendWithEncode<EditRoom>(
                new() { Room = room, Options = options },
                timeout,
                (request, answer) =>
                {
                    var ack = answer as EditRoomAck;
                    if (answer.Error is null)
                        _states!.RoomManager.SetRoomOptions(room, ack?.Options);
                    callback?.Invoke(new(request, room, ack?.Options), answer);
                }
            );

    public long LeaveRoom(string name, int timeout, Action<DTO.LeaveRoom, IAckEntity>? callback) =>
        GetRoomByName(name) is not { } room
            ? -1
            : SendWithEncode<LeaveRoom>(
                new() { Room = room },
                timeout,
                (request, answer) =>
                {
                    if (answer.Error is null)
                        _states!.RoomManager.RemoveRoom(room);
                    callback?.Invoke(new(request, room), answer);
                }
            );

    public long EditSession(int reconnectDuration, int timeout, Action<EditSession, IAckEntity>? callback) =>
        SendWithEncode<EditSession>(
            new() { Options = new() { ReconnectDuration = reconnectDuration } },
            timeout,
            (request, answer) =>
            {
                if (answer is EditSessionAck { Error: null, Options: { } options })
                    _states!.ReconnectDuration = options.ReconnectDuration;
                callback?.Invoke(request, answer);
            }
        );

    /// <param name="timeout">Milliseconds; below 1 the default.</param>
    long SendWithEncode<T>(T request, int timeout, Action<T, IAckEntity>? callback)
        where T : IReqEntity
    {
        if (_states is not { } states)
            return -1;
        do request.Id = ++states.LastReqId;
        while (states.RequestManager.IsIdUsed(request.Id));
        request.Time = Time.Now;
        // Kept first: without a connection it goes out with the next one, or its time runs out.
        states.RequestManager.AddRequest(
            new(
                request,
                TimeSpan.FromMilliseconds(timeout < 1 ? DefaultTimeout : timeout),
                callback is null ? null : (sent, ack) => callback((T)sent, ack)
            )
        );
        if (IsAuthorized || request is Handshake)
            Write(request);
        return request.Id;
    }

    void Write(IReqEntity request)
    {
        var kind = request.getEntityKind() + (request is Handshake ? "protobuf," : ",");
        var frame = new byte[kind.Length + request.CalculateSize()];
        Encoding.ASCII.GetBytes(kind, frame);
        request.WriteTo(frame.AsSpan(kind.Length));
        _core!.send(frame);
    }

    // ---- frames from the service

    void OnMessage(byte[] frame)
    {
        var first = Array.IndexOf(frame, Comma);
        if (first < 1 || !Utf8Parser.TryParse(frame.AsSpan(0, first), out uint sequence, out var digits) || digits != first)
            return;
        _states!.LastSeq = sequence;
        var second = Array.IndexOf(frame, Comma, first + 1);
        if (second < 0)
            return;
        var kind = Encoding.ASCII.GetString(frame, first + 1, second - first - 1);
        try
        {
            Dispatch(kind, frame.AsSpan(second + 1));
        }
        catch (InvalidProtocolBufferException)
        {
            // What follows would rest on something we have not understood.
            Log.Error($"[Pallo] Unreadable record: {kind}");
            Fail(ConnectionError.Unknown);
        }
    }

    void Dispatch(string kind, ReadOnlySpan<byte> body)
    {
        var rooms = _states!.RoomManager;
        switch (kind)
        {
            case "handshake_ack":
                Answer(HandshakeAck.Parser.ParseFrom(body));
                break;
            case "create_room_ack":
                Answer(CreateRoomAck.Parser.ParseFrom(body));
                break;
            case "join_room_ack":
                Answer(JoinRoomAck.Parser.ParseFrom(body));
                break;
            case "join_or_create_room_ack":
                Answer(JoinOrCreateRoomAck.Parser.ParseFrom(body));
                break;
            case "edit_room_ack":
                Answer(EditRoomAck.Parser.ParseFrom(body));
                break;
            case "edit_session_ack":
                Answer(EditSessionAck.Parser.ParseFrom(body));
                break;
            case "leave_room_ack" or "msg_room_ack" or "bin_msg_room_ack" or "msg_user_ack" or "bin_msg_user_ack":
                Answer(BasicAck.Parser.ParseFrom(body));
                break;
            case "pub_msg_room":
                Listener.OnPub(PubMsgRoom.Parser.ParseFrom(body));
                break;
            case "pub_bin_msg_room":
                Listener.OnPub(PubBinMsgRoom.Parser.ParseFrom(body));
                break;
            case "pub_msg_user":
                Listener.OnPub(PubMsgUser.Parser.ParseFrom(body));
                break;
            case "pub_bin_msg_user":
                Listener.OnPub(PubBinMsgUser.Parser.ParseFrom(body));
                break;
            case "pub_create_room":
                Listener.OnPub(PubCreateRoom.Parser.ParseFrom(body));
                break;
            case "pub_edit_room":
                var edited = PubEditRoom.Parser.ParseFrom(body);
                rooms.SetRoomOptions(edited.Room, edited.Options);
                Listener.OnPub(edited);
                break;
            case "pub_join_room":
                var joined = PubJoinRoom.Parser.ParseFrom(body);
                rooms.AddUserSession(joined.Room, joined.Session);
                Listener.OnPub(joined);
                break;
            case "pub_leave_room":
                var left = PubLeaveRoom.Parser.ParseFrom(body);
                if (_userSession is not null && left.Sessions.Contains(_userSession))
                    rooms.RemoveRoom(left.Room);
                else
                    rooms.RemoveUserSessions(left.Room, left.Sessions);
                Listener.OnPub(left);
                break;
        }
    }

    void Answer(IAckEntity ack)
    {
        if (_states!.RequestManager.Take(ack.Id) is not { } managed)
            return;
        if (managed.Request is Handshake handshake)
            OnHandshake(handshake, ack as HandshakeAck ?? new());
        else
            managed.Callback?.Invoke(managed.Request, ack);
    }
}
