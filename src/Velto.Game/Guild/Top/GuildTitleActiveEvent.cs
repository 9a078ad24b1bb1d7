namespace Velto;

/// <summary>Shows or hides the title above the guild's pages.</summary>
public class GuildTitleActiveEvent
{
    public bool isActiveTitle;
}
