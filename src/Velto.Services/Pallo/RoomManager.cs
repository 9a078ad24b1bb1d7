using Pallo.Entity;

namespace Pallo;

/// <summary>The rooms that the player is in, as the service last told.</summary>
sealed class RoomManager
{
    sealed record RoomInfo(Room Room, RoomOptions Options, HashSet<UserSession> Sessions);

    readonly List<RoomInfo> _rooms = []; // in the order in which they were joined

    public IEnumerable<Room> GetAllRooms() => _rooms.Select(static info => info.Room);

    /// <summary>A room that is there already stays as it is.</summary>
    public void AddRoom(Room room, RoomOptions? options, IEnumerable<UserSession> sessions)
    {
        if (Find(room) is null)
            _rooms.Add(new(room, options ?? new(), [.. sessions]));
    }

    public void RemoveRoom(Room room) => _rooms.RemoveAll(info => info.Room.Equals(room));

    public void SetRoomOptions(Room room, RoomOptions? options) => Find(room)?.Options.CopyFrom(options);

    public void AddUserSession(Room room, UserSession session) => Find(room)?.Sessions.Add(session);

    public void RemoveUserSessions(Room room, IEnumerable<UserSession> sessions) => Find(room)?.Sessions.ExceptWith(sessions);

    public Room? GetLatestRoomByName(string? name) =>
        string.IsNullOrEmpty(name) ? null : _rooms.FindLast(info => info.Room.name == name)?.Room;

    public RoomOptions? GetRoomOptions(IReadOnlyRoom room) => Find(room)?.Options;

    public IReadOnlyCollection<UserSession>? GetUserSessions(IReadOnlyRoom room) => Find(room)?.Sessions;

    public Dictionary<Room, RoomOptions> GetAllRoomsWithOptions() =>
        _rooms.ToDictionary(static info => info.Room, static info => info.Options);

    RoomInfo? Find(IReadOnlyRoom? room) => _rooms.Find(info => info.Room.name == room?.name && info.Room.node == room?.node);
}
