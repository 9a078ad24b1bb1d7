namespace Velto;

/// <summary>Keeps what is ticked, and tells the list when the player confirms.</summary>
public class WeaponEnhanceMaterialSortPopupController : WeaponEnhanceMaterialSortPopupControllerBase
{
    protected override void ReloadWeaponMaterialSortFilter(WeaponEnhanceMaterialSortPopupViewModel viewModel)
    {
        var stored =
            viewModel.FromContentType == WeaponMaterialSortContentType.WEAPON_ENHANCE_SELECT_MATERIAL
                ? WorkManager.WeaponEnhanceWork.MaterialWeaponFilter
                : new();
        viewModel.Filter = new()
        {
            Attributes = [.. stored.Attributes],
            SameSkills = [.. stored.SameSkills],
            SortKey = stored.SortKey,
            SortType = stored.SortType,
        };
    }

    protected override void ChangeWeaponMaterialAttributeRefine(
        WeaponEnhanceMaterialSortPopupViewModel viewModel,
        WeaponAttributeRefineData arg
    ) => viewModel.Filter?.Attributes.Tick(arg.Attr, arg.IsSelected);

    protected override void ChangeWeaponMaterialSkillRefine(
        WeaponEnhanceMaterialSortPopupViewModel viewModel,
        WeaponMaterialSkillRefineData arg
    ) => viewModel.Filter?.SameSkills.Tick(arg.skillType, arg.IsSelected);

    protected override void WeaponMaterialSort(WeaponEnhanceMaterialSortPopupViewModel viewModel, WeaponMaterialFilter arg)
    {
        viewModel.IsCanceled = false;
        Publish(
            new WeaponMaterialSortPopupCloseEvent
            {
                contentType = viewModel.FromContentType,
                attrList = viewModel.Filter?.Attributes ?? [],
                skillRefineList = viewModel.Filter?.SameSkills ?? [],
                sortKey = arg.SortKey,
                sortType = arg.SortType,
            }
        );
        ClosePopup(viewModel);
    }
}
