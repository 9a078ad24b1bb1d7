namespace Velto;

/// <summary>Uses a rope when the guild can pay and the player agrees, and comes back to the list in any case.</summary>
public class GuildWarpMaterialListPopupController : GuildWarpMaterialListPopupControllerBase
{
    static GuildWork GuildWork => WorkManager.GuildWork;

    // The list was opened to be kept, so it waits below the question.
    protected override void GuildActivateWarpMaterial(GuildWarpMaterialListPopupViewModel viewModel, GuildWarpMaterialCellData material)
    {
        Publish(new ClosePopupEvent { Popup = viewModel });
        if (WorkManager.UserGuildDataManager.GetUserGuildGold() >= material.Gold)
            ShowGuildWarpMaterialConfirmPopup(viewModel, material);
        else
            ShowMessage("GUILD_ACTIVATE_DISABLE", () => ShowStashedPopup(true));
    }

    void ShowGuildWarpMaterialConfirmPopup(GuildWarpMaterialListPopupViewModel viewModel, GuildWarpMaterialCellData material) =>
        PopupRequests.PublishPopup<GuildWarpMaterialConfirmPopupViewModel>(
            Kernel,
            (popup, _) =>
            {
                popup.Id = nameof(GuildWarpMaterialConfirmPopupViewModel);
                popup.GuildWarpMaterial = material;
            },
            stashCurrentPopup: false,
            (_, canceled) =>
            {
                if (canceled)
                    ShowStashedPopup(true);
                else
                    StartRoutine(ExecuteActivateWarpMaterial(viewModel, material));
            }
        );

    async Routine ExecuteActivateWarpMaterial(GuildWarpMaterialListPopupViewModel viewModel, GuildWarpMaterialCellData material)
    {
        var (_, isActive) = await Ask<bool>(
            (done, fail) => GuildWork.ExecuteActivateWarpMaterial(material.WarpMaterialId, done, fail, OnMissionComplete)
        );
        if (isActive)
            ShowMessage("GUILD_ACTIVATE_SUCCESS", () => ComeBack(viewModel));
        else
            ComeBack(viewModel); // the message of a refusal has been read
    }

    void ComeBack(GuildWarpMaterialListPopupViewModel viewModel)
    {
        ShowStashedPopup(true);
        viewModel.GuildWarpMaterialDataList = GuildWork.GetWarpMaterialCellDataList();
    }

    void ShowMessage(string bodyKey, Action onClosed) =>
        ShowSimplePopup("", I18nHelper.Get(bodyKey), SimplePopupType.SIMPLE_NO_TITLE, onClosed);
}
