namespace Velto;

/// <summary>Leads on to the ways of growth. The lock is told to the server once, when the popup closes.</summary>
public class WeaponDetailPopupController : WeaponDetailPopupControllerBase
{
    protected override void StartPopupOpenTransition(PopupViewModel viewModel)
    {
        if (viewModel is WeaponDetailPopupViewModel { UserWeapon: { } weapon } popup)
            popup.IsLock = weapon.IsLock;
        base.StartPopupOpenTransition(viewModel);
    }

    protected override void WeaponDetailLock(WeaponDetailPopupViewModel viewModel) => viewModel.IsLock = !viewModel.IsLock;

    protected override void WeaponDetailLiberateButtonClicked(WeaponDetailPopupViewModel viewModel) =>
        WeaponDetailFooterButtonClicked(viewModel, OutGameContentsType.WeaponLiberate);

    protected override void WeaponDetailFooterButtonClicked(WeaponDetailPopupViewModel viewModel, OutGameContentsType content)
    {
        ClosePopup(viewModel);
        Publish(
            new ContentChangeEvent
            {
                content = content,
                nextSubContentData = new WeaponCultivationSubcontentData { userWeaponId = viewModel.UserWeapon!.UserWeaponId },
            }
        );
    }

    protected override void ClosePopup(PopupViewModel viewModel)
    {
        if (viewModel is WeaponDetailPopupViewModel { WillClose: false, UserWeapon: { } weapon } popup && weapon.IsLock != popup.IsLock)
            StoreLock(popup, weapon);
        base.ClosePopup(viewModel);
    }

    void StoreLock(WeaponDetailPopupViewModel popup, IUserWeaponData weapon)
    {
        this.PublishConnectingStartEvent();
        WorkManager.WeaponDetailWork.Init(weapon.UserWeaponId);
        WorkManager.WeaponDetailWork.Lock(
            popup.IsLock,
            stored =>
            {
                popup.UserWeapon = stored;
                popup.WillLock = true;
                this.PublishConnectingEndEvent();
            },
            OnApiError,
            OnMissionComplete
        );
    }
}
