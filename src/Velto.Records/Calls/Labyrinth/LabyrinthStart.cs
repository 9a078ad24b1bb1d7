namespace Velto;

[ApiRecord]
public sealed partial class LabyrinthStartResponseDto
{
    public string battle_id;
    public string quest_id;
    public string host_id;
    public string battle_type;
    public LabyrinthStartWaveResponseData[] wave;
    public LabyrinthStartPartyResponseData party;
    public int labyrinth_battle_count;
}

[ApiRecord]
public sealed partial class LabyrinthStartWaveResponseData
{
    public string grade;
    public LabyrinthStartEnemiesResponseData[] enemies;
}

[ApiRecord]
public sealed partial class LabyrinthStartEnemiesResponseData
{
    public string enemy_id;
    public int level;
    public List<RewardDto> rewards;
}

[ApiRecord]
public sealed partial class LabyrinthStartPartyResponseData
{
    public string user_id;
    public string name;
    public int rank;
    public int total_power;
    public LabyrinthStartSkillFlashResponseData[] skill_flash;
    public bool force_skill_flash;
    public LabyrinthStartCharactersResponseData[] characters;
}

[ApiRecord]
public sealed partial class LabyrinthStartSkillFlashResponseData
{
    public int wave_index;
    public string character_id;
    public string hit_skill_id;
}

[ApiRecord]
public sealed partial class LabyrinthStartCharactersResponseData
{
    public string character_id;
    public bool leader;
    public int level;
    public int limit_break;
    public LabyrinthStartParamResponseData param;
    public LabyrinthStartSpecialAttackResponseData special_attack;
    public LabyrinthStartPassiveSkillResponseData passive_skill;
    public LabyrinthStartWeaponResponseData weapon;
    public LabyrinthStartChainSetResponseData[] chain_set;
    public LabyrinthStartChargeSetResponseData[] charge_set;
}

[ApiRecord]
public sealed partial class LabyrinthStartParamResponseData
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
public sealed partial class LabyrinthStartSpecialAttackResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class LabyrinthStartPassiveSkillResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class LabyrinthStartWeaponResponseData
{
    public LabyrinthStartAttackResponseData attack;
    public LabyrinthStartDefenseResponseData defense;
    public LabyrinthStartAccessoryResponseData accessory;
    public LabyrinthStartBioResponseData bio;
}

[ApiRecord]
public sealed partial class LabyrinthStartAttackResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public LabyrinthStartParamResponseData param;
    public LabyrinthStartPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class LabyrinthStartDefenseResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public LabyrinthStartParamResponseData param;
    public LabyrinthStartPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class LabyrinthStartAccessoryResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public LabyrinthStartParamResponseData param;
    public LabyrinthStartPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class LabyrinthStartBioResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public LabyrinthStartParamResponseData param;
    public LabyrinthStartPassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class LabyrinthStartChainSetResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class LabyrinthStartChargeSetResponseData
{
    public string skill_id;
    public int level;
}
