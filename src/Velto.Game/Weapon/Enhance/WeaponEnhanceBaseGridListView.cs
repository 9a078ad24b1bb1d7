/*
 * Unwraps the candidates into plain weapons in the same order for the inherited setup; a null list
 * is passed on as null.
 */
namespace Velto;

/// <summary>The weapons that can be enhanced.</summary>
public class WeaponEnhanceBaseGridListView : WeaponGridListView
{
    public void SetupWeaponList(
        List<WeaponEnhanceBaseWeaponData>? weaponList,
        WeaponCellView.WeaponCellType type,
        Sortkey sortkey,
        Action<WeaponCellView>? onCellUpdated
    ) => SetupWeaponList(weaponList?.ConvertAll(static candidate => candidate.WeaponData), type, sortkey, onCellUpdated);
}
