namespace Velto;

/// <summary>Tie between the player and another one.</summary>
public enum FriendStatus
{
    NONE = -1,
    FRIEND,
    PENDING,
    UNAPPROVED,
}
