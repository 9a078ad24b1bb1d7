namespace Velto.Workshop;

/// <summary>A weapon in a grid, filled as the lists of the menus fill theirs.</summary>
public sealed class WeaponGridCell : TableCell
{
    [Scene]
    WeaponThumb _thumb;

    readonly WeaponThumbData _data = new();

    public WeaponThumb Thumb => _thumb;

    public static void Fill(VeltoVerticalGridList list, List<UserWeaponData> weapons, Sortkey sortKey) =>
        list.Show(weapons, (WeaponGridCell cell, UserWeaponData weapon) => cell.Show(weapon, sortKey));

    protected override void OnWake() => _thumb.SetClickHandler(Showing.Nothing);

    void Show(UserWeaponData weapon, Sortkey sortKey)
    {
        _data.SetWeaponThumbData(weapon, WeaponThumbData.Size.SIZE_210, SkillCategory.BUFF, sortKey);
        _thumb.UpdateData(_data, null);
        _thumb.SetLockIcon(weapon.IsLock);
        _thumb.SetInstalledIcon(weapon.Level > 72);
        _thumb.SetTextIcon(weapon.Level < 6 ? WeaponThumbnailTextIconType.NEW : WeaponThumbnailTextIconType.NULL);
    }
}
