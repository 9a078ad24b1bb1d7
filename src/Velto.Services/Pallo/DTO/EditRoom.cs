using Pallo.Entity;

namespace Pallo.DTO;

/// <summary>A room whose options were changed.</summary>
[Spare]
public readonly record struct EditRoom(IReqEntity Request, IReadOnlyRoom Room, IReadOnlyRoomOptions? Options)
{
    public override string ToString() =>
        $"[EditRoom: Id={Request?.id}, Kind={Request?.getEntityKind()}, ReqTime={Request?.time}, Room={Room}, Options={Options}]";
}
