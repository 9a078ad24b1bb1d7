namespace Velto;

[ApiRecord]
public sealed partial class BattleGetUserInfoResponseDto
{
    public string user_id;
    public string name;
    public int party_index;
    public bool npc;
    public bool friend;
    public bool guild;
    public bool sync;
    public bool xboost;
    public BattleGetUserInfoSkillFlashResponseData[] skill_flash;
    public bool force_skill_flash;
    public BattleGetUserInfoCharactersResponseData[] characters;
    public int total_power;
    public int rank;
    public BattleGetUserInfoWarpMaterialsResponseData[] warp_materials;
}

[ApiRecord]
public sealed partial class BattleGetUserInfoSkillFlashResponseData
{
    public int wave_index;
    public string character_id;
    public string hit_skill_id;
}

[ApiRecord]
public sealed partial class BattleGetUserInfoCharactersResponseData
{
    public string character_id;
    public bool leader;
    public int level;
    public int limit_break;
    public BattleGetUserInfoParamResponseData param;
    public BattleGetUserInfoSpecialAttackResponseData special_attack;
    public BattleGetUserInfoPassiveSkillResponseData passive_skill;
    public BattleGetUserInfoWeaponResponseData weapon;
    public BattleGetUserInfoChainSetResponseData[] chain_set;
    public BattleGetUserInfoChargeSetResponseData[] charge_set;
}

[ApiRecord]
public sealed partial class BattleGetUserInfoParamResponseData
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
public sealed partial class BattleGetUserInfoSpecialAttackResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleGetUserInfoPassiveSkillResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleGetUserInfoWeaponResponseData
{
    public BattleGetUserInfoAttackResponseData attack;
    public BattleGetUserInfoDefenseResponseData defense;
    public BattleGetUserInfoAccessoryResponseData accessory;
    public BattleGetUserInfoBioResponseData bio;
}

[ApiRecord]
public sealed partial class BattleGetUserInfoAttackResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleGetUserInfoParamResponseData param;
    public BattleGetUserInfoPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleGetUserInfoDefenseResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleGetUserInfoParamResponseData param;
    public BattleGetUserInfoPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleGetUserInfoAccessoryResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleGetUserInfoParamResponseData param;
    public BattleGetUserInfoPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleGetUserInfoBioResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleGetUserInfoParamResponseData param;
    public BattleGetUserInfoPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleGetUserInfoChainSetResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleGetUserInfoChargeSetResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleGetUserInfoWarpMaterialsResponseData
{
    public string effect_type;
    public int effect_value;
}
