using Pallo.Entity;

namespace Pallo.DTO;

/// <summary>A room that was joined, with those in it.</summary>
public readonly record struct JoinRoom(IReqEntity Request, IReadOnlyRoom Room, bool Created, IReadOnlyRoomOptions? Options, IReadOnlyUserSession[] Sessions);

/// <summary>A room whose options were changed.</summary>
public readonly record struct EditRoom(IReqEntity Request, IReadOnlyRoom Room, IReadOnlyRoomOptions? Options);

/// <summary>A room that was left.</summary>
public readonly record struct LeaveRoom(IReqEntity Request, IReadOnlyRoom Room);
