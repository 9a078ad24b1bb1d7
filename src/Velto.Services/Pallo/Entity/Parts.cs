using Google.Protobuf;

namespace Pallo.Entity;

// What the records are put together from, with their texts for the log.

public sealed partial class Time : ICustomDiagnosticMessage
{
    /// <summary>Ticks from the year 1 to 1970.</summary>
    public const long EPOCH = 621355968000000000,
        TICKS_OF_1SEC = 10000000;

    /// <param name="unix">Ticks of 100 nanoseconds since 1970.</param>
    public Time(long unix)
        : this() => Set(unix);

    // A new one is now.
    partial void OnConstruction() => Set(DateTime.UtcNow.Ticks - EPOCH);

    void Set(long unix)
    {
        s = unix / TICKS_OF_1SEC;
        ns = (int)(unix % TICKS_OF_1SEC) * 100;
    }

    public string ToDiagnosticString() => $"[Time: s={s}, ns={ns}]";
}

public sealed partial class UserSession : IReadOnlyUserSession, ICustomDiagnosticMessage
{
    public string ToDiagnosticString() => $"[UserSession: userId={userId}, sessionId={sessionId}]";
}

public sealed partial class Error : ICustomDiagnosticMessage
{
    public string ToDiagnosticString() => $"[Error: code={code}, description={description}]";
}

public sealed partial class Room : IReadOnlyRoom, ICustomDiagnosticMessage
{
    public Room(string? name, string? node)
        : this()
    {
        this.name = name;
        this.node = node;
    }

    public Room(IReadOnlyRoom room)
        : this(room.name, room.node) { }

    public string ToDiagnosticString() => $"[Room: name={name}, node={node}]";
}

public sealed partial class SessionOptions : ICustomDiagnosticMessage
{
    public SessionOptions(int reconnectDuration)
        : this() => this.reconnectDuration = reconnectDuration;

    public string ToDiagnosticString() => $"[SessionOptions: reconnectDuration={reconnectDuration}]";
}

public sealed partial class RoomOptions : IReadOnlyRoomOptions, ICustomDiagnosticMessage
{
    /// <summary>Takes over what is said there; tags only when there are some.</summary>
    /// <param name="overwriteWithNull">Also what is not said.</param>
    public void CopyFrom(RoomOptions? options, bool overwriteWithNull)
    {
        if (options is null)
            return;
        var old = overwriteWithNull ? null : this;
        title = options.title ?? old?.title;
        description = options.description ?? old?.description;
        hidden = options.hidden ?? old?.hidden;
        locked = options.locked ?? old?.locked;
        maxSessions = options.maxSessions ?? old?.maxSessions;
        tags = options.tags ?? tags;
    }

    public string ToDiagnosticString() =>
        $"[RoomOptions: title={title}, description={description}, tags={(tags is null ? "null" : $"[{string.Join(",", tags)}]")}, hidden={hidden}, locked={locked}, maxSessions={maxSessions}]";
}
