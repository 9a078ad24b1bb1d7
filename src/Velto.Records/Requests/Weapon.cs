namespace Velto;

public sealed class WeaponDissolveRequestDto(List<string> user_weapon_ids, int sequence)
    : UserDataRequestDto("weapon.dissolve", [user_weapon_ids], sequence);

public sealed class WeaponEnhanceRequestDto(
    string base_user_weapon_id,
    List<string> consumption_user_weapon_ids,
    WeaponEnhanceConsumptionItemsDto[] consumption_items,
    List<string> skillup_consumption_item_ids,
    int sequence
)
    : UserDataRequestDto(
        "weapon.enhance",
        [base_user_weapon_id, consumption_user_weapon_ids, consumption_items, skillup_consumption_item_ids],
        sequence
    );

public sealed class WeaponEvolveRequestDto(string user_weapon_id, int sequence)
    : UserDataRequestDto("weapon.evolve", [user_weapon_id], sequence);

public sealed class WeaponLiberateRequestDto(string user_weapon_id, int sequence)
    : UserDataRequestDto("weapon.liberate", [user_weapon_id], sequence);

public sealed class WeaponLimitBreakRequestDto(string base_user_weapon_id, List<string> consumption_user_weapon_ids, int sequence)
    : UserDataRequestDto("weapon.limitBreak", [base_user_weapon_id, consumption_user_weapon_ids], sequence);

public sealed class WeaponOverwriteSkillFlashRequestDto(string user_weapon_id, string skill_id, bool is_overwrite, int sequence)
    : UserDataRequestDto("weapon.overwriteSkillFlash", [user_weapon_id, skill_id, is_overwrite], sequence);

public sealed class WeaponResetSkillTreeRequestDto(string user_weapon_id, int sequence)
    : UserDataRequestDto("weapon.resetSkillTree", [user_weapon_id], sequence);

public sealed class WeaponSellRequestDto(List<string> user_weapon_ids, int sequence)
    : UserDataRequestDto("weapon.sell", [user_weapon_ids], sequence);

public sealed class WeaponUpdateLockedRequestDto(string user_weapon_id, bool locked, int sequence)
    : UserDataRequestDto("weapon.updateLocked", [user_weapon_id, locked], sequence);

public sealed class WeaponUpdateSkillTreeRequestDto(string user_weapon_id, int tree_node_id, int sequence)
    : UserDataRequestDto("weapon.updateSkillTree", [user_weapon_id, tree_node_id], sequence);

[ApiRecord]
public sealed partial class WeaponEnhanceConsumptionItemsDto
{
    public string item_id;
    public int quantity;
}
