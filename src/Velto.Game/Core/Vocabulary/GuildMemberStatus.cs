namespace Velto;

/// <summary>Tie of a player to a guild.</summary>
public enum GuildMemberStatus
{
    NONE,
    MEMBER,
    INVITATION,
    PENDING,
    REJECT_INVITATION,
    REJECT_PENDING,
    LEAVE,
    DISMISS,
}
