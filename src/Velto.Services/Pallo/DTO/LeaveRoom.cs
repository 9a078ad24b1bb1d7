using Pallo.Entity;

namespace Pallo.DTO;

/// <summary>A room that was left.</summary>
public readonly record struct LeaveRoom(IReqEntity Request, IReadOnlyRoom Room)
{
    public override string ToString() =>
        $"[LeaveRoom: Id={Request?.id}, Kind={Request?.getEntityKind()}, ReqTime={Request?.time}, Room={Room}]";
}
