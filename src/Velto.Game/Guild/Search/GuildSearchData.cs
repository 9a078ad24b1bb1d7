namespace Velto;

/// <summary>Guilds that look for members, and those the player has asked.</summary>
public class GuildSearchData : IGuildContentData
{
    public List<GuildSearchCellData> randomList = [];
    public List<GuildSearchCellData> unapprovedList = [];
}
