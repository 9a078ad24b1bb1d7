namespace Pallo.Entity;

// What clients ask of the service. Each is dated when it is made.

public sealed partial class Handshake : IReqEntity
{
    public Handshake(string? appId, string? authToken)
        : this()
    {
        this.appId = appId;
        this.authToken = authToken;
    }

    /// <summary>Takes up the session again when both it and its token are known.</summary>
    public Handshake(string? appId, string? authToken, UserSession? session, byte[]? token, uint lastSeq, int reconnectDuration)
        : this(appId, authToken)
    {
        if (session is not null && token is not null)
            reconnect = new()
            {
                session = session,
                token = token,
                lastSeq = lastSeq,
            };
        options = new(reconnectDuration);
    }

    public string getEntityKind() => "handshake2";

    partial void OnConstruction() => time = new();
}

public sealed partial class CreateRoom : IReqEntity
{
    public CreateRoom(string roomName, RoomOptions? options)
        : this()
    {
        name = roomName;
        this.options = options;
    }

    public string getEntityKind() => "create_room";

    partial void OnConstruction() => time = new();
}

public sealed partial class JoinRoom : IReqEntity
{
    public JoinRoom(Room room)
        : this() => this.room = room;

    public string getEntityKind() => "join_room";

    partial void OnConstruction() => time = new();
}

public sealed partial class JoinOrCreateRoom : IReqEntity
{
    public JoinOrCreateRoom(string roomName, RoomOptions? options)
        : this()
    {
        name = roomName;
        this.options = options;
    }

    public string getEntityKind() => "join_or_create_room";

    partial void OnConstruction() => time = new();
}

public sealed partial class LeaveRoom : IReqEntity
{
    public LeaveRoom(Room room)
        : this() => this.room = room;

    public string getEntityKind() => "leave_room";

    partial void OnConstruction() => time = new();
}

public sealed partial class EditRoom : IReqEntity
{
    public EditRoom(Room room, RoomOptions options)
        : this()
    {
        this.room = room;
        this.options = options;
    }

    public string getEntityKind() => "edit_room";

    partial void OnConstruction() => time = new();
}

public sealed partial class EditSession : IReqEntity
{
    public EditSession(SessionOptions options)
        : this() => this.options = options;

    public string getEntityKind() => "edit_session";

    partial void OnConstruction() => time = new();
}

public sealed partial class MsgRoom : IReqEntity
{
    public MsgRoom(Room room, string body, string type)
        : this()
    {
        this.room = room;
        this.body = body;
        this.type = type;
    }

    public string getEntityKind() => "msg_room";

    partial void OnConstruction() => time = new();
}

public sealed partial class BinMsgRoom : IReqEntity
{
    public BinMsgRoom(Room room, byte[] body, string type)
        : this()
    {
        this.room = room;
        this.body = body;
        this.type = type;
    }

    public string getEntityKind() => "bin_msg_room";

    partial void OnConstruction() => time = new();
}

public sealed partial class MsgUser : IReqEntity
{
    public MsgUser(UserSession target, string body, string type)
        : this()
    {
        this.target = target;
        this.body = body;
        this.type = type;
    }

    public string getEntityKind() => "msg_user";

    partial void OnConstruction() => time = new();
}

public sealed partial class BinMsgUser : IReqEntity
{
    public BinMsgUser(UserSession target, byte[] body, string type)
        : this()
    {
        this.target = target;
        this.body = body;
        this.type = type;
    }

    public string getEntityKind() => "bin_msg_user";

    partial void OnConstruction() => time = new();
}

public sealed partial class Bye : IReqEntity
{
    public string getEntityKind() => "bye";

    partial void OnConstruction() => time = new();
}
