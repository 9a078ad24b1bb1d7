namespace Velto;

/// <summary>A screen with one list of weapons for each tab.</summary>
public interface IWeaponPositionLists<T>
{
    List<T>? WeaponAllDataList { get; set; }
    List<T>? WeaponAttackDataList { get; set; }
    List<T>? WeaponDefenseDataList { get; set; }
    List<T>? WeaponAccessoryDataList { get; set; }
    List<T>? WeaponBioDataList { get; set; }
}

/// <summary>Fills the lists and finds them by their place.</summary>
static class WeaponPositionLists
{
    extension<T>(IWeaponPositionLists<T> screen)
    {
        public void ShowWeapons(Func<WeaponPosition, List<T>> listOf)
        {
            screen.WeaponAllDataList = listOf(WeaponPosition.ALL);
            screen.WeaponAttackDataList = listOf(WeaponPosition.ATTACK);
            screen.WeaponDefenseDataList = listOf(WeaponPosition.DEFENSE);
            screen.WeaponAccessoryDataList = listOf(WeaponPosition.ACCESSORY);
            screen.WeaponBioDataList = listOf(WeaponPosition.BIO);
        }

        public List<T> WeaponsAt(WeaponPosition position) =>
            position switch
            {
                WeaponPosition.ATTACK => screen.WeaponAttackDataList,
                WeaponPosition.DEFENSE => screen.WeaponDefenseDataList,
                WeaponPosition.ACCESSORY => screen.WeaponAccessoryDataList,
                WeaponPosition.BIO => screen.WeaponBioDataList,
                _ => screen.WeaponAllDataList,
            } ?? [];
    }
}
