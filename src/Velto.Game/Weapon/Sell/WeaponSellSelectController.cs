namespace Velto;

/// <summary>Sells the chosen weapons, once the player has agreed.</summary>
public class WeaponSellSelectController : WeaponSellSelectControllerBase
{
    static WeaponSellWork Work => WorkManager.WeaponSellWork;

    protected override void InitializeWeaponSellSelect(WeaponSellSelectViewModel viewModel)
    {
        base.InitializeWeaponSellSelect(viewModel);
        StartRoutine(WeaponSellSelectInit(viewModel));
    }

    async Routine WeaponSellSelectInit(WeaponSellSelectViewModel screen)
    {
        screen.CurrentGold = Work.GetCurrentGold();
        if (!await Work.WaitForIdle())
            return;
        screen.Sortkey = Work.TargetWeaponFilter.SortKey;
        ReloadDisplayWeaponList(screen);
        ReloadSelectedWeapons(screen);
        screen.IsLoaded = true;
    }

    static void ReloadDisplayWeaponList(WeaponSellSelectViewModel screen) => screen.CurrentDisplayWeapons = Work.TargetCandidateWeaponList;

    static void ReloadSelectedWeapons(WeaponSellSelectViewModel screen)
    {
        screen.VirtualSellingPrice = Work.VirtualSellingPrice;
        screen.SelectedWeapons = Work.SellWeaponList;
    }

    // ---- the choice

    protected override void WeaponSellChangeDisplayWeapon(WeaponSellSelectViewModel viewModel, WeaponPosition arg)
    {
        Work.SetTargetWeaponPositionTag(arg);
        ReloadDisplayWeaponList(viewModel);
        viewModel.CurrentWeapon = arg;
    }

    protected override void WeaponSellSelectWeaponCell(WeaponSellSelectViewModel viewModel, IUserWeaponData arg)
    {
        Work.SetSellWeaponList(arg.UserWeaponId);
        ReloadSelectedWeapons(viewModel);
    }

    protected override void WeaponSellDeselectWeaponCell(WeaponSellSelectViewModel viewModel, IUserWeaponData arg)
    {
        Work.RemoveSellWeaponList(arg.UserWeaponId);
        ReloadSelectedWeapons(viewModel);
    }

    protected override void WeaponSellShowWeaponDetail(WeaponSellSelectViewModel viewModel, IUserWeaponData arg) =>
        this.ShowWeaponDetailPopup(arg, hasLockIcon: false);

    protected override void WeaponSellShowSortPopup(WeaponSellSelectViewModel viewModel) =>
        this.ShowWeaponSortPopup(
            WeaponSortContentType.WEAPON_DISSOLVE,
            Work.TargetWeaponFilter,
            filter =>
            {
                Work.ExecuteTargetCandidateWeaponSort(filter.Attributes, filter.SortKey, filter.SortType);
                viewModel.Sortkey = filter.SortKey;
                ReloadDisplayWeaponList(viewModel);
                viewModel.IsSorted = true;
            }
        );

    // ---- selling

    protected override void WeaponSellShowConfirmPopup(WeaponSellSelectViewModel viewModel) => StartRoutine(WeaponSellExecute(viewModel));

    async Routine WeaponSellExecute(WeaponSellSelectViewModel screen)
    {
        if (!await this.Agree<WeaponSellConfirmPopupViewModel>(Describe, static () => Work.WarningList))
            return;
        if (await Call((done, fail) => Work.Execute(done, fail, OnMissionComplete)))
            AfterExecuteWeaponSell(screen);

        void Describe(WeaponSellConfirmPopupViewModel popup, GenericPopupData frame)
        {
            popup.VirtualSellingPrice = screen.VirtualSellingPrice;
            popup.WeaponCount = Work.SellWeaponList.Count;
            popup.CurrentGold = screen.CurrentGold;
            foreach (var warning in Work.WarningList ?? [])
                popup.WarningList.Add(warning);
        }
    }

    static void AfterExecuteWeaponSell(WeaponSellSelectViewModel screen)
    {
        ReloadDisplayWeaponList(screen);
        ReloadSelectedWeapons(screen);
        screen.AfterGold = Work.GetCurrentGold();
        screen.IsWeaponSellExecuted = true;
    }

    protected override void WeaponSellShowEndPopup(WeaponSellSelectViewModel viewModel) =>
        PopupRequests.PublishPopup<WeaponSellCompletePopupViewModel>(
            Kernel,
            (popup, _) =>
            {
                popup.BeforeGold = viewModel.CurrentGold;
                popup.AfterGold = viewModel.AfterGold;
            },
            onClose: (_, _) => ReloadInformation(viewModel)
        );

    static void ReloadInformation(WeaponSellSelectViewModel screen)
    {
        ReloadSelectedWeapons(screen);
        screen.CurrentGold = Work.GetCurrentGold();
    }

    protected override void BackFromWeaponSell(WeaponSellSelectViewModel viewModel) =>
        Publish(new ContentChangeEvent { content = OutGameContentsType.CultivationMenu });
}
