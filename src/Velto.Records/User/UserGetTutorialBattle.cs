namespace Velto;

[ApiRecord]
public sealed partial class UserGetTutorialBattleResponseDto
{
    public string tutorial_id;
    public string quest_id;
    public UserGetTutorialBattleWaveResponseData[] wave;
    public List<RewardDto> additional_rewards;
    public UserGetTutorialBattleCharactersResponseData[] characters;
}

[ApiRecord]
public sealed partial class UserGetTutorialBattleWaveResponseData
{
    public string grade;
    public UserGetTutorialBattleEnemiesResponseData[] enemies;
}

[ApiRecord]
public sealed partial class UserGetTutorialBattleEnemiesResponseData
{
    public string enemy_id;
    public int level;
    public List<RewardDto> rewards;
}

[ApiRecord]
public sealed partial class UserGetTutorialBattleCharactersResponseData
{
    public string character_id;
    public bool leader;
    public int level;
    public int limit_break;
    public UserGetTutorialBattleSpecialAttackResponseData special_attack;
    public UserGetTutorialBattlePassiveSkillResponseData passive_skill;
    public UserGetTutorialBattleParamResponseData param;
    public UserGetTutorialBattleWeaponResponseData weapon;
    public UserGetTutorialBattleChainSetResponseData[] chain_set;
    public UserGetTutorialBattleChargeSetResponseData[] charge_set;
}

[ApiRecord]
public sealed partial class UserGetTutorialBattleSpecialAttackResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class UserGetTutorialBattlePassiveSkillResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class UserGetTutorialBattleParamResponseData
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
public sealed partial class UserGetTutorialBattleWeaponResponseData
{
    public UserGetTutorialBattleAttackResponseData attack;
    public UserGetTutorialBattleDefenseResponseData defense;
    public UserGetTutorialBattleAccessoryResponseData accessory;
    public UserGetTutorialBattleBioResponseData bio;
}

[ApiRecord]
public sealed partial class UserGetTutorialBattleAttackResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public UserGetTutorialBattleParamResponseData param;
    public UserGetTutorialBattlePassiveSkillResponseData passive_skill;
}

[ApiRecord]
public sealed partial class UserGetTutorialBattleDefenseResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public UserGetTutorialBattleParamResponseData param;
    public UserGetTutorialBattlePassiveSkillResponseData passive_skill;
}

[ApiRecord]
public sealed partial class UserGetTutorialBattleAccessoryResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public UserGetTutorialBattleParamResponseData param;
    public UserGetTutorialBattlePassiveSkillResponseData passive_skill;
}

[ApiRecord]
public sealed partial class UserGetTutorialBattleBioResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public UserGetTutorialBattleParamResponseData param;
    public UserGetTutorialBattlePassiveSkillResponseData passive_skill;
}

[ApiRecord]
public sealed partial class UserGetTutorialBattleChainSetResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class UserGetTutorialBattleChargeSetResponseData
{
    public string skill_id;
    public int level;
}
