namespace Velto;

[ApiRecord]
public sealed partial class BattleGetUsersInfoResponseDto
{
    public int current_wave_index;
    public BattleGetUsersInfoUsersResponseData[] users;
}

[ApiRecord]
public sealed partial class BattleGetUsersInfoUsersResponseData
{
    public string user_id;
    public string name;
    public int party_index;
    public bool npc;
    public bool friend;
    public bool guild;
    public bool sync;
    public bool xboost;
    public BattleGetUsersInfoSkillFlashResponseData[] skill_flash;
    public bool force_skill_flash;
    public BattleGetUsersInfoCharactersResponseData[] characters;
    public int rank;
    public int total_power;
    public BattleGetUsersInfoWarpMaterialsResponseData[] warp_materials;
}

[ApiRecord]
public sealed partial class BattleGetUsersInfoSkillFlashResponseData
{
    public int wave_index;
    public string character_id;
    public string hit_skill_id;
}

[ApiRecord]
public sealed partial class BattleGetUsersInfoCharactersResponseData
{
    public string character_id;
    public bool leader;
    public int level;
    public int limit_break;
    public BattleGetUsersInfoParamResponseData param;
    public BattleGetUsersInfoSpecialAttackResponseData special_attack;
    public BattleGetUsersInfoPassiveSkillResponseData passive_skill;
    public BattleGetUsersInfoWeaponResponseData weapon;
    public BattleGetUsersInfoChainSetResponseData[] chain_set;
    public BattleGetUsersInfoChargeSetResponseData[] charge_set;
}

[ApiRecord]
public sealed partial class BattleGetUsersInfoParamResponseData
{
    public int hp;
    public int physical_attack;
    public int physical_defense;
    public int magic_attack;
    public int magic_defense;
    public int speed;
    public int critical;
}

[ApiRecord]
public sealed partial class BattleGetUsersInfoSpecialAttackResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleGetUsersInfoPassiveSkillResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleGetUsersInfoWeaponResponseData
{
    public BattleGetUsersInfoAttackResponseData attack;
    public BattleGetUsersInfoDefenseResponseData defense;
    public BattleGetUsersInfoAccessoryResponseData accessory;
    public BattleGetUsersInfoBioResponseData bio;
}

[ApiRecord]
public sealed partial class BattleGetUsersInfoAttackResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleGetUsersInfoParamResponseData param;
    public BattleGetUsersInfoPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleGetUsersInfoDefenseResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleGetUsersInfoParamResponseData param;
    public BattleGetUsersInfoPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleGetUsersInfoAccessoryResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleGetUsersInfoParamResponseData param;
    public BattleGetUsersInfoPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleGetUsersInfoBioResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleGetUsersInfoParamResponseData param;
    public BattleGetUsersInfoPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleGetUsersInfoChainSetResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleGetUsersInfoChargeSetResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleGetUsersInfoWarpMaterialsResponseData
{
    public string effect_type;
    public int effect_value;
}
