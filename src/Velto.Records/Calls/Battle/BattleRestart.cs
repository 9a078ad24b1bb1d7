namespace Velto;

[ApiRecord]
public sealed partial class BattleRestartResponseDto
{
    public string auth_token;
    public string battle_id;
    public string quest_id;
    public string host_id;
    public string battle_type;
    public string status;
    public BattleRestartWaveResponseData[] wave;
    public BattleRestartPartyResponseData[] party;
    public BattleRestartPalloUsersResponseData[] pallo_users;
}

[ApiRecord]
public sealed partial class BattleRestartWaveResponseData
{
    public string grade;
    public BattleRestartEnemiesResponseData[] enemies;
}

[ApiRecord]
public sealed partial class BattleRestartEnemiesResponseData
{
    public string enemy_id;
    public int level;
    public List<RewardDto> rewards;
}

[ApiRecord]
public sealed partial class BattleRestartPartyResponseData
{
    public string user_id;
    public string name;
    public bool npc;
    public bool friend;
    public bool guild;
    public bool sync;
    public bool xboost;
    public BattleRestartSkillFlashResponseData[] skill_flash;
    public bool force_skill_flash;
    public BattleRestartCharactersResponseData[] characters;
    public int total_power;
    public int rank;
    public BattleRestartWarpMaterialsResponseData[] warp_materials;
}

[ApiRecord]
public sealed partial class BattleRestartSkillFlashResponseData
{
    public int wave_index;
    public string character_id;
    public string hit_skill_id;
}

[ApiRecord]
public sealed partial class BattleRestartCharactersResponseData
{
    public string character_id;
    public bool leader;
    public int level;
    public int limit_break;
    public BattleRestartParamResponseData param;
    public BattleRestartSpecialAttackResponseData special_attack;
    public BattleRestartPassiveSkillResponseData passive_skill;
    public BattleRestartWeaponResponseData weapon;
    public BattleRestartChainSetResponseData[] chain_set;
    public BattleRestartChargeSetResponseData[] charge_set;
}

[ApiRecord]
public sealed partial class BattleRestartParamResponseData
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
public sealed partial class BattleRestartSpecialAttackResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleRestartPassiveSkillResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleRestartWeaponResponseData
{
    public BattleRestartAttackResponseData attack;
    public BattleRestartDefenseResponseData defense;
    public BattleRestartAccessoryResponseData accessory;
    public BattleRestartBioResponseData bio;
}

[ApiRecord]
public sealed partial class BattleRestartAttackResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleRestartParamResponseData param;
    public BattleRestartPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleRestartDefenseResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleRestartParamResponseData param;
    public BattleRestartPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleRestartAccessoryResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleRestartParamResponseData param;
    public BattleRestartPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleRestartBioResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleRestartParamResponseData param;
    public BattleRestartPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleRestartChainSetResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleRestartChargeSetResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleRestartWarpMaterialsResponseData
{
    public string effect_type;
    public int effect_value;
}

[ApiRecord]
public sealed partial class BattleRestartPalloUsersResponseData
{
    public string user_id;
    public string status;
    public int party_length;
}
