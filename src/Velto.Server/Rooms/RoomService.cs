using System.Diagnostics;
using System.Net.WebSockets;
using System.Text;
using Google.Protobuf;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Pallo;
using Pallo.Entity;

namespace Velto.Server;

/// <summary>The rooms of shared battles: what one member sends reaches all, the sender included, in the same order.</summary>
public sealed class RoomService : IDisposable
{
    const int LargestMessage = 1 << 20;
    const int LongestReconnect = 60_000;

    // Ten times what a host says who plays for four and their enemies, in a test that lets time pass faster.
    const int MostAtOnce = 500,
        SaidASecond = 500,
        BytesInABreath = 4096;
    static readonly TimeSpan WatchInterval = TimeSpan.FromSeconds(1);

    readonly Lock _gate = new();
    readonly Dictionary<string, RoomSession> _sessions = []; // by session id
    readonly Dictionary<string, (Room Room, RoomOptions Options, List<RoomSession> Members)> _rooms = [];
    readonly Dictionary<string, Leadership> _led = []; // by room
    readonly Dictionary<string, Breath> _breaths = []; // by user, so that a new connection brings no new one
    readonly IRoomRules _rules;
    readonly Timer _watch;

    sealed class Leadership
    {
        public string? Host;

        /// <summary>When somebody spoke whom the host has not answered since.</summary>
        public long? Asked;
    }

    // Connections still break while the services end. By the time of their farewell the players' store is closed.
    bool _isClosed;

    public RoomService(IRoomRules rules)
    {
        _rules = rules;
        _watch = new(_ => Watch(), null, WatchInterval, WatchInterval);
    }

    /// <summary>How long the others wait for a word of their host.</summary>
    public TimeSpan HostPatience { get; set; } = TimeSpan.FromMinutes(1);

    /// <summary>How long a new connection may take to say who it is.</summary>
    public TimeSpan GreetingPatience { get; set; } = TimeSpan.FromSeconds(10);

    /// <summary>How long a line may give no sign of life. The others wait for whoever is at its end.</summary>
    public TimeSpan LinePatience { get; set; } = TimeSpan.FromSeconds(10);

    /// <summary>Players who are connected or may come back at any moment.</summary>
    public int Sessions
    {
        get
        {
            lock (_gate)
                return _sessions.Count;
        }
    }

    public void Map(WebApplication app)
    {
        app.UseWebSockets();
        app.Map(
            "/ws",
            async (HttpContext context) =>
            {
                if (!context.WebSockets.IsWebSocketRequest)
                {
                    context.Response.StatusCode = StatusCodes.Status400BadRequest;
                    return;
                }
                var half = LinePatience / 2;
                using var socket = await context.WebSockets.AcceptWebSocketAsync(
                    new WebSocketAcceptContext { KeepAliveInterval = half, KeepAliveTimeout = half }
                );
                await Serve(socket, context.Request.Host.Host, context.RequestAborted);
            }
        );
    }

    async Task Serve(WebSocket socket, string host, CancellationToken aborted)
    {
        var outgoing = new Outbox();
        using var ending = CancellationTokenSource.CreateLinkedTokenSource(aborted, outgoing.Overflowed);
        ending.CancelAfter(GreetingPatience);
        var end = ending.Token;
        var sending = Send(socket, outgoing, end);
        RoomSession? session = null;
        try
        {
            var reader = new WebSocketReader(socket, LargestMessage);
            while (await reader.Read(end) is { } frame)
            {
                var comma = Array.IndexOf(frame, (byte)',');
                if (comma < 0)
                    break;
                var kind = Encoding.ASCII.GetString(frame, 0, comma);
                lock (_gate)
                {
                    if (session is null)
                        session =
                            kind == "handshake2protobuf"
                                ? Greet(Handshake.Parser.ParseFrom(frame.AsSpan(comma + 1)), host, outgoing)
                                : null;
                    else if (session.Outgoing != outgoing)
                        break; // taken up by a newer connection
                    else if (!Handle(session, kind, frame.AsSpan(comma + 1)))
                        break;
                    if (session is null)
                        break;
                }
                ending.CancelAfter(Timeout.InfiniteTimeSpan);
            }
        }
        catch (Exception e)
            when (e
                    is WebSocketException
                        or OperationCanceledException
                        or InvalidProtocolBufferException
                        or InvalidDataException
                        or IOException
            )
        {
            // A connection that broke, or a client that speaks nonsense: the session waits for a better one.
        }
        finally
        {
            lock (_gate)
                if (session is not null && session.Outgoing == outgoing)
                    Lose(session);
            outgoing.Close();
            await sending;
        }
    }

    static async Task Send(WebSocket socket, Outbox frames, CancellationToken end)
    {
        try
        {
            await foreach (var frame in frames.TakeAll(end))
                await socket.SendAsync(frame, WebSocketMessageType.Binary, true, end);
            if (socket.State is WebSocketState.Open or WebSocketState.CloseReceived)
                await socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, end);
        }
        catch (Exception e) when (e is WebSocketException or OperationCanceledException or IOException)
        {
            socket.Abort(); // the receiving side ends the connection
        }
    }

    // ---- sessions; from here on everything holds the lock

    RoomSession? Greet(Handshake request, string host, Outbox outgoing)
    {
        var ack = new HandshakeAck
        {
            Id = request.Id,
            Time = new(),
            Hostname = host,
        };
        var userId = _rules.UserOf(request.AuthToken);
        RoomSession? session = null;
        if (userId is null)
            ack.Error = Refusal(ErrorCode.AuthenticationDenied);
        else if (request.Reconnect is not { } reconnect)
        {
            // Somebody who begins anew is not coming back to what he had.
            foreach (var old in _sessions.Values.Where(old => old.Name.UserId == userId).ToArray())
                End(old, "replaced");
            session = new(userId);
            _sessions[session.Name.SessionId] = session;
        }
        else if (
            _sessions.TryGetValue(reconnect.Session?.SessionId ?? "", out var kept)
            && kept.Name.UserId == userId
            && kept.Token.Equals(reconnect.Token)
            && kept.CanResumeAfter(reconnect.LastSeq)
        )
            session = kept;
        else
            ack.Error = Refusal(ErrorCode.HistoryNotFound);

        if (session is null)
        {
            outgoing.Add([.. "0,handshake_ack,"u8, .. ack.ToByteArray()]);
            return null;
        }
        session.Farewell?.Dispose();
        session.Outgoing?.Close();
        session.Outgoing = outgoing;
        session.ReconnectDuration = Math.Clamp(request.Options?.ReconnectDuration ?? 0, 0, LongestReconnect);
        ack.Session = session.Name;
        ack.Reconnect = new() { Token = session.Token };
        ack.Options = new() { ReconnectDuration = session.ReconnectDuration };
        if (request.Reconnect is null)
            session.Send("handshake_ack", ack);
        else
            session.Resume(request.Reconnect.LastSeq, "handshake_ack", ack);
        return session;
    }

    void Lose(RoomSession session)
    {
        session.Outgoing = null;
        if (session.ReconnectDuration == 0)
            End(session, "lost");
        else
            session.Farewell = new(
                _ =>
                {
                    lock (_gate)
                        if (session.Outgoing is null && !_isClosed)
                            End(session, "lost");
                },
                null,
                session.ReconnectDuration,
                Timeout.Infinite
            );
    }

    void End(RoomSession session, string reason)
    {
        if (!_sessions.Remove(session.Name.SessionId))
            return;
        session.Farewell?.Dispose();
        foreach (var room in session.Rooms.ToArray())
            Leave(session, room, reason);
        session.Outgoing?.Close();
        session.Outgoing = null;
    }

    // ---- requests

    static readonly Dictionary<string, MessageParser> Requests = new()
    {
        ["create_room"] = CreateRoom.Parser,
        ["join_room"] = JoinRoom.Parser,
        ["join_or_create_room"] = JoinOrCreateRoom.Parser,
        ["leave_room"] = LeaveRoom.Parser,
        ["edit_room"] = EditRoom.Parser,
        ["edit_session"] = EditSession.Parser,
        ["msg_room"] = MsgRoom.Parser,
        ["bin_msg_room"] = BinMsgRoom.Parser,
        ["msg_user"] = MsgUser.Parser,
        ["bin_msg_user"] = BinMsgUser.Parser,
    };

    Breath BreathOf(string userId)
    {
        if (!_breaths.TryGetValue(userId, out var breath))
            _breaths[userId] = breath = new(MostAtOnce, SaidASecond);
        return breath;
    }

    /// <returns>False when the session is over.</returns>
    bool Handle(RoomSession session, string kind, ReadOnlySpan<byte> body)
    {
        if (!BreathOf(session.Name.UserId).Suffices(1 + body.Length / BytesInABreath))
        {
            End(session, "flood");
            return false;
        }
        if (kind == "bye")
            End(session, "bye");
        else if (Requests.TryGetValue(kind, out var parser) && (IReqEntity)parser.ParseFrom(body) is var request && IsNew(session, request))
            Do(session, request);
        return kind != "bye";
    }

    void Do(RoomSession session, IReqEntity request)
    {
        switch (request)
        {
            case CreateRoom { Name: var name } create:
            {
                var error = _rooms.ContainsKey(name) ? ErrorCode.RoomAlreadyExists : Join(session, name, create.Options, out _);
                var (room, options, members) = error is null ? _rooms[name] : default;
                Answer(
                    session,
                    create,
                    new CreateRoomAck
                    {
                        Room = room,
                        Options = options,
                        Sessions = { Names(members) },
                    },
                    error
                );
                break;
            }
            case JoinRoom { Room.Name: var name } join:
            {
                var error = _rooms.ContainsKey(name) ? Join(session, name, null, out _) : ErrorCode.RoomNotFound;
                var (_, options, members) = error is null ? _rooms[name] : default;
                Answer(session, join, new JoinRoomAck { Options = options, Sessions = { Names(members) } }, error);
                break;
            }
            case JoinOrCreateRoom { Name: var name } enter:
            {
                var error = Join(session, name, enter.Options, out var created);
                var (room, options, members) = error is null ? _rooms[name] : default;
                Answer(
                    session,
                    enter,
                    new JoinOrCreateRoomAck
                    {
                        Room = room,
                        Options = options,
                        Sessions = { Names(members) },
                        Created = created,
                    },
                    error
                );
                break;
            }
            case LeaveRoom leave:
            {
                var members = MembersFor(session, leave.Room);
                AnswerMember(session, leave, members);
                if (members is not null)
                    Leave(session, leave.Room.Name, "left");
                break;
            }
            case EditRoom edit:
            {
                var members = MembersFor(session, edit.Room);
                var options = members is null ? null : _rooms[edit.Room.Name].Options;
                options?.CopyFrom(edit.Options, overwriteWithNull: true);
                Answer(session, edit, new EditRoomAck { Options = options }, members is null ? ErrorCode.RoomNotJoined : null);
                Publish(
                    members,
                    "pub_edit_room",
                    new PubEditRoom
                    {
                        Id = NewId,
                        Time = new(),
                        Room = edit.Room,
                        Sender = session.Name,
                        Options = options,
                    }
                );
                break;
            }
            case EditSession edit:
                session.ReconnectDuration = Math.Clamp(edit.Options?.ReconnectDuration ?? 0, 0, LongestReconnect);
                WaitLongerFor(session);
                Answer(session, edit, new EditSessionAck { Options = new() { ReconnectDuration = session.ReconnectDuration } }, null);
                break;
            case MsgRoom message:
            {
                var members = MembersFor(session, message.Room);
                Publish(
                    members,
                    "pub_msg_room",
                    new PubMsgRoom
                    {
                        Id = NewId,
                        Time = new(),
                        Room = message.Room,
                        Sender = session.Name,
                        Body = message.Body,
                        Type = message.Type,
                    }
                );
                AnswerMember(session, message, members);
                break;
            }
            case BinMsgRoom message:
            {
                var members = MembersFor(session, message.Room);
                // He who may not is told nothing: an honest one has just lost the lead, and will hear of it.
                if (members is not null && MaySay(session, message))
                    PassOn(session, message, members);
                AnswerMember(session, message, members);
                break;
            }
            case MsgUser message:
                TargetOf(session, message, message.Target)
                    ?.Send(
                        "pub_msg_user",
                        new PubMsgUser
                        {
                            Id = NewId,
                            Time = new(),
                            Sender = session.Name,
                            Body = message.Body,
                            Type = message.Type,
                        }
                    );
                break;
            case BinMsgUser message:
                TargetOf(session, message, message.Target)
                    ?.Send(
                        "pub_bin_msg_user",
                        new PubBinMsgUser
                        {
                            Id = NewId,
                            Time = new(),
                            Sender = session.Name,
                            Body = message.Body,
                            Type = message.Type,
                        }
                    );
                break;
            default:
                Answer(session, request, new BasicAck(), ErrorCode.InvalidArgument);
                break;
        }
    }

    void PassOn(RoomSession session, BinMsgRoom message, List<RoomSession> members)
    {
        // The sender is about to drop out, and another has to lead.
        if (message.Type == "migration_host" && members.Count > 1)
            Present(message.Room.Name, members.Where(member => member != session));
        Publish(
            members,
            "pub_bin_msg_room",
            new PubBinMsgRoom
            {
                Id = NewId,
                Time = new(),
                Room = message.Room,
                Sender = session.Name,
                Body = message.Body,
                Type = message.Type,
            }
        );
    }

    // Members speak to members only.
    RoomSession? TargetOf(RoomSession session, IReqEntity request, UserSession? name)
    {
        var target = _sessions.GetValueOrDefault(name?.SessionId ?? "");
        if (target is not null && !target.Rooms.Overlaps(session.Rooms))
            target = null;
        Answer(session, request, new BasicAck(), target is null ? ErrorCode.SessionNotFound : null);
        return target;
    }

    static string NewId => Guid.NewGuid().ToString("N");

    /// <summary>A client that lost its connection repeats what it has no answer to; the answer is among the frames that it gets again.</summary>
    static bool IsNew(RoomSession session, IReqEntity request)
    {
        if (session.LastRequest is { } last && (int)(request.id - last) <= 0)
            return false;
        session.LastRequest = request.id;
        return true;
    }

    static void AnswerMember(RoomSession session, IReqEntity request, List<RoomSession>? members) =>
        Answer(session, request, new BasicAck(), members is null ? ErrorCode.RoomNotJoined : null);

    static void Answer(RoomSession session, IReqEntity request, IAckEntity ack, string? error)
    {
        ack.id = request.id;
        ack.time = new();
        if (error is not null)
            ack.error = Refusal(error);
        session.Send(request.getEntityKind() + "_ack", ack);
    }

    static Error Refusal(string code) => new() { Code = code, Description = "" };

    // ---- rooms

    /// <returns>The reason when it can't be.</returns>
    string? Join(RoomSession session, string name, RoomOptions? options, out bool created)
    {
        created = false;
        if (string.IsNullOrEmpty(name))
            return ErrorCode.InvalidArgument;
        if (!_rules.MayJoin(name, session.Name.UserId))
            return ErrorCode.AuthorizationDenied;
        created = !_rooms.TryGetValue(name, out var room);
        if (created)
            _rooms[name] = room = (new() { Name = name, Node = "local" }, options ?? new(), []);
        // Only the battle knows who belongs into it. What members write at the door keeps nobody out.
        else if (room.Members.Contains(session))
            return null;
        Publish(
            room.Members,
            "pub_join_room",
            new PubJoinRoom
            {
                Id = NewId,
                Time = new(),
                Room = room.Room,
                Session = session.Name,
            }
        );
        room.Members.Add(session);
        Present(name, room.Members);
        session.Rooms.Add(name);
        return null;
    }

    void Leave(RoomSession session, string name, string reason)
    {
        session.Rooms.Remove(name);
        var (room, _, members) = _rooms[name];
        members.Remove(session);
        Present(name, members);
        // Nobody is left who waits for a word of the host.
        if (_led[name] is var led && members.TrueForAll(member => member.Name.UserId == led.Host))
            led.Asked = null;
        TellOfLeaving(members, room, session.Name, reason);
        if (members.Count == 0)
        {
            _rooms.Remove(name);
            _led.Remove(name);
        }
    }

    static void TellOfLeaving(List<RoomSession> members, Room room, UserSession gone, string reason) =>
        Publish(
            members,
            "pub_leave_room",
            new PubLeaveRoom
            {
                Id = NewId,
                Time = new(),
                Room = room,
                Sessions = { gone },
                Reason = reason,
            }
        );

    // ---- who leads

    void Present(string room, IEnumerable<RoomSession> members, bool isHostMissed = false)
    {
        if (!_led.TryGetValue(room, out var led))
            _led[room] = led = new();
        var host = _rules.Present(room, [.. members.Select(static member => member.Name.UserId)], isHostMissed);
        if (host != led.Host)
            led.Asked = null;
        led.Host = host;
    }

    bool MaySay(RoomSession session, BinMsgRoom message)
    {
        var led = _led[message.Room.Name];
        var isHost = session.Name.UserId == led.Host;
        if (!_rules.MaySay(message.Room.Name, session.Name.UserId, isHost, message.Type, message.Body.ToByteArray()))
            return false;
        led.Asked = isHost ? null : led.Asked ?? Stopwatch.GetTimestamp();
        return true;
    }

    /// <summary>A host who is still there without an answer, as while he loads, gets as much time again.</summary>
    void WaitLongerFor(RoomSession session)
    {
        foreach (var room in session.Rooms)
            if (_led[room] is { Asked: not null } led && led.Host == session.Name.UserId)
                led.Asked = Stopwatch.GetTimestamp();
    }

    /// <summary>Without a host the others can't go on, whether he is silent or never came.</summary>
    void Watch()
    {
        lock (_gate)
        {
            if (_isClosed)
                return;
            foreach (var (room, led) in _led.ToArray())
                if (led.Asked is { } asked && Stopwatch.GetElapsedTime(asked) > HostPatience)
                    Replace(room, led);
            foreach (var (user, breath) in _breaths)
                if (breath.IsFull)
                    _breaths.Remove(user);
        }
    }

    void Replace(string name, Leadership led)
    {
        led.Asked = null;
        var (room, _, members) = _rooms[name];
        if (members.Find(member => member.Name.UserId == led.Host) is { } silent)
        {
            End(silent, "silent");
            return;
        }
        var missed = led.Host;
        Present(name, members, isHostMissed: true);
        if (led.Host != missed)
            TellOfLeaving(members, room, new() { UserId = missed, SessionId = "" }, "absent");
    }

    List<RoomSession>? MembersFor(RoomSession session, Room? room) =>
        session.Rooms.Contains(room?.Name ?? "") ? _rooms[room!.Name].Members : null;

    static IEnumerable<UserSession> Names(List<RoomSession>? members) => members?.Select(static member => member.Name) ?? [];

    static void Publish(List<RoomSession>? members, string kind, IMessage happened)
    {
        foreach (var member in members ?? [])
            member.Send(kind, happened);
    }

    public void Dispose()
    {
        lock (_gate)
        {
            _isClosed = true;
            _watch.Dispose();
            foreach (var session in _sessions.Values)
                session.Farewell?.Dispose();
        }
    }
}
