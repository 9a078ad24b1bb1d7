using Pallo;

namespace Velto;

/// <summary>Whether a member got into the room of his battle, and if not, where it failed.</summary>
public class OpenAndJoinOrCreateRoomResult
{
    public OpenResult openResult = null!;
    public JoinRoomResult? joinRoomResult;

    public bool IsSuccess => openResult is { success: true } && joinRoomResult is { IsError: false };
    public bool IsError => !IsSuccess;
}
