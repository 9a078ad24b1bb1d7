using Google.Protobuf;

namespace Pallo.Entity;

/// <summary>What the client asks of the service.</summary>
public interface IReqEntity : IMessage
{
    /// <summary>Given when it is sent.</summary>
    uint Id { get; set; }
    Time Time { get; set; }

    /// <summary>The word before the record on the wire.</summary>
    string getEntityKind();
}

/// <summary>The service's answer to one request.</summary>
public interface IAckEntity : IMessage
{
    uint Id { get; set; }
    Time Time { get; set; }

    /// <summary>None when it went well.</summary>
    Error Error { get; set; }
}

public interface IReadOnlyRoom
{
    string? name { get; }
    string? node { get; }
}

public interface IReadOnlyUserSession
{
    string? userId { get; }
    string? sessionId { get; }
}

public interface IReadOnlyRoomOptions
{
    string? title { get; }
    string? description { get; }
    IReadOnlyList<string> tags { get; }
    bool? hidden { get; }
    bool? locked { get; }
    int? maxSessions { get; }
}

public sealed partial class Room : IReadOnlyRoom
{
    public string? name => HasName ? Name : null;
    public string? node => HasNode ? Node : null;
}

public sealed partial class UserSession : IReadOnlyUserSession
{
    public string? userId => HasUserId ? UserId : null;
    public string? sessionId => HasSessionId ? SessionId : null;
}

public sealed partial class RoomOptions : IReadOnlyRoomOptions
{
    string? IReadOnlyRoomOptions.title => HasTitle ? Title : null;
    string? IReadOnlyRoomOptions.description => HasDescription ? Description : null;
    IReadOnlyList<string> IReadOnlyRoomOptions.tags => Tags;
    bool? IReadOnlyRoomOptions.hidden => HasHidden ? Hidden : null;
    bool? IReadOnlyRoomOptions.locked => HasLocked ? Locked : null;
    int? IReadOnlyRoomOptions.maxSessions => HasMaxSessions ? MaxSessions : null;

    /// <summary>Takes over everything, also what is not set there; tags only when there are some.</summary>
    public void CopyFrom(RoomOptions? options)
    {
        if (options is null) return;
        string[] tags = [.. options.Tags.Count > 0 ? options.Tags : Tags];
        ClearTitle();
        ClearDescription();
        ClearHidden();
        ClearLocked();
        ClearMaxSessions();
        MergeFrom(options);
        Tags.Clear();
        Tags.Add(tags);
    }
}

public sealed partial class Time
{
    public static Time Now => new(DateTime.UtcNow.Ticks - DateTime.UnixEpoch.Ticks);

    /// <param name="unix">Ticks of 100 nanoseconds since 1970.</param>
    public Time(long unix) : this() => (S, Ns) = (unix / TimeSpan.TicksPerSecond, (int)(unix % TimeSpan.TicksPerSecond) * 100);
}

public sealed partial class Handshake : IReqEntity { public string getEntityKind() => "handshake2"; }
public sealed partial class CreateRoom : IReqEntity { public string getEntityKind() => "create_room"; }
public sealed partial class JoinRoom : IReqEntity { public string getEntityKind() => "join_room"; }
public sealed partial class JoinOrCreateRoom : IReqEntity { public string getEntityKind() => "join_or_create_room"; }
public sealed partial class LeaveRoom : IReqEntity { public string getEntityKind() => "leave_room"; }
public sealed partial class EditRoom : IReqEntity { public string getEntityKind() => "edit_room"; }
public sealed partial class EditSession : IReqEntity { public string getEntityKind() => "edit_session"; }
public sealed partial class MsgRoom : IReqEntity { public string getEntityKind() => "msg_room"; }
public sealed partial class BinMsgRoom : IReqEntity { public string getEntityKind() => "bin_msg_room"; }
public sealed partial class MsgUser : IReqEntity { public string getEntityKind() => "msg_user"; }
public sealed partial class BinMsgUser : IReqEntity { public string getEntityKind() => "bin_msg_user"; }
public sealed partial class Bye : IReqEntity { public string getEntityKind() => "bye"; }

public sealed partial class HandshakeAck : IAckEntity;
public sealed partial class BasicAck : IAckEntity;
public sealed partial class CreateRoomAck : IAckEntity;
public sealed partial class JoinRoomAck : IAckEntity;
public sealed partial class JoinOrCreateRoomAck : IAckEntity;
public sealed partial class EditRoomAck : IAckEntity;
public sealed partial class EditSessionAck : IAckEntity;
