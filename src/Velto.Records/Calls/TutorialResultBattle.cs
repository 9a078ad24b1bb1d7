namespace Velto;

[ApiRecord]
public sealed partial class TutorialResultBattleResponseDto
{
    public string quest_id;
    public int character_exp;
    public int rank_exp;
    public TutorialResultBattleRankUpResponseData rank_up;
    public int event_point;
    public int gold;
    public List<RewardDto> drop_rewards;
    public List<RewardDto> once_rewards;
    public List<RewardDto> additional_rewards;
    public TutorialResultBattleCharactersResponseData[] characters;
}

[ApiRecord]
public sealed partial class TutorialResultBattleRankUpResponseData
{
    public bool status;
    public int stamina_up;
    public int friend_up;
}

[ApiRecord]
public sealed partial class TutorialResultBattleCharactersResponseData
{
    public string character_id;
    public bool level_up;
    public bool open_quest;
    public TutorialResultBattleReinforcedSkillResponseData reinforced_skill;
}

[ApiRecord]
public sealed partial class TutorialResultBattleReinforcedSkillResponseData
{
    public TutorialResultBattlePassiveSkillResponseData passive_skill;
    public TutorialResultBattleSpecialSkillResponseData special_skill;
}

[ApiRecord]
public sealed partial class TutorialResultBattlePassiveSkillResponseData
{
    public string before_id;
    public string after_id;
}

[ApiRecord]
public sealed partial class TutorialResultBattleSpecialSkillResponseData
{
    public string before_id;
    public string after_id;
}
