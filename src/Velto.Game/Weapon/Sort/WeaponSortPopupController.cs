/*
 * Loads the filter into the popup, collects the ticks in a list of its own, and on confirmation
 * writes the choice back, publishes it and closes. The view triggers the three overrides: the
 * reload while it is being created, a refine for each tap on a check box, and the sort on OK. The
 * reload has to come first, since it fills the list that the taps change.
 */
namespace Velto;

/// <summary>Keeps what is ticked apart, and writes it into the filter only when the player confirms.</summary>
public class WeaponSortPopupController : WeaponSortPopupControllerBase
{
    List<Attribute> temporaryAttributeList = [];

    protected override void ReloadWeaponSortFilter(WeaponSortPopupViewModel viewModel) => SetFilterData();

    void SetFilterData()
    {
        if (WeaponSortPopupViewModelManager.Last is not { } popup)
            return;
        if (FilterOfWork(popup.FromContentType) is { } stored)
            popup.Filter = new()
            {
                Attributes = [.. stored.Attributes],
                SortKey = stored.SortKey,
                SortType = stored.SortType,
            };
        // A copy, so that ticks leave the filter as it was until the player confirms; without a
        // filter it starts empty.
        temporaryAttributeList = [.. popup.Filter?.Attributes ?? []];
    }

    /// <summary>
    /// Null means that the list has no Work here, such as INVENTORY, and the popup keeps the filter
    /// its opener gave it.
    /// </summary>
    static WeaponFilter? FilterOfWork(WeaponSortContentType list) =>
        list switch
        {
            WeaponSortContentType.WEAPON_ENHANCE_SELECT_BASE => WorkManager.WeaponEnhanceWork.TargetWeaponFilter,
            WeaponSortContentType.WEAPON_LIMITBREAK_SELECT_BASE => WorkManager.WeaponLimitBreakWork.TargetWeaponFilter,
            WeaponSortContentType.WEAPON_LIMITBREAK_SELECT_MATERIAL => WorkManager.WeaponLimitBreakWork.MaterialWeaponFilter,
            WeaponSortContentType.WEAPON_EVOLUTION => WorkManager.WeaponEvolutionWork.TargetWeaponFilter,
            WeaponSortContentType.WEAPON_SKILL_TREE => WorkManager.WeaponSkillTreeWork.TargetWeaponFilter,
            _ => null,
        };

    protected override void ChangeWeaponAttributeRefine(WeaponSortPopupViewModel viewModel, WeaponAttributeRefineData arg) =>
        temporaryAttributeList.Tick(arg.Attr, arg.IsSelected);

    protected override void WeaponSort(WeaponSortPopupViewModel viewModel, WeaponFilter arg)
    {
        viewModel.IsCanceled = false;
        var filter = viewModel.Filter ??= new();
        filter.SortType = arg.SortType;
        filter.SortKey = arg.SortKey;
        // The attributes come from the ticks, not from the argument, in which the view sets only
        // key and type.
        filter.Attributes = temporaryAttributeList;
        Publish(
            new WeaponSortPopupCloseEvent
            {
                contentType = viewModel.FromContentType,
                attrList = filter.Attributes,
                sortKey = arg.SortKey,
                sortType = arg.SortType,
            }
        );
        ClosePopup(viewModel);
    }
}
