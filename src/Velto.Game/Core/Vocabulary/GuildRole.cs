namespace Velto;

/// <summary>Rank of a guild member.</summary>
public enum GuildRole
{
    NONE,
    LEADER,
    SUB_LEADER,
    NORMAL,
}
