using static Velto.GameState;

namespace Velto;

/// <summary>Frees the last power of weapons that can't grow otherwise.</summary>
public class WeaponLiberateWork : BaseWork
{
    const VeltoMachineStorageKey KEY = VeltoMachineStorageKey.SORT_WEAPON_LIBERATE;

    public List<UserWeaponData> GetUserLiberatableWeaponList() =>
        Works
            .UserWeaponDataManager.GetAllDataList()
            .FindAll(weapon =>
                weapon.LimitBreak == VeltoCommonSetting.weapon.MAX_LIMIT_BREAK
                && weapon.Level == weapon.MaxLevel
                && weapon.Liberation < VeltoCommonSetting.weapon.MAX_LIBERATION
                && IsLiberationWeapon(weapon.WeaponId)
            );

    public bool IsLiberationWeapon(string weaponId) => GameState.Rows.WeaponMasterMap.GetValueOrDefault(weaponId)?.liberation is not null;

    /// <summary>Null when nothing is asked.</summary>
    public List<IUserItemData>? GetMaterialItemList(IUserWeaponData? targetWeapon) =>
        Works.ConsumptionDataManager.GetData(targetWeapon?.LiberateUserConsumptionSetId) is { HasConsumption: true }
            ? Works.WeaponCommonWork.GetMaterialItems(targetWeapon!.LiberateUserConsumptionSetId)
            : null;

    public int GetRequiredEnd(IUserWeaponData? targetWeapon) =>
        Works
            .ConsumptionDataManager.GetData(targetWeapon?.LiberateUserConsumptionSetId)
            ?.Consumptions?.FirstOrDefault(static cost => cost.ConsumptionType == ConsumptionType.POINT)
            ?.Quantity
        ?? 0;

    public WeaponFilter CreateSortFilter() => Works.WeaponCommonWork.LoadFilter(KEY);

    public Dictionary<WeaponPosition, List<IUserWeaponData>> SortWeaponList(List<UserWeaponData> allUserWeaponList, WeaponFilter filter)
    {
        VeltoUserDataStorageUtility.SaveStorage(KEY, filter);
        return Works.WeaponCommonWork.SortByPosition(allUserWeaponList, filter);
    }

    public void ExecuteLiberate(
        IUserWeaponData? selectedWeapon,
        Action<IUserWeaponData?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        if (selectedWeapon is null)
        {
            Refuse("[WeaponLiberateWork] ExuecuteLiberate(): targetWeapon is null", onFail);
            return;
        }
        Calls.WeaponUserApiConnection.ExecuteWeaponLiberate(
            selectedWeapon.UserWeaponId,
            () => ExecuteAfterTaskForLiberate(selectedWeapon, onSuccess),
            Begin(onFail),
            onMissionComplete
        );
    }

    public void ExecuteAfterTaskForLiberate(IUserWeaponData selectedWeapon, Action<IUserWeaponData?>? onSuccess) =>
        Finish(onSuccess: () => onSuccess?.Invoke(Works.UserWeaponDataManager.GetData(selectedWeapon.UserWeaponId)));
}
