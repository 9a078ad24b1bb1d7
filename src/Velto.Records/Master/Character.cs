/*
 * Carries the character table. A row holds a character's identity, texts and asset ids, and nests
 * small objects for parameter rates, the two families of resistances and the specialty weapon.
 * Limit breaks, passive skills and special attacks are arrays whose entries refer to other data by
 * id. The classes only hold values; combining them is left to their readers.
 */
namespace Velto;

[ApiRecord]
public sealed partial class CharacterMasterResponseDto
{
    public CharacterMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class CharacterMasterResponseData
{
    public string character_id;
    public string asset_id;
    public string voice_id;
    public string skeleton_type;
    public int character_group;
    public string name;
    public string description;
    public string effect_weapon_id;
    public string gender;
    public string rarity;
    public string base_parameter_id;
    public CharacterParameterRateMasterResponseData parameter_rate;
    public int speed;
    public int critical;
    public CharacterJammingResistMasterResponseData jamming_resist;
    public CharacterDebuffResistMasterResponseData debuff_resist;
    /// <summary>
    /// These two resistances sit on the row itself, outside both resist objects, so a loop over
    /// those objects misses them.
    /// </summary>
    public int buff_cleanse_resist;
    public int cooldown_increase_resist;
    public string race;
    public string attribute;
    public CharacterLimitBreakMasterResponseData[] limit_break;
    public CharacterPassiveSkillMasterResponseData[] passive_skill;
    public CharacterSpecialAttackMasterResponseData[] special_attack;
    public CharacterSpecialtyWeaponMasterResponseData specialty_weapon;
    public string specialty_skill;
    public int book_number;
    /// <summary>
    /// One id as a string, next to a separate list of ids. Neither is derived from the other here.
    /// </summary>
    public string quest_group_id;
    public List<string> quest_group_ids;
    public string cv;
}

[ApiRecord]
public sealed partial class CharacterParameterRateMasterResponseData
{
    /// <summary>
    /// The same five stats, in the same order, as each coefficient set in
    /// CommonSettingParameterMasterResponseData.
    /// </summary>
    public int hp;
    public int physical_attack;
    public int physical_defense;
    public int magic_attack;
    public int magic_defense;
}

[ApiRecord]
public sealed partial class CharacterJammingResistMasterResponseData
{
    /// <summary>
    /// Held beside the values for the single ailments and not added to them here. The debuff
    /// resistances have a baseline of their own.
    /// </summary>
    public int baseline;
    public int blind;
    public int poison;
    public int paralysis;
    public int confusion;
    public int curse;
    public int charge_skill_seal;
    public int special_seal;
    public int charge_and_special_seal;
    public int character_swap_seal;
    public int frozen;
    public int faint;
    public int dizzy;
    public int burn;
    public int charm;
    public int break_increase;
}

[ApiRecord]
public sealed partial class CharacterDebuffResistMasterResponseData
{
    public int baseline;
    public int physical_attack_down;
    public int magic_attack_down;
    public int physical_defense_down;
    public int magic_defense_down;
    public int speed_down;
    public int parameter_down;
    public int jamming_resist_down;
    public int special_delay;
    public int debuff_resist_down;
    public int score_bonus_up;
    public int debuff_increase;
}

[ApiRecord]
public sealed partial class CharacterLimitBreakMasterResponseData
{
    /// <summary>
    /// An entry holds nothing but this id, so which limit break it belongs to isn't stated in the
    /// entry.
    /// </summary>
    public string consumption_set_id;
}

[ApiRecord]
public sealed partial class CharacterPassiveSkillMasterResponseData
{
    public string skill_id;
    public string condition_set_id;
}

[ApiRecord]
public sealed partial class CharacterSpecialAttackMasterResponseData
{
    /// <summary>
    /// The same two fields as a passive skill entry, but an unrelated class, so the two arrays
    /// can't share typed code without an adapter.
    /// </summary>
    public string skill_id;
    public string condition_set_id;
}

[ApiRecord]
public sealed partial class CharacterSpecialtyWeaponMasterResponseData
{
    public string attack;
    public string defense;
}
