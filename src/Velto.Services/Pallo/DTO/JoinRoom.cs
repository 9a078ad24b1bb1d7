using Pallo.Entity;

namespace Pallo.DTO;

/// <summary>A room that was joined, with those in it.</summary>
public readonly record struct JoinRoom(
    IReqEntity Request,
    IReadOnlyRoom Room,
    bool Created,
    IReadOnlyRoomOptions? Options,
    IReadOnlyUserSession[] Sessions
)
{
    public override string ToString() =>
        $"[JoinRoom: Id={Request?.id}, Kind={Request?.getEntityKind()}, ReqTime={Request?.time}, Room={Room}, Created={Created}, Options={Options}, Sessions={string.Join<IReadOnlyUserSession>(", ", Sessions ?? [])}]";
}
