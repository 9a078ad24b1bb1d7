using Pallo.Entity;

namespace Pallo;

/// <summary>The rooms that the player is in, as the service last told.</summary>
sealed class RoomManager
{
    sealed record RoomInfo(Room Room, RoomOptions Options, HashSet<UserSession> Sessions);

    readonly List<RoomInfo> _rooms = []; // in the order in which they were joined

    public IEnumerable<Room> GetAllRooms() => _rooms.Select(static info => info.Room);

    /// <summary>A room that is there already stays as it is.</summary>
    public void AddRoom(Room room, RoomOptions? options, UserSession[]? sessions)
    {
        if (Find(room) is null)
            _rooms.Add(new(room, options ?? new(), [.. sessions ?? []]));
    }

    public void RemoveRoom(Room? room) => _rooms.RemoveAll(info => info.Room.Equals(room));

    public void SetRoomOptions(Room? room, RoomOptions? options) => Find(room)?.Options.CopyFrom(options, overwriteWithNull: true);

    public void AddUserSessions(Room? room, UserSession[] sessions) => Find(room)?.Sessions.UnionWith(sessions);

    public void RemoveUserSessions(Room? room, UserSession[] sessions) => Find(room)?.Sessions.ExceptWith(sessions);

    public Room? GetLatestRoomByName(string? name) =>
        string.IsNullOrEmpty(name) ? null : _rooms.FindLast(info => info.Room.name == name)?.Room;

    public RoomOptions? GetRoomOptions(IReadOnlyRoom room) => Find(room)?.Options;

    /// <summary>Of the one that was joined first.</summary>
    public RoomOptions? GetRoomOptions(string name) => Find(name)?.Options;

    public IReadOnlyCollection<UserSession>? GetUserSessions(IReadOnlyRoom room) => Find(room)?.Sessions;

    public IReadOnlyCollection<UserSession>? GetUserSessions(string name) => Find(name)?.Sessions;

    RoomInfo? Find(string name) => _rooms.Find(info => info.Room.name == name);

    public Dictionary<Room, RoomOptions> GetAllRoomsWithOptions() =>
        _rooms.ToDictionary(static info => info.Room, static info => info.Options);

    RoomInfo? Find(IReadOnlyRoom? room) => _rooms.Find(info => info.Room.name == room?.name && info.Room.node == room?.node);
}
