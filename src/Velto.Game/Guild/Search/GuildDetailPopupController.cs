namespace Velto;

/// <summary>Hands what the player asks for to the search, which knows whether he may.</summary>
public class GuildDetailPopupController : GuildDetailPopupControllerBase
{
    protected override void GuildDetailPending(GuildDetailPopupViewModel viewModel, GuildSearchCellData guild) =>
        Publish(new GuildRequestEvent { data = guild });

    protected override void GuildDetailCancel(GuildDetailPopupViewModel viewModel, GuildSearchCellData guild) =>
        Publish(new GuildRequestEvent { data = guild });
}
