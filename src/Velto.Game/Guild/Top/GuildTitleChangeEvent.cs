namespace Velto;

/// <summary>Changes the title above the guild's pages.</summary>
public class GuildTitleChangeEvent
{
    public required string title;
}
