namespace Velto;

/// <summary>Finds the weapons that can be set free, asks before one is, and tells the result.</summary>
public class WeaponLiberateSelectController : WeaponLiberateSelectControllerBase
{
    static WeaponLiberateWork Work => WorkManager.WeaponLiberateWork;

    public WeaponLiberateSelectViewModel? WeaponLiberateSelect => WeaponLiberateSelectViewModelManager.Last;

    protected override async Routine OnLoadContent()
    {
        this.PublishHideHeaderEvent();
        if (WeaponLiberateSelect is { } screen)
        {
            screen.SortFilter = Work.CreateSortFilter();
            Reload(screen);
        }
        await Wait.Frame;
    }

    static void Reload(WeaponLiberateSelectViewModel screen)
    {
        screen.LiberatableList = Work.GetUserLiberatableWeaponList();
        screen.CurrentEnd = Work.GetCurrentGold();
        UpdateWeaponDataList(screen);
    }

    static void UpdateWeaponDataList(WeaponLiberateSelectViewModel screen)
    {
        var lists = Work.SortWeaponList(screen.LiberatableList!, screen.SortFilter!);
        screen.ShowWeapons(position => lists[position]);
    }

    // The player may come from the page of one weapon.
    protected override void FinishLoadContentView(WeaponLiberateSelectViewModel viewModel)
    {
        if (
            WeaponLiberateSelect is { InitSubContentData: WeaponCultivationSubcontentData { userWeaponId: { Length: > 0 } id } } screen
            && screen.LiberatableList?.Find(weapon => weapon.UserWeaponId == id) is { } wanted
        )
            SelectLiberationWeapon(screen, wanted);
    }

    protected override void ContentBack(ContentViewModel viewModel) => WeaponLiberateSelect?.IsBackButtonPressed = true;

    protected override void MoveToHome(WeaponLiberateSelectViewModel viewModel) => BackToHome();

    // ---- choosing

    protected override void SelectLiberationWeapon(WeaponLiberateSelectViewModel viewModel, IUserWeaponData arg)
    {
        if (arg is null || WeaponLiberateSelect is not { } screen)
            return;
        screen.SelectedWeapon = arg;
        screen.MaterialItemList = Work.GetMaterialItemList(arg);
        screen.RequiredEnd = Work.GetRequiredEnd(arg);
    }

    protected override void DeSelectLiberationWeapon(WeaponLiberateSelectViewModel viewModel)
    {
        if (WeaponLiberateSelect is not { } screen)
            return;
        screen.SelectedWeapon = null;
        screen.MaterialItemList?.Clear();
        screen.RequiredEnd = 0;
    }

    protected override void OpenDetailPopupForWeapon(WeaponLiberateSelectViewModel viewModel, IUserWeaponData arg)
    {
        if (arg is not null)
            this.ShowWeaponDetailPopup(arg, hasLockIcon: false);
    }

    protected override void OpenDetailPopupForMaterial(WeaponLiberateSelectViewModel viewModel, IUserItemData arg)
    {
        if (arg is not null)
            this.ShowItemDetailPopup(arg, ItemDetailPopupType.MATERIAL);
    }

    protected override void OpenWeaponSortPopup(WeaponLiberateSelectViewModel viewModel) =>
        PopupRequests.PublishPopup<WeaponSortPopupViewModel>(
            Kernel,
            (popup, _) =>
            {
                popup.Id = "WeaponSortPopup";
                popup.FromContentType = WeaponSortContentType.WEAPON_LIBERATE;
                popup.Filter = viewModel.SortFilter;
            },
            onClose: (popup, canceled) =>
            {
                if (canceled)
                    return;
                viewModel.SortFilter = popup.Filter;
                UpdateWeaponDataList(viewModel);
            }
        );

    // ---- setting free

    protected override void OpenLiberateConfirmPopup(WeaponLiberateSelectViewModel viewModel)
    {
        if (WeaponLiberateSelect is { SelectedWeapon: not null } screen)
            StartRoutine(Liberate(screen));
    }

    async Routine Liberate(WeaponLiberateSelectViewModel screen)
    {
        if (await this.Agree<WeaponLiberateConfirmPopupViewModel>(Describe, static () => null) && screen.SelectedWeapon is { } weapon)
            await LiberateConfirmd(screen, weapon);

        void Describe(WeaponLiberateConfirmPopupViewModel popup, GenericPopupData frame)
        {
            frame.ButtonType = PopupFooterButtonType.CONFIRM_OK;
            popup.Id = "WeaponLiberateConfirmPopup";
            popup.MaterialItemList = screen.MaterialItemList;
            popup.CurrentEnd = screen.CurrentEnd;
            popup.RequiredEnd = screen.RequiredEnd;
        }
    }

    async Routine LiberateConfirmd(WeaponLiberateSelectViewModel screen, IUserWeaponData weapon)
    {
        IUserWeaponData? liberated = null;
        this.PublishLoadingStartEvent(LoadingType.DOWNLOAD, TipsCategory.BEFORE_WEAPON_REBERATION, msg: "");
        if (await Call((done, fail) => Work.ExecuteLiberate(weapon, Keep(done), fail, OnMissionComplete)))
            ResultLiberate(screen, liberated);
        else
            this.PublishLoadingEndEvent();

        Action<IUserWeaponData?> Keep(Action done) =>
            fresh =>
            {
                liberated = fresh;
                done();
            };
    }

    static void ResultLiberate(WeaponLiberateSelectViewModel screen, IUserWeaponData? liberated)
    {
        screen.LiberatedWeapon = liberated;
        screen.AnimationData = new()
        {
            baseWeapon = screen.SelectedWeapon!,
            materialItems = screen.MaterialItemList ?? [],
            beforeWeaponData = screen.SelectedWeapon!,
            afterWeaponData = liberated,
        };
    }

    protected override void HideLoading(WeaponLiberateSelectViewModel viewModel)
    {
        this.PublishLoadingEndEvent();
        this.PublishHideFooterEvent();
    }

    protected override void OpenLiberateResultPopup(WeaponLiberateSelectViewModel viewModel)
    {
        this.PublishShowFooterEvent();
        PopupRequests.PublishPopup<WeaponLiberateResultPopupViewModel>(
            Kernel,
            (popup, frame) =>
            {
                frame.ButtonType = PopupFooterButtonType.OK;
                popup.Id = "WeaponLiberateResultPopup";
                popup.BeforeApiWeaponData = viewModel.SelectedWeapon;
                popup.AfterApiWeaponData = viewModel.LiberatedWeapon;
            },
            onClose: (_, _) => BeginAgain(viewModel)
        );
    }

    void BeginAgain(WeaponLiberateSelectViewModel screen)
    {
        DeSelectLiberationWeapon(screen);
        Reload(screen);
        screen.IsAnimationEnd = true;
    }
}
