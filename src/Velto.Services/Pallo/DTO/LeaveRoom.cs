using Pallo.Entity;

namespace Pallo.DTO;

/// <summary>A room that was left.</summary>
public readonly record struct LeaveRoom(IReqEntity Request, IReadOnlyRoom Room);
