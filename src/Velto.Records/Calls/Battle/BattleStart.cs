namespace Velto;

[ApiRecord]
public sealed partial class BattleStartResponseDto
{
    public string auth_token;
    public string battle_id;
    public string quest_id;
    public string host_id;
    public string battle_type;
    public BattleStartWaveResponseData[] wave;
    public BattleStartPartyResponseData[] party;
    public BattleStartPalloUsersResponseData[] pallo_users;
}

[ApiRecord]
public sealed partial class BattleStartWaveResponseData
{
    public string grade;
    public BattleStartEnemiesResponseData[] enemies;
}

[ApiRecord]
public sealed partial class BattleStartEnemiesResponseData
{
    public string enemy_id;
    public int level;
    public List<RewardDto> rewards;
}

[ApiRecord]
public sealed partial class BattleStartPartyResponseData
{
    public string user_id;
    public string name;
    public bool npc;
    public bool friend;
    public bool guild;
    public bool sync;
    public bool xboost;
    public BattleStartSkillFlashResponseData[] skill_flash;
    public bool force_skill_flash;
    public BattleStartCharactersResponseData[] characters;
    public int total_power;
    public int rank;
    public BattleStartWarpMaterialsResponseData[] warp_materials;
}

[ApiRecord]
public sealed partial class BattleStartSkillFlashResponseData
{
    public int wave_index;
    public string character_id;
    public string hit_skill_id;
}

[ApiRecord]
public sealed partial class BattleStartCharactersResponseData
{
    public string character_id;
    public bool leader;
    public int level;
    public int limit_break;
    public BattleStartParamResponseData param;
    public BattleStartSpecialAttackResponseData special_attack;
    public BattleStartPassiveSkillResponseData passive_skill;
    public BattleStartWeaponResponseData weapon;
    public BattleStartChainSetResponseData[] chain_set;
    public BattleStartChargeSetResponseData[] charge_set;
}

[ApiRecord]
public sealed partial class BattleStartParamResponseData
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
public sealed partial class BattleStartSpecialAttackResponseData
{
    public string skill_id;
}

[ApiRecord]
public sealed partial class BattleStartPassiveSkillResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleStartWeaponResponseData
{
    public BattleStartAttackResponseData attack;
    public BattleStartDefenseResponseData defense;
    public BattleStartAccessoryResponseData accessory;
    public BattleStartBioResponseData bio;
}

[ApiRecord]
public sealed partial class BattleStartAttackResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleStartParamResponseData param;
    public BattleStartPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleStartDefenseResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleStartParamResponseData param;
    public BattleStartPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleStartAccessoryResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleStartParamResponseData param;
    public BattleStartPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleStartBioResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleStartParamResponseData param;
    public BattleStartPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleStartChainSetResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleStartChargeSetResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleStartWarpMaterialsResponseData
{
    public string effect_type;
    public int effect_value;
}

[ApiRecord]
public sealed partial class BattleStartPalloUsersResponseData
{
    public string user_id;
    public string status;
    public int party_length;
}
