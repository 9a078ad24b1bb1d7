namespace Velto;

/// <summary>The guilds that a search has found.</summary>
[Family(Loader = "Guild", Order = 10)]
public partial class GuildListPopupViewModel : GenericPopupViewModel
{
    public partial List<GuildSearchCellData>? GuildDataList { get; set; }

    [Command]
    public partial void ExecuteGuildListPending(GuildSearchCellData arg);

    [Command]
    public partial void ExecuteGuildListCancel(GuildSearchCellData arg);

    [Command]
    public partial void ExecuteShowGuildListDetail(GuildSearchCellData? arg);
}
