namespace Velto;

/// <summary>Uses a rope when the guild can pay and the player agrees; everything leads back to the list.</summary>
public class GuildWarpMaterialListPopupController : GuildWarpMaterialListPopupControllerBase
{
    static GuildWork GuildWork => WorkManager.GuildWork;

    protected override void GuildActivateWarpMaterial(GuildWarpMaterialListPopupViewModel viewModel, GuildWarpMaterialCellData material)
    {
        if (WorkManager.UserGuildDataManager.GetUserGuildGold() >= material.Gold)
            ShowGuildWarpMaterialConfirmPopup(viewModel, material);
        else
            ShowMessage("GUILD_ACTIVATE_DISABLE");
    }

    void ShowGuildWarpMaterialConfirmPopup(GuildWarpMaterialListPopupViewModel viewModel, GuildWarpMaterialCellData material) =>
        PopupRequests.PublishPopup<GuildWarpMaterialConfirmPopupViewModel>(
            Kernel,
            (popup, _) =>
            {
                popup.Id = nameof(GuildWarpMaterialConfirmPopupViewModel);
                popup.GuildWarpMaterial = material;
            },
            stashCurrentPopup: true,
            (_, canceled) =>
            {
                if (!canceled)
                    StartRoutine(ExecuteActivateWarpMaterial(viewModel, material));
            }
        );

    async Routine ExecuteActivateWarpMaterial(GuildWarpMaterialListPopupViewModel viewModel, GuildWarpMaterialCellData material)
    {
        var (_, isActive) = await Ask<bool>(
            (done, fail) => GuildWork.ExecuteActivateWarpMaterial(material.WarpMaterialId, done, fail, OnMissionComplete)
        );
        if (isActive)
            ShowMessage("GUILD_ACTIVATE_SUCCESS");
        viewModel.GuildWarpMaterialDataList = GuildWork.GetWarpMaterialCellDataList();
    }

    void ShowMessage(string bodyKey) => ShowSimplePopup("", I18nHelper.Get(bodyKey), SimplePopupType.SIMPLE_NO_TITLE);
}
