using Pallo.Entity;

namespace Pallo.DTO;

/// <summary>A room that was joined, with those in it.</summary>
public readonly record struct JoinRoom(
    IReqEntity Request,
    IReadOnlyRoom Room,
    bool Created,
    IReadOnlyRoomOptions? Options,
    IReadOnlyUserSession[] Sessions
);
