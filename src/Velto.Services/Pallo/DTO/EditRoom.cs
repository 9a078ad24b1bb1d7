using Pallo.Entity;

namespace Pallo.DTO;

/// <summary>A room whose options were changed.</summary>
public readonly record struct EditRoom(IReqEntity Request, IReadOnlyRoom Room, IReadOnlyRoomOptions? Options);
