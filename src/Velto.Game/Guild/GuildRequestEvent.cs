namespace Velto;

/// <summary>The player asks to join a guild, or takes that back.</summary>
public class GuildRequestEvent
{
    public required GuildSearchCellData data;
}
