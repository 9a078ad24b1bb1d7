namespace Velto;

/// <summary>The player steps back from one of the guild's pages; null before the first one is shown.</summary>
public class GuildContentBackEvent
{
    public required GuildContentViewModel? viewModel;
}
