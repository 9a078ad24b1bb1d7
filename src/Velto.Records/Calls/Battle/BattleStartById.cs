namespace Velto;

[ApiRecord]
public sealed partial class BattleStartByIdResponseDto
{
    public string auth_token;
    public string battle_id;
    public string quest_id;
    public string host_id;
    public string battle_type;
    public string response_type;
    public BattleStartByIdWaveResponseData[] wave;
    public BattleStartByIdPartyResponseData[] party;
    public BattleStartByIdPalloUsersResponseData[] pallo_users;
}

[ApiRecord]
public sealed partial class BattleStartByIdWaveResponseData
{
    public string grade;
    public BattleStartByIdEnemiesResponseData[] enemies;
}

[ApiRecord]
public sealed partial class BattleStartByIdEnemiesResponseData
{
    public string enemy_id;
    public int level;
    public List<RewardDto> rewards;
}

[ApiRecord]
public sealed partial class BattleStartByIdPartyResponseData
{
    public string user_id;
    public string name;
    public bool npc;
    public bool friend;
    public bool guild;
    public bool sync;
    public bool xboost;
    public BattleStartByIdSkillFlashResponseData[] skill_flash;
    public bool force_skill_flash;
    public BattleStartByIdCharactersResponseData[] characters;
    public int total_power;
    public int rank;
    public BattleStartByIdWarpMaterialsResponseData[] warp_materials;
}

[ApiRecord]
public sealed partial class BattleStartByIdSkillFlashResponseData
{
    public int wave_index;
    public string character_id;
    public string hit_skill_id;
}

[ApiRecord]
public sealed partial class BattleStartByIdCharactersResponseData
{
    public string character_id;
    public bool leader;
    public int level;
    public int limit_break;
    public BattleStartByIdParamResponseData param;
    public BattleStartByIdSpecialAttackResponseData special_attack;
    public BattleStartByIdPassiveSkillResponseData passive_skill;
    public BattleStartByIdWeaponResponseData weapon;
    public BattleStartByIdChainSetResponseData[] chain_set;
    public BattleStartByIdChargeSetResponseData[] charge_set;
}

[ApiRecord]
public sealed partial class BattleStartByIdParamResponseData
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
public sealed partial class BattleStartByIdSpecialAttackResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleStartByIdPassiveSkillResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleStartByIdWeaponResponseData
{
    public BattleStartByIdAttackResponseData attack;
    public BattleStartByIdDefenseResponseData defense;
    public BattleStartByIdAccessoryResponseData accessory;
    public BattleStartByIdBioResponseData bio;
}

[ApiRecord]
public sealed partial class BattleStartByIdAttackResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleStartByIdParamResponseData param;
    public BattleStartByIdPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleStartByIdDefenseResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleStartByIdParamResponseData param;
    public BattleStartByIdPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleStartByIdAccessoryResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleStartByIdParamResponseData param;
    public BattleStartByIdPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleStartByIdBioResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public BattleStartByIdParamResponseData param;
    public BattleStartByIdPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class BattleStartByIdChainSetResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleStartByIdChargeSetResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class BattleStartByIdWarpMaterialsResponseData
{
    public string effect_type;
    public int effect_value;
}

[ApiRecord]
public sealed partial class BattleStartByIdPalloUsersResponseData
{
    public string user_id;
    public string status;
    public int party_length;
}
