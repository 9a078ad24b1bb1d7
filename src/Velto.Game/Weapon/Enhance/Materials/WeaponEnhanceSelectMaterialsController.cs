namespace Velto;

/// <summary>Tells the Work what is chosen, shows what that would bring, and has the weapon enhanced.</summary>
public class WeaponEnhanceSelectMaterialsController : WeaponEnhanceSelectMaterialsControllerBase
{
    static WeaponEnhanceWork Work => WorkManager.WeaponEnhanceWork;

    public override void Setup()
    {
        base.Setup();
        OnEvent<WeaponMaterialSortPopupCloseEvent>().Subscribe(WeaponMaterialSortPopupCloseEventHandler);
    }

    protected override void WeaponEnhanceMaterialReload(WeaponEnhanceSelectMaterialsViewModel viewModel)
    {
        viewModel.AllMaterialWeapons = Work.AllMaterialWeaponList;
        viewModel.DisplayedItems = Work.MaterialCandidateItemList;
        viewModel.DisplayedSkillUpMaterials = Work.SkillUpMaterialCandidate;
        viewModel.DisplayedWeapons = Work.MaterialCandidateWeaponList;
        viewModel.Target = Work.TargetWeapon;
        viewModel.Sortkey = Work.MaterialWeaponFilter.SortKey;
        ShowChoice(viewModel);
        viewModel.IsReloaded = true;
    }

    static void ShowChoice(WeaponEnhanceSelectMaterialsViewModel viewModel)
    {
        viewModel.SelectedItems = Work.MaterialItemList;
        viewModel.SelectedWeapons = Work.MaterialWeaponList;
        viewModel.AddParameterData = Work.AddVirtualParamWeaponData; // last: the view reads the others when it changes
    }

    // ---- the choice

    protected override void WeaponEnhanceSelectMaterialItem(WeaponEnhanceSelectMaterialsViewModel viewModel, IUserItemData arg)
    {
        Work.UpdateMaterialItemList(arg.ItemId, arg.UseQuantity);
        ShowChoice(viewModel);
    }

    protected override void WeaponEnhanceSelectMaterialWeapon(
        WeaponEnhanceSelectMaterialsViewModel viewModel,
        WeaponEnhanceMaterialWeaponData arg
    )
    {
        Work.AddMaterialWeaponList(arg.WeaponData.UserWeaponId);
        ShowChoice(viewModel);
    }

    protected override void WeaponEnhanceDeselectMaterialWeapon(
        WeaponEnhanceSelectMaterialsViewModel viewModel,
        WeaponEnhanceMaterialWeaponData arg
    )
    {
        Work.DelMaterialWeaponList(arg.WeaponData.UserWeaponId);
        ShowChoice(viewModel);
    }

    // ---- enhancing

    protected override void WeaponEnhanceShowConfirmPopup(WeaponEnhanceSelectMaterialsViewModel viewModel) =>
        StartRoutine(Enhance(viewModel));

    async Routine Enhance(WeaponEnhanceSelectMaterialsViewModel viewModel)
    {
        if (!await this.Agree<WeaponEnhanceConfirmPopupViewModel>(Describe, static () => Work.WarningList))
            return;
        var isInTutorial = TutorialVM?.Progress < TutorialProgress.END;
        var step = isInTutorial ? TutorialProgress.ENHANCE : TutorialProgress.NONE;
        if (!await Call((done, fail) => Work.Execute(done, fail, OnMissionComplete, step)))
        {
            if (isInTutorial)
                Publish(new WeaponEnhanceSubContentChangeEvent { Type = WeaponEnhanceSubContentType.MATERIALS }); // the lesson begins again
            return;
        }
        this.PublishConnectingStartEvent(); // keeps taps away until the result has taken over
        Publish(new SetTutorialProgressEvent());
        viewModel.Target = Work.TargetWeapon;
        viewModel.IsAPIExecuted = true;
        Publish(new WeaponEnhanceSubContentChangeEvent { Type = WeaponEnhanceSubContentType.ANIMATION });

        void Describe(WeaponEnhanceConfirmPopupViewModel popup, GenericPopupData frame)
        {
            frame.ButtonType = PopupFooterButtonType.CONFIRM_OK;
            popup.MaterialItems = viewModel.SelectedItems;
            popup.MaterialWeapons = viewModel.SelectedWeapons;
            popup.WeaponBaseData = Work.TargetWeapon;
            popup.AfterWeaponData = Work.AddVirtualParamWeaponData;
            popup.AutoSkillUpProbability = Work.AutoSkillUpProbability;
            popup.Warnings = [.. Work.WarningList ?? []];
        }
    }

    // ---- the other popups, and the way back

    protected override void WeaponEnhanceShowSortMaterialPopup(WeaponEnhanceSelectMaterialsViewModel viewModel) =>
        PopupRequests.PublishPopup<WeaponEnhanceMaterialSortPopupViewModel>(
            Kernel,
            static (popup, _) =>
            {
                popup.Id = "WeaponMaterialSortPopup";
                popup.FromContentType = WeaponMaterialSortContentType.WEAPON_ENHANCE_SELECT_MATERIAL;
            }
        );

    void WeaponMaterialSortPopupCloseEventHandler(WeaponMaterialSortPopupCloseEvent chosen)
    {
        if (chosen.contentType != WeaponMaterialSortContentType.WEAPON_ENHANCE_SELECT_MATERIAL)
            return;
        Work.ExecuteMaterialCandidateWeaponSort(chosen.attrList, chosen.skillRefineList, chosen.sortKey, chosen.sortType);
        if (WeaponEnhanceSelectMaterialsViewModelManager.Last is { } viewModel)
            WeaponEnhanceMaterialReload(viewModel);
    }

    protected override void WeaponEnhanceShowMaterialWeaponDetailPopup(
        WeaponEnhanceSelectMaterialsViewModel viewModel,
        IUserWeaponData arg
    ) => this.ShowWeaponDetailPopup(arg, hasLockIcon: false);

    protected override void WeaponEnhanceShowItemDetail(WeaponEnhanceSelectMaterialsViewModel viewModel, IUserItemData arg) =>
        this.ShowItemDetailPopup(arg, ItemDetailPopupType.MATERIAL);

    protected override void WeaponEnhanceBackToSelect(WeaponEnhanceSelectMaterialsViewModel viewModel) =>
        Publish(new WeaponEnhanceSubContentChangeEvent { Type = WeaponEnhanceSubContentType.TOP });
}
