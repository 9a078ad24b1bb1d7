namespace Velto;

/// <summary>Carries the lists of the Work to the screen, and opens details, the choice of an order, and the shelves.</summary>
public class InventoryController : InventoryControllerBase
{
    static InventoryWork Work => WorkManager.InventoryWork;

    public InventoryViewModel? Inventory => InventoryViewModelManager.Last;

    protected override async Routine OnLoadContent()
    {
        if (Inventory is not { } screen)
            return;
        if (screen.InitSubContentData is InventoryContentData target)
            screen.ContentType = target.contentType;
        Work.Init(screen.ContentType);
        if (!await Work.WaitForIdle())
            return;
        screen.CharacterListFilter = Work.CharacterListFilter;
        screen.WeaponListFilter = Work.WeaponListFilter;
        ReloadLists();
    }

    void ReloadLists()
    {
        if (Inventory is not { } screen)
            return;
        if (screen.ContentType == InventoryContentType.CHARACTER)
        {
            screen.CharacterCellDataList = Work.CharacterList;
            return;
        }
        screen.WeaponBoxLimitNumber = Work.WeaponBoxLimitNumber;
        screen.ShowWeapons(Work.GetWeaponByPosition);
    }

    void HeadReloadLists()
    {
        Work.ReCreateSortList();
        ReloadLists();
    }

    protected override void ContentBack(ContentViewModel viewModel) => BackToHome();

    protected override void OpenWarehouseSelectPopup(InventoryViewModel viewModel) =>
        PopupRequests.PublishPopup<WarehouseSelectPopupViewModel>(Kernel, static (popup, _) => popup.Id = "WarehouseSelectPopup");

    // ---- the order of the list

    protected override void OpenSortPopup(InventoryViewModel viewModel)
    {
        if (viewModel.ContentType == InventoryContentType.CHARACTER)
            this.ShowCharacterSortPopup(
                viewModel.CharacterListFilter,
                filter =>
                {
                    viewModel.CharacterListFilter = filter;
                    Work.ExecuteTargetCandidateSort(filter);
                    ReloadLists();
                }
            );
        else
            this.ShowWeaponSortPopup(
                WeaponSortContentType.INVENTORY,
                viewModel.WeaponListFilter,
                filter =>
                {
                    viewModel.WeaponListFilter = filter;
                    Work.ExecuteTargetCandidateSort(filter);
                    ReloadLists();
                }
            );
    }

    // ---- details

    protected override void OpenDetailPopup(InventoryViewModel viewModel, TableCell arg)
    {
        if (arg is InventoryWeaponCell weapon)
            this.ShowWeaponDetailPopup(weapon.CellData.WeaponData, hasLockIcon: true, closeWithLock: HeadReloadLists);
        else if (arg is InventoryCharacterCell character)
            this.ShowCharacterDetailPopup(character.CellData.CharacterData);
    }
}
