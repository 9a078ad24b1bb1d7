namespace Velto;

/// <summary>What the player types to find a guild.</summary>
public enum GuildSearchType
{
    ID,
    NAME,
}
