namespace Velto;

[ApiRecord]
public sealed partial class LabyrinthResultResponseDto
{
    public string quest_id;
    public string battle_type;
    public string status;
    public int character_exp;
    public int rank_exp;
    public LabyrinthResultRankUpResponseData rank_up;
    public int gold;
    public LabyrinthResultSkillFlashResponseData skill_flash;
    public List<RewardDto> drop_rewards;
    public List<RewardDto> once_rewards;
    public List<RewardDto> additional_rewards;
    public int score;
    public List<RewardDto> score_rewards;
    public LabyrinthResultRankResponseData rank;
    public LabyrinthResultScoreDetailResponseData score_detail;
    public LabyrinthResultCharactersResponseData[] characters;
    public bool isFirstClear;
    public int score_bonus_up;
    public string event_schedule_id;
}

[ApiRecord]
public sealed partial class LabyrinthResultRankUpResponseData
{
    public bool status;
    public int stamina_up;
    public int friend_up;
}

[ApiRecord]
public sealed partial class LabyrinthResultSkillFlashResponseData
{
    public string character_id;
    public bool is_new;
    public string user_weapon_id;
    public string hit_skill_id;
    public bool is_overwrite;
}

[ApiRecord]
public sealed partial class LabyrinthResultRankResponseData
{
    public string hp;
    public string damage;
    public string participant;
    public string time;
    public string total;
}

[ApiRecord]
public sealed partial class LabyrinthResultScoreDetailResponseData
{
    public int max_damage;
    public long total_damage;
    public int participant_num;
    public int hp_percentage;
    public int elapsed_time;
    public int battle_score;
}

[ApiRecord]
public sealed partial class LabyrinthResultCharactersResponseData
{
    public string character_id;
    public bool level_up;
    public bool open_quest;
    public LabyrinthResultReinforcedSkillResponseData reinforced_skill;
    public int exp;
    public bool is_exp_adjustment;
}

[ApiRecord]
public sealed partial class LabyrinthResultReinforcedSkillResponseData
{
    public LabyrinthResultPassiveSkillResponseData passive_skill;
    public LabyrinthResultSpecialAttackResponseData special_attack;
}

[ApiRecord]
public sealed partial class LabyrinthResultPassiveSkillResponseData
{
    public string before_id;
    public string after_id;
}

[ApiRecord]
public sealed partial class LabyrinthResultSpecialAttackResponseData
{
    public string before_id;
    public string after_id;
}
