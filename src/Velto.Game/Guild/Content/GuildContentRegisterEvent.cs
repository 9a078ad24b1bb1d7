namespace Velto;

/// <summary>One of the guild's pages is ready.</summary>
public class GuildContentRegisterEvent
{
    public required GuildContentViewModel viewModel;
}
