namespace Velto;

[ApiRecord]
public sealed partial class LabyrinthRestartResponseDto
{
    public string battle_id;
    public string quest_id;
    public string host_id;
    public string battle_type;
    public string status;
    public LabyrinthRestartWaveResponseData[] wave;
    public LabyrinthRestartPartyResponseData party;
    public int labyrinth_battle_count;
}

[ApiRecord]
public sealed partial class LabyrinthRestartWaveResponseData
{
    public string grade;
    public LabyrinthRestartEnemiesResponseData[] enemies;
}

[ApiRecord]
public sealed partial class LabyrinthRestartEnemiesResponseData
{
    public string enemy_id;
    public int level;
    public List<RewardDto> rewards;
}

[ApiRecord]
public sealed partial class LabyrinthRestartPartyResponseData
{
    public string user_id;
    public string name;
    public int total_power;
    public int rank;
    public LabyrinthRestartSkillFlashResponseData[] skill_flash;
    public bool force_skill_flash;
    public LabyrinthRestartCharactersResponseData[] characters;
}

[ApiRecord]
public sealed partial class LabyrinthRestartSkillFlashResponseData
{
    public int wave_index;
    public string character_id;
    public string hit_skill_id;
}

[ApiRecord]
public sealed partial class LabyrinthRestartCharactersResponseData
{
    public string character_id;
    public bool leader;
    public int level;
    public int limit_break;
    public LabyrinthRestartParamResponseData param;
    public LabyrinthRestartSpecialAttackResponseData special_attack;
    public LabyrinthRestartPassiveSkillResponseData passive_skill;
    public LabyrinthRestartWeaponResponseData weapon;
    public LabyrinthRestartChainSetResponseData[] chain_set;
    public LabyrinthRestartChargeSetResponseData[] charge_set;
}

[ApiRecord]
public sealed partial class LabyrinthRestartParamResponseData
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
public sealed partial class LabyrinthRestartSpecialAttackResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class LabyrinthRestartPassiveSkillResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class LabyrinthRestartWeaponResponseData
{
    public LabyrinthRestartAttackResponseData attack;
    public LabyrinthRestartDefenseResponseData defense;
    public LabyrinthRestartAccessoryResponseData accessory;
    public LabyrinthRestartBioResponseData bio;
}

[ApiRecord]
public sealed partial class LabyrinthRestartAttackResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public LabyrinthRestartParamResponseData param;
    public LabyrinthRestartPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class LabyrinthRestartDefenseResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public LabyrinthRestartParamResponseData param;
    public LabyrinthRestartPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class LabyrinthRestartAccessoryResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public LabyrinthRestartParamResponseData param;
    public LabyrinthRestartPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class LabyrinthRestartBioResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public LabyrinthRestartParamResponseData param;
    public LabyrinthRestartPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class LabyrinthRestartChainSetResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class LabyrinthRestartChargeSetResponseData
{
    public string skill_id;
    public int level;
}
