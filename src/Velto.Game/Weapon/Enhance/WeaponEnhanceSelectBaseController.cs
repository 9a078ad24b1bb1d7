/*
 * Keeps the view model of the weapon choice in step with the Work, which owns the candidates,
 * their order and the target. Loading, a reload command and the closing of the sort popup all end
 * in ReloadWeaponPositionMap, which copies that state over. A tapped cell goes the other way, into
 * the Work first and then back to the view model. Confirming the choice publishes the change to
 * the materials step.
 */
namespace Velto;

/// <summary>Carries the lists of the Work to the choice of a weapon, and the chosen one back.</summary>
public class WeaponEnhanceSelectBaseController : WeaponEnhanceSelectBaseControllerBase
{
    static WeaponEnhanceWork Work => WorkManager.WeaponEnhanceWork;

    public override void Setup()
    {
        base.Setup();
        OnEvent<WeaponSortPopupCloseEvent>().Subscribe(WeaponSortPopupCloseEventHandler);
    }

    protected override void InitializeWeaponEnhanceSelectBase(WeaponEnhanceSelectBaseViewModel viewModel)
    {
        base.InitializeWeaponEnhanceSelectBase(viewModel);
        ReloadWeaponPositionMap(viewModel);
    }

    protected override void WeaponEnhanceReloadCandidates(WeaponEnhanceSelectBaseViewModel viewModel) => ReloadWeaponPositionMap(viewModel);

    static void ReloadWeaponPositionMap(WeaponEnhanceSelectBaseViewModel viewModel)
    {
        if (!Work.IsInit)
            return; // the screen reloads when the visit has begun
        // The sort key is written ahead of the lists, because a changed list makes the view draw
        // its grid and label with that key.
        viewModel.Sortkey = Work.TargetWeaponFilter.SortKey;
        ShowTarget(viewModel);
        viewModel.AllWeaponTargetCandidates = Work.AllWeaponTargetCandidates;
        viewModel.AttackWeaponTargetCandidates = Work.AttackWeaponTargetCandidates;
        viewModel.DefenceWeaponTargetCandidates = Work.DefenceWeaponTargetCandidates;
        viewModel.AccessoryWeaponTargetCandidates = Work.AccessoryWeaponTargetCandidates;
        viewModel.BioWeaponTargetCandidates = Work.BioWeaponTargetCandidates;
    }

    static void ShowTarget(WeaponEnhanceSelectBaseViewModel viewModel) => viewModel.Target = Work.TargetWeapon?.WeaponData;

    protected override void BackFromWeaponEnhance(WeaponEnhanceSelectBaseViewModel viewModel) =>
        Publish(new ContentChangeEvent { content = OutGameContentsType.CultivationMenu });

    protected override void WeaponEnhanceSelectBaseCell(WeaponEnhanceSelectBaseViewModel viewModel, IUserWeaponData arg)
    {
        // The id goes to the Work, and the target is then read back from it, so the view shows
        // what the Work holds rather than what was tapped.
        Work.SetTargetWeapon(arg.UserWeaponId);
        ShowTarget(viewModel);
    }

    protected override void WeaponEnhanceBaseSelectEnd(WeaponEnhanceSelectBaseViewModel viewModel)
    {
        // Without a target the step stays where it is. This backs up the OK button, which the view
        // disables when nothing is chosen.
        if (Work.TargetWeapon is not { WeaponData: var target })
            return;
        Work.SetTargetWeapon(target.UserWeaponId); // nothing is chosen for it yet
        Publish(new WeaponEnhanceSubContentChangeEvent { Type = WeaponEnhanceSubContentType.MATERIALS });
    }

    protected override void WeaponEnhanceShowBaseWeaponDetail(WeaponEnhanceSelectBaseViewModel viewModel, IUserWeaponData arg) =>
        this.ShowWeaponDetailPopup(arg, hasLockIcon: false);

    protected override void WeaponEnhanceShowBaseWeaponSortPopup(WeaponEnhanceSelectBaseViewModel viewModel) =>
        PopupRequests.PublishPopup<WeaponSortPopupViewModel>(
            Kernel,
            static (popup, _) =>
            {
                popup.Id = "WeaponSortPopup";
                popup.FromContentType = WeaponSortContentType.WEAPON_ENHANCE_SELECT_BASE;
            }
        );

    /// <summary>
    /// The event carries the kind of screen that the sorting was meant for, so choices for other
    /// lists are passed over here.
    /// </summary>
    void WeaponSortPopupCloseEventHandler(WeaponSortPopupCloseEvent chosen)
    {
        if (chosen.contentType != WeaponSortContentType.WEAPON_ENHANCE_SELECT_BASE)
            return;
        // Sorting happens in the Work before the copy, so that the lists arrive in their new
        // order. It is done even when no view model is there to receive them.
        Work.ExecuteTargetCandidateSort(chosen.attrList, chosen.sortKey, chosen.sortType);
        if (WeaponEnhanceSelectBaseViewModelManager.Last is { } viewModel)
            ReloadWeaponPositionMap(viewModel);
    }
}
