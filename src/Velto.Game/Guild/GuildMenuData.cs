namespace Velto;

/// <summary>What a player without a guild can do.</summary>
public class GuildMenuData : IGuildContentData
{
    public bool CreateEnabled;
    public bool SearchEnabled;
}
