namespace Velto;

[ApiRecord]
public sealed partial class TutorialStartBattleResponseDto
{
    public string tutorial_id;
    public string quest_id;
    public TutorialStartBattleWaveResponseData[] wave;
    public TutorialStartBattlePartyResponseData[] party;
}

[ApiRecord]
public sealed partial class TutorialStartBattleWaveResponseData
{
    public string grade;
    public TutorialStartBattleEnemiesResponseData[] enemies;
}

[ApiRecord]
public sealed partial class TutorialStartBattleEnemiesResponseData
{
    public string enemy_id;
    public int level;
    public List<RewardDto> rewards;
}

[ApiRecord]
public sealed partial class TutorialStartBattlePartyResponseData
{
    public string player_id;
    public string name;
    public bool npc;
    public TutorialStartBattleCharactersResponseData[] characters;
}

[ApiRecord]
public sealed partial class TutorialStartBattleCharactersResponseData
{
    public string character_id;
    public bool leader;
    public int level;
    public int limit_break;
    public TutorialStartBattleSpecialAttackResponseData special_attack;
    public TutorialStartBattlePassiveSkillResponseData passive_skill;
    public TutorialStartBattleParamResponseData param;
    public TutorialStartBattleWeaponResponseData weapon;
    public TutorialStartBattleChainSetResponseData[] chain_set;
    public TutorialStartBattleChargeSetResponseData[] charge_set;
}

[ApiRecord]
public sealed partial class TutorialStartBattleSpecialAttackResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class TutorialStartBattlePassiveSkillResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class TutorialStartBattleParamResponseData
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
public sealed partial class TutorialStartBattleWeaponResponseData
{
    public TutorialStartBattleAttackResponseData attack;
    public TutorialStartBattleDefenseResponseData defense;
    public TutorialStartBattleAccessoryResponseData accessory;
    public TutorialStartBattleBioResponseData bio;
}

[ApiRecord]
public sealed partial class TutorialStartBattleAttackResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public TutorialStartBattleParamResponseData param;
    public TutorialStartBattlePassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class TutorialStartBattleDefenseResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public TutorialStartBattleParamResponseData param;
    public TutorialStartBattlePassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class TutorialStartBattleAccessoryResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public TutorialStartBattleParamResponseData param;
    public TutorialStartBattlePassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class TutorialStartBattleBioResponseData
{
    public string weapon_id;
    public int level;
    public int evolution;
    public TutorialStartBattleParamResponseData param;
    public TutorialStartBattlePassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class TutorialStartBattleChainSetResponseData
{
    public string skill_id;
    public int level;
}

[ApiRecord]
public sealed partial class TutorialStartBattleChargeSetResponseData
{
    public string skill_id;
    public int level;
}
