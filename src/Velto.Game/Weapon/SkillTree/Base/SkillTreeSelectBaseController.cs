namespace Velto;

/// <summary>Lists the weapons that have a tree, and opens the tree of the chosen one.</summary>
public class SkillTreeSelectBaseController : SkillTreeSelectBaseControllerBase
{
    static WeaponSkillTreeWork Work => WorkManager.WeaponSkillTreeWork;

    public SkillTreeSelectBaseViewModel? ViewModel => SkillTreeSelectBaseViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<WeaponSortPopupCloseEvent>().Subscribe(WeaponSortPopupCloseEventHandler);
    }

    protected override void InitializeSkillTreeSelectBase(SkillTreeSelectBaseViewModel viewModel)
    {
        base.InitializeSkillTreeSelectBase(viewModel);
        viewModel.Target = Work.TargetWeapon;
        viewModel.Sortkey = Work.TargetWeaponFilter.SortKey;
        ShowPosition(viewModel, WeaponPosition.ALL);
    }

    static void ShowPosition(SkillTreeSelectBaseViewModel selection, WeaponPosition position)
    {
        Work.SetTargetWeaponPositionTag(position);
        ShowCandidates(selection);
    }

    static void ShowCandidates(SkillTreeSelectBaseViewModel selection) => selection.Weapons.Fill(Work.TargetCandidateWeaponList);

    // The list first: the view slides to it.
    protected override void SkillTreeBaseChangeCategory(SkillTreeSelectBaseViewModel viewModel, WeaponPosition arg)
    {
        ShowPosition(viewModel, arg);
        viewModel.WeaponCategory = arg;
    }

    protected override void SkillTreeSelectBaseCell(SkillTreeSelectBaseViewModel viewModel, IUserWeaponData arg)
    {
        Work.SetTargetWeapon(arg.UserWeaponId);
        viewModel.Target = Work.TargetWeapon;
    }

    protected override void SkillTreeShowWeaponDetail(SkillTreeSelectBaseViewModel viewModel, IUserWeaponData arg) =>
        this.ShowWeaponDetailPopup(arg, hasLockIcon: false);

    // ---- the order

    protected override void SkillTreeShowBaseWeaponSortPopup(SkillTreeSelectBaseViewModel viewModel) =>
        PopupRequests.PublishPopup<WeaponSortPopupViewModel>(
            Kernel,
            static (popup, _) =>
            {
                popup.Id = "WeaponSortPopup";
                popup.FromContentType = WeaponSortContentType.WEAPON_SKILL_TREE;
            }
        );

    void WeaponSortPopupCloseEventHandler(WeaponSortPopupCloseEvent closed)
    {
        if (closed.contentType != WeaponSortContentType.WEAPON_SKILL_TREE || ViewModel is not { } selection)
            return;
        Work.ExecuteBaseTargetCandidateWeaponSort(closed.attrList, closed.sortKey, closed.sortType);
        selection.Sortkey = closed.sortKey;
        ShowCandidates(selection);
        selection.IsReloaded = true;
    }

    // ---- into the tree

    // A second tap may come before the loading screen has covered the button.
    protected override void SkillTreeBaseSelectEnd(SkillTreeSelectBaseViewModel viewModel)
    {
        if (LoadingVM is not { LoadingDisplayData: not null })
            StartRoutine(_SkillTreeSelectBaseSelectEnd());
    }

    async Routine _SkillTreeSelectBaseSelectEnd()
    {
        await Answer.To(covered =>
            this.PublishLoadingStartEvent(LoadingType.DOWNLOAD, covered, isGenericProgress: true, I18nHelper.Get("SKILL_TREE_READY"))
        );
        Publish(new LoadingTipsCangeEvent(TipsCategory.OTHER));
        Publish(new SkillTreeSubContentTypeChangeEvent { Type = SkillTreeSubContentType.WORLD_CONTENT });
    }
}
