namespace Velto;

/// <summary>Gives the page on which weapons are given up its lists and numbers, and hears its taps.</summary>
public interface IWeaponDissolveSelectDelegate
{
    /// <summary>The page is built: from now on it shows what is chosen.</summary>
    void FinishLoadContentView();

    /// <summary>The gold that the chosen ones bring.</summary>
    int GetExpectedEnd();
    int GetSelectCapacity();
    Sortkey GetFilterSortKey();
    List<IUserWeaponData> GetWeaponDataListByPosition(WeaponPosition position);
    List<IUserWeaponData> GetSelectedWeapon();
    void OnTapCell(WeaponCellView cell);
    void OnLongTapCell(WeaponCellView cell);
}
