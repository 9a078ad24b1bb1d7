namespace Velto;

/// <summary>Takes the chosen weapons apart, once the player has agreed.</summary>
public class WeaponDissolveSelectController : WeaponDissolveSelectControllerBase
{
    static WeaponDissolveWork Work => WorkManager.WeaponDissolveWork;

    public WeaponDissolveSelectViewModel? WeaponDissolveSelect => WeaponDissolveSelectViewModelManager.Last;

    protected override Routine OnLoadContent()
    {
        this.PublishHideHeaderEvent();
        if (WeaponDissolveSelect is { } screen)
        {
            screen.UserWeaponList = Work.GetUserWeaponList();
            screen.SortFilter = Work.CreateSortFilter();
            screen.SelectedWeapons = [];
            UpdateWeaponDataList(screen);
        }
        return base.OnLoadContent();
    }

    static void UpdateWeaponDataList(WeaponDissolveSelectViewModel screen)
    {
        var lists = Work.SortWeaponList(screen.UserWeaponList ?? [], screen.SortFilter!);
        screen.ShowWeapons(position => lists[position]);
    }

    // The weapon from whose details the player came, unless he has locked it.
    protected override void FinishLoadContentView(WeaponDissolveSelectViewModel viewModel)
    {
        var wanted = (viewModel.InitSubContentData as WeaponCultivationSubcontentData)?.userWeaponId;
        if (viewModel.UserWeaponList?.Find(weapon => weapon.UserWeaponId == wanted) is { IsLock: false } weapon)
            SelectDissolveWeapon(viewModel, weapon);
    }

    // ---- the choice

    protected override void SelectDissolveWeapon(WeaponDissolveSelectViewModel viewModel, IUserWeaponData arg)
    {
        if (WorkManager.UserWeaponDataManager.GetData(arg.UserWeaponId) is not { } weapon)
            return;
        viewModel.SelectedWeapons!.Add(weapon);
        Weigh(viewModel);
    }

    protected override void DeSelectDissolveWeapon(WeaponDissolveSelectViewModel viewModel, IUserWeaponData arg)
    {
        if (viewModel.SelectedWeapons is not { Count: > 0 } chosen)
        {
            Log.Error("sell weapon list is null !!");
            return;
        }
        if (chosen.RemoveAll(weapon => weapon.UserWeaponId == arg.UserWeaponId) == 0)
            Log.Error("do not have target weapon !!");
        else
            Weigh(viewModel);
    }

    static void Weigh(WeaponDissolveSelectViewModel screen)
    {
        Work.CheckWarningForDissolveWeapon(screen.SelectedWeapons!);
        screen.ExpectedEnd = Work.GetSellPriceTotal(screen.SelectedWeapons!);
    }

    protected override void OpenDetailPopupForDissolveWeapon(WeaponDissolveSelectViewModel viewModel, IUserWeaponData arg) =>
        this.ShowWeaponDetailPopup(arg, hasLockIcon: false);

    protected override void OpenWeaponSortPopup(WeaponDissolveSelectViewModel viewModel) =>
        this.ShowWeaponSortPopup(
            WeaponSortContentType.WEAPON_DISSOLVE,
            viewModel.SortFilter,
            filter =>
            {
                viewModel.SortFilter = filter;
                UpdateWeaponDataList(viewModel);
            }
        );

    // ---- taking apart

    protected override void OpenDissolveConfirmPopup(WeaponDissolveSelectViewModel viewModel)
    {
        if (viewModel.SelectedWeapons is { Count: > 0 })
            StartRoutine(Dissolve(viewModel));
    }

    async Routine Dissolve(WeaponDissolveSelectViewModel screen)
    {
        if (!await this.Agree<WeaponDissolveConfirmPopupViewModel>(Describe, static () => Work.WarningList))
            return;
        var ids = screen.SelectedWeapons!.ConvertAll(static weapon => weapon.UserWeaponId);
        if (await Call((done, fail) => Work.ExecuteDissolveContents(ids, done, fail, OnMissionComplete)))
            ResultDissolve(screen);

        void Describe(WeaponDissolveConfirmPopupViewModel popup, GenericPopupData frame)
        {
            frame.ButtonType = PopupFooterButtonType.CONFIRM_OK;
            popup.Id = "WeaponDissolveConfirmPopup";
            popup.RewardsList = Work.GetRewardForSelectWeapons(screen.SelectedWeapons!);
            popup.GetEnd = screen.ExpectedEnd;
        }
    }

    void ResultDissolve(WeaponDissolveSelectViewModel screen)
    {
        screen.UserWeaponList = Work.GetUserWeaponList();
        screen.SelectedWeapons!.Clear();
        Weigh(screen);
        UpdateWeaponDataList(screen);
        PublishSimplePopup(
            static (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
                data.ButtonType = PopupFooterButtonType.OK;
                data.BodyText = I18nHelper.Get("WEAPON_DISSOLVE_RESULT_TEXT");
            }
        );
    }

    // ---- leaving

    protected override void MoveToCultivationMenu(WeaponDissolveSelectViewModel viewModel) => Leave();

    protected override void ContentBack(ContentViewModel viewModel) => Leave();

    void Leave() => Publish(new ContentChangeEvent { content = OutGameContentsType.CultivationMenu });
}
