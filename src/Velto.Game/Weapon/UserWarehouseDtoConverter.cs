/*
 * Builds a warehouse from its row and leaves the weapons in it to the weapon manager's converter,
 * so that stored and carried weapons follow the same rules.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Makes a warehouse of the server's record.</summary>
public class UserWarehouseDtoConverter
{
    /// <summary>
    /// OfType drops the nulls that the weapon converter returns for an unknown weapon: of three
    /// rows with one unknown, two remain. A missing list becomes an empty one.
    /// </summary>
    public IUserWarehouseData ConvertUserGetWarehouseData(UserGetWarehouseListResponseData response) =>
        new UserWarehouseData
        {
            WarehouseId = response.warehouse_id,
            Status = Utility.WarehouseStatusStringToEnum(response.status),
            Weapons = [.. (response.weapons ?? []).Select(ConvertUserGetWeaponListResponse).OfType<IUserWeaponData>()],
        };

    /// <summary>A stored weapon is the same as one in the bag.</summary>
    public IUserWeaponData? ConvertUserGetWeaponListResponse(UserGetWarehouseWeaponsResponseData? response) =>
        Works.UserWeaponDataManager.Converter.ConvertUserGetWeaponListResponse(response?.As<UserGetWeaponListResponseData>());

    public List<ISkillTree> GetSkillTreeList(string weaponId, List<int>? userSkillTreeData) =>
        Works.UserWeaponDataManager.GetSkillTreeList(weaponId, userSkillTreeData);
}
