namespace Pallo.Entity;

// What stands before each request on the wire, and which records are answers.

public sealed partial class Handshake : IReqEntity
{
    public string getEntityKind() => "handshake2";
}

public sealed partial class CreateRoom : IReqEntity
{
    public string getEntityKind() => "create_room";
}

public sealed partial class JoinRoom : IReqEntity
{
    public string getEntityKind() => "join_room";
}

public sealed partial class JoinOrCreateRoom : IReqEntity
{
    public string getEntityKind() => "join_or_create_room";
}

public sealed partial class LeaveRoom : IReqEntity
{
    public string getEntityKind() => "leave_room";
}

public sealed partial class EditRoom : IReqEntity
{
    public string getEntityKind() => "edit_room";
}

public sealed partial class EditSession : IReqEntity
{
    public string getEntityKind() => "edit_session";
}

public sealed partial class MsgRoom : IReqEntity
{
    public string getEntityKind() => "msg_room";
}

public sealed partial class BinMsgRoom : IReqEntity
{
    public string getEntityKind() => "bin_msg_room";
}

public sealed partial class MsgUser : IReqEntity
{
    public string getEntityKind() => "msg_user";
}

public sealed partial class BinMsgUser : IReqEntity
{
    public string getEntityKind() => "bin_msg_user";
}

public sealed partial class Bye : IReqEntity
{
    public string getEntityKind() => "bye";
}

public sealed partial class HandshakeAck : IAckEntity;

public sealed partial class BasicAck : IAckEntity;

public sealed partial class CreateRoomAck : IAckEntity;

public sealed partial class JoinRoomAck : IAckEntity;

public sealed partial class JoinOrCreateRoomAck : IAckEntity;

public sealed partial class EditRoomAck : IAckEntity;

public sealed partial class EditSessionAck : IAckEntity;
