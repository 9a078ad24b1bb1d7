namespace Velto;

/// <summary>Changes between the two lists and opens what belongs to them.</summary>
public class PresentListContentController : PresentListContentControllerBase
{
    protected override void ChangeListType(PresentListContentViewModel viewModel, PresentTab arg)
    {
        viewModel.CurrentListType = arg;
        viewModel.GetCurrentListTypePresents()?.IsTabSwitch = true;
    }

    protected override void ReceivePackagePresent(PresentListContentViewModel viewModel)
    {
        if (viewModel.GetCurrentListTypePresents() is { } list)
            Publish(new PresentReceivePackageEvent { tab = viewModel.CurrentListType, vm = list });
    }

    // The popup changes a copy: a player who gives up keeps the list as it was.
    protected override void ShowPresentRefinePopup(PresentListContentViewModel viewModel) =>
        PopupRequests.PublishPopup<PresentRefinePopupViewModel>(
            Kernel,
            (popup, data) =>
            {
                var list = viewModel.GetCurrentListTypePresents();
                data.Title = I18nHelper.Get("REFINE");
                popup.Id = "PresentRefinePopup";
                popup.PresentList = list;
                popup.Filter = list?.Filter?.Copy() ?? WorkManager.PresentWork.DefaultFilter;
            }
        );

    protected override void ShowPresentHistory(PresentListContentViewModel viewModel) =>
        PopupRequests.PublishPopup<PresentHistoryPopupViewModel>(
            Kernel,
            (popup, data) =>
            {
                data.Title = I18nHelper.Get("RECEIVE_HISTORY");
                data.ButtonType = PopupFooterButtonType.CLOSE;
                popup.Id = "PresentHistoryPopup";
                popup.Show(WorkManager.PresentWork.GetLastLoadedPresentTabData(PresentTab.HISTORY));
            }
        );

    protected override void SwitchInteractive(PresentListContentViewModel viewModel, bool arg)
    {
        if (arg)
            this.PublishEnableInteractableEvent();
        else
            this.PublishDisableInteractableEvent();
    }

    protected override void ShowPresentDetailPopup(PresentListContentViewModel viewModel, IReward arg)
    {
        if (arg is { RewardType: RewardType.ITEM, Item.ItemId: { Length: > 0 } itemId })
            this.ShowItemDetailPopup(itemId, ItemDetailPopupType.REWARD);
        else if (arg is { RewardType: RewardType.WEAPON, Weapon: { } weapon })
            this.ShowInitialWeaponDetailPopup(weapon);
    }
}
