namespace Velto;

/// <summary>The player steps back from one of the guild's pages.</summary>
public class GuildContentBackEvent
{
    public required ViewModel viewModel;
}
