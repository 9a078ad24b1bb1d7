namespace Velto;

/// <summary>Finds a guild and asks to join it.</summary>
[Family(Loader = "Guild", Order = 4)]
public partial class GuildSearchViewModel : GuildContentViewModel
{
    [Command]
    public partial void ExecuteGuildPending(GuildSearchCellData arg);

    [Command]
    public partial void ExecuteGuildCancel(GuildSearchCellData arg);

    [Command]
    public partial void ExecuteGuildIdSearch(string arg);

    [Command]
    public partial void ExecuteGuildNameSearch(string arg);

    [Command]
    public partial void ExecuteReloadRandomList();
}
