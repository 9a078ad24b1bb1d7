namespace Velto;

/// <summary>Carries the state of the Work to the screen, asks before copies are used up, and tells the result.</summary>
public class WeaponLimitbreakController : WeaponLimitbreakControllerBase
{
    static WeaponLimitbreakWork Work => WorkManager.WeaponLimitBreakWork;

    WeaponLimitbreakViewModel? WeaponLimitbreak => WeaponLimitbreakViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<WeaponSortPopupCloseEvent>().Subscribe(WeaponSortPopupCloseEventHandler);
    }

    protected override Routine OnLoadContent()
    {
        WorkInit((WeaponLimitbreak?.InitSubContentData as WeaponCultivationSubcontentData)?.userWeaponId ?? "");
        this.PublishHideHeaderEvent();
        return base.OnLoadContent();
    }

    void WorkInit(string userWeaponId)
    {
        Work.Init(userWeaponId);
        if (WeaponLimitbreak is not { } screen)
            return;
        screen.BaseSortkey = Work.TargetWeaponFilter.SortKey;
        ReloadWeaponPositionMap(screen);
        ShowChoice(screen);
    }

    static void ReloadWeaponPositionMap(WeaponLimitbreakViewModel screen)
    {
        screen.AllWeaponTargetCandidates.Fill(Work.AllWeaponTargetCandidates);
        screen.AttackWeaponTargetCandidates.Fill(Work.AttackWeaponTargetCandidates);
        screen.DefenceWeaponTargetCandidates.Fill(Work.DefenceWeaponTargetCandidates);
        screen.AccessoryWeaponTargetCandidates.Fill(Work.AccessoryWeaponTargetCandidates);
        screen.BioWeaponTargetCandidates.Fill(Work.BioWeaponTargetCandidates);
    }

    protected override void ContentBack(ContentViewModel viewModel) => WeaponLimitbreak?.IsBackButtonPressed = true;

    protected override void WeaponLimitBreakBackToMenu(WeaponLimitbreakViewModel viewModel) =>
        Publish(new ContentChangeEvent { content = OutGameContentsType.CultivationMenu });

    // ---- choosing

    protected override void WeaponLimitBreakBaseCellSelect(WeaponLimitbreakViewModel viewModel, IUserWeaponData arg)
    {
        if (arg is not { UserWeaponId.Length: > 0 })
            return;
        Work.SetTargetWeapon(arg.UserWeaponId);
        ShowChoice(viewModel);
    }

    protected override void WeaponLimitBreakSelectBaseEnd(WeaponLimitbreakViewModel viewModel)
    {
        viewModel.MaterialSortkey = Work.MaterialWeaponFilter.SortKey;
        viewModel.MaterialCandidateWeapons.Fill(Work.CreateMaterialCandidateWeaponList());
    }

    protected override void WeaponLimitBreakMaterialCellSelect(WeaponLimitbreakViewModel viewModel, IUserWeaponData arg)
    {
        if (arg is not { UserWeaponId.Length: > 0 })
            return;
        Work.AddMaterialWeaponList(arg.UserWeaponId);
        ShowChoice(viewModel);
    }

    protected override void WeaponLimitBreakMaterialCellDeselect(WeaponLimitbreakViewModel viewModel, IUserWeaponData arg)
    {
        if (arg is not { UserWeaponId.Length: > 0 })
            return;
        Work.DelMaterialWeaponList(arg.UserWeaponId);
        ShowChoice(viewModel);
    }

    static void ShowChoice(WeaponLimitbreakViewModel screen)
    {
        screen.TargetWeaponData = Work.TargetWeapon;
        screen.CurrentGold = Work.GetCurrentGold();
        screen.SelectedMaterialWeapons.Fill(Work.MaterialWeaponList);
        screen.RequiredGold = Work.UseGold;
        screen.ExpectedWeaponData = Work.ExpectedWeaponData;
    }

    protected override void WeaponLImitBreakShowWeaponDetail(WeaponLimitbreakViewModel viewModel, IUserWeaponData arg) =>
        this.ShowWeaponDetailPopup(arg, hasLockIcon: false);

    // ---- sorting

    protected override void WeaponLimitBreakShowBaseSortPopup(WeaponLimitbreakViewModel viewModel) =>
        ShowSortPopup(WeaponSortContentType.WEAPON_LIMITBREAK_SELECT_BASE);

    protected override void WeaponLimitBreakShowMaterialSortPopup(WeaponLimitbreakViewModel viewModel) =>
        ShowSortPopup(WeaponSortContentType.WEAPON_LIMITBREAK_SELECT_MATERIAL);

    void ShowSortPopup(WeaponSortContentType list) =>
        PopupRequests.PublishPopup<WeaponSortPopupViewModel>(
            Kernel,
            (popup, _) =>
            {
                popup.Id = "WeaponSortPopup";
                popup.FromContentType = list;
            }
        );

    void WeaponSortPopupCloseEventHandler(WeaponSortPopupCloseEvent chosen)
    {
        if (WeaponLimitbreak is not { } screen)
            return;
        switch (chosen.contentType)
        {
            case WeaponSortContentType.WEAPON_LIMITBREAK_SELECT_MATERIAL:
                Work.ExecuteMaterialCandidateSort(chosen.attrList, chosen.sortKey, chosen.sortType);
                WeaponLimitBreakSelectBaseEnd(screen);
                screen.IsMaterialSorted = true;
                break;
            case WeaponSortContentType.WEAPON_LIMITBREAK_SELECT_BASE:
                Work.ExecuteTargetCandidateSort(chosen.attrList, chosen.sortKey, chosen.sortType);
                screen.BaseSortkey = chosen.sortKey;
                ReloadWeaponPositionMap(screen);
                screen.IsBaseSorted = true;
                break;
        }
    }

    // ---- breaking

    protected override void WeaponLimitBreakShowConfirmPopup(WeaponLimitbreakViewModel viewModel) => StartRoutine(BreakLimits(viewModel));

    async Routine BreakLimits(WeaponLimitbreakViewModel screen)
    {
        if (await this.Agree<WeaponLimitBreakConfirmPopupViewModel>(Describe, static () => Work.WarningList))
            await APIExecuteAndAnimation(screen);

        void Describe(WeaponLimitBreakConfirmPopupViewModel popup, GenericPopupData frame)
        {
            frame.ButtonType = PopupFooterButtonType.CONFIRM_OK;
            popup.Id = "WeaponLimitBreakConfirmPopup";
            popup.MaterialWeapons.Fill(screen.SelectedMaterialWeapons);
            popup.RequiredGold = screen.RequiredGold;
            popup.CurrentGold = Work.GetCurrentGold();
        }
    }

    async Routine APIExecuteAndAnimation(WeaponLimitbreakViewModel screen)
    {
        this.PublishLoadingStartEvent(LoadingType.DOWNLOAD, TipsCategory.BEFORE_WEAPON_LIMIT_BREAK, msg: "");
        if (await Call((done, fail) => Work.Execute(done, fail, OnMissionComplete)))
            APIExecuteAfterTask(screen);
        else
            this.PublishLoadingEndEvent();
    }

    static void APIExecuteAfterTask(WeaponLimitbreakViewModel screen)
    {
        ShowChoice(screen);
        ReloadWeaponPositionMap(screen);
        screen.AnimationData = Work.AnimationData;
    }

    protected override void WeaponLimitBreakAnimationStart(WeaponLimitbreakViewModel viewModel)
    {
        this.PublishLoadingEndEvent();
        this.PublishHideFooterEvent();
    }

    protected override void WeaponLimitBreakAnimationEnd(WeaponLimitbreakViewModel viewModel)
    {
        this.PublishShowFooterEvent();
        ShowResultPopup(viewModel);
    }

    void ShowResultPopup(WeaponLimitbreakViewModel screen) =>
        PopupRequests.PublishPopup<WeaponLimitBreakResultPopupViewModel>(
            Kernel,
            static (popup, frame) =>
            {
                frame.ButtonType = PopupFooterButtonType.OK;
                popup.Id = "WeaponLimitBreakResultPopup";
                popup.AfterApiWeaponData = Work.AnimationData?.afterWeaponData;
                popup.BeforeApiWeaponData = Work.AnimationData?.beforeWeaponData;
            },
            onClose: (_, _) => screen.IsAnimationEnd = true
        );
}
