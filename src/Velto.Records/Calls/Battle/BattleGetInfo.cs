namespace Velto;

[ApiRecord]
public sealed partial class BattleGetInfoResponseDto
{
    public int participation_index;
    public string battle_id;
    public string quest_id;
    public string host_id;
    public string battle_type;
    public BattleGetInfoWaveResponseData[] wave;
    public BattleGetInfoPartyResponseData[] party;
    public BattleGetInfoPalloUsersResponseData[] pallo_users;
}

[ApiRecord]
public sealed partial class BattleGetInfoWaveResponseData
{
    public string grade;
    public BattleGetInfoEnemiesResponseData[] enemies;
}

[ApiRecord]
public sealed partial class BattleGetInfoEnemiesResponseData
{
    public string enemy_id;
    public int level;
    public List<RewardDto> rewards;
}

[ApiRecord]
public sealed partial class BattleGetInfoPartyResponseData
{
    public string user_id;
    public string name;
    public bool npc;
    public bool friend;
    public bool guild;
    public bool sync;
    public bool xboost;
    public BattleGetInfoSkillFlashResponseData[] skill_flash;
    public bool force_skill_flash;
    public BattleGetInfoCharactersResponseData[] characters;
    public int total_power;
    public int rank;
    public BattleGetInfoWarpMaterialsResponseData[] warp_materials;
}

[ApiRecord]
public sealed partial class BattleGetInfoSkillFlashResponseData
{
    public int wave_index;
    public string character_id;
    public string hit_skill_id;
}

[ApiRecord]
public sealed partial class BattleGetInfoCharactersResponseData
{
    public string character_id;
    public int level;
    public bool leader;
    public int limit_break;
    public BattleGetInfoParamResponseData param;
    public BattleGetInfoSpecialAttackResponseData special_attack;
    public BattleGetInfoPassiveSkillResponseData passive_skill;
    public BattleGetInfoWeaponResponseData weapon;
    public BattleGetInfoChainSetResponseData[] chain_set;
    public BattleGetInfoChargeSetResponseData[] charge_set;
}

[ApiRecord]
public sealed partial class BattleGetInfoParamResponseData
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
public sealed partial class BattleGetInfoSpecialAttackResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleGetInfoPassiveSkillResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleGetInfoWeaponResponseData
{
    public BattleGetInfoAttackResponseData attack;
    public BattleGetInfoDefenseResponseData defense;
    public BattleGetInfoAccessoryResponseData accessory;
    public BattleGetInfoBioResponseData bio;
}

[ApiRecord]
public sealed partial class BattleGetInfoAttackResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleGetInfoParamResponseData param;
    public BattleGetInfoPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleGetInfoDefenseResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleGetInfoParamResponseData param;
    public BattleGetInfoPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleGetInfoAccessoryResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleGetInfoParamResponseData param;
    public BattleGetInfoPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleGetInfoBioResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleGetInfoParamResponseData param;
    public BattleGetInfoPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleGetInfoChainSetResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleGetInfoChargeSetResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleGetInfoWarpMaterialsResponseData
{
    public string effect_type;
    public int effect_value;
}

[ApiRecord]
public sealed partial class BattleGetInfoPalloUsersResponseData
{
    public string user_id;
    public string status;
    public int party_length;
}
