namespace Velto;

/// <summary>One guild, and the button that asks to join it or takes that back.</summary>
[Family(Loader = "Guild", Order = 9)]
public partial class GuildDetailPopupViewModel : GenericPopupViewModel
{
    public partial GuildSearchCellData? Guild { get; set; }

    [Command]
    public partial void ExecuteGuildDetailPending(GuildSearchCellData arg);

    [Command]
    public partial void ExecuteGuildDetailCancel(GuildSearchCellData arg);
}
