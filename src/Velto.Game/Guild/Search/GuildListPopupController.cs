namespace Velto;

/// <summary>Opens one of the guilds found, or hands what the player asks for to the search.</summary>
public class GuildListPopupController : GuildListPopupControllerBase
{
    protected override void GuildListPending(GuildListPopupViewModel viewModel, GuildSearchCellData guild) =>
        Publish(new GuildRequestEvent { data = guild });

    protected override void GuildListCancel(GuildListPopupViewModel viewModel, GuildSearchCellData guild) =>
        Publish(new GuildRequestEvent { data = guild });

    protected override void ShowGuildListDetail(GuildListPopupViewModel viewModel, GuildSearchCellData? guild) =>
        this.ShowGuildDetailPopup(guild);
}
