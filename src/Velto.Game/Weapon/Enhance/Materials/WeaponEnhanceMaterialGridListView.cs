namespace Velto;

/// <summary>The weapons that can be used up.</summary>
public class WeaponEnhanceMaterialGridListView : WeaponGridListView
{
    List<WeaponEnhanceMaterialWeaponData> _weaponList = [];

    public void SetupWeaponList(
        List<WeaponEnhanceMaterialWeaponData>? weaponList,
        WeaponCellView.WeaponCellType type,
        Sortkey sortkey,
        Action<WeaponCellView>? onCellUpdated
    )
    {
        _weaponList = weaponList ?? [];
        SetupWeaponList(_weaponList.ConvertAll(static material => material.WeaponData), type, sortkey, onCellUpdated);
    }

    protected override void BeforeUpdate(WeaponCellView cell, int index) =>
        ((WeaponEnhanceMaterialCellView)cell).EnhanceData = _weaponList[index];
}
