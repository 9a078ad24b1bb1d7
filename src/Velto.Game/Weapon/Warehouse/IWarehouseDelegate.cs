namespace Velto;

/// <summary>Gives the pages of the shelves their lists and numbers, and hears their taps.</summary>
public interface IWarehouseDelegate
{
    void OnWeaponCellTap(WeaponCellView cell);
    void OnWeaponCellLongTap(WeaponCellView cell);
    void OnOpenWeaponSortPopup();
    void OnMainButtonTap();
    void OnBackButtonTap();

    /// <summary>As players count.</summary>
    int GetSelectWarehouseNumber();

    /// <summary>How many weapons can be chosen; where none are chosen, how many find room.</summary>
    int GetSelectCapacityNumber();
    List<IUserWeaponData> GetWeaponDataListByPosition(WeaponPosition position);
    Sortkey GetFilterSortKey();

    /// <summary>Also those that the filter hides.</summary>
    int GetWeaponNumber();
}

/// <summary>The same for the pages on which weapons are chosen.</summary>
public interface IWarehouseChoiceDelegate : IWarehouseDelegate
{
    List<IUserWeaponData> GetSelectedWeaponList();
    string GetSelectNumberText();
}

/// <summary>The same for putting away.</summary>
public interface IWarehouseDepositDelegate : IWarehouseChoiceDelegate
{
    int GetWeaponBoxLimitNumber();
}

/// <summary>The same for taking out.</summary>
public interface IWarehouseTakeoutDelegate : IWarehouseChoiceDelegate
{
    int GetWarehouseCapacityNumber();
}

/// <summary>The same for looking at a shelf.</summary>
public interface IWarehouseInventoryDelegate : IWarehouseDelegate
{
    /// <summary>The way out of an empty shelf.</summary>
    void OnInductionButtonTap();
}
