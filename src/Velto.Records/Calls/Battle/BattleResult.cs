namespace Velto;

[ApiRecord]
public sealed partial class BattleResultResponseDto
{
    public string quest_id;
    public string battle_type;
    public string status;
    public int character_exp;
    public int rank_exp;
    public BattleResultRankUpResponseData rank_up;
    public int event_point;
    public int gold;
    public BattleResultSkillFlashResponseData skill_flash;
    public List<RewardDto> drop_rewards;
    public List<RewardDto> once_rewards;
    public List<RewardDto> additional_rewards;
    public int score;
    public List<RewardDto> score_rewards;
    public BattleResultRankResponseData rank;
    public BattleResultScoreDetailResponseData score_detail;
    public int friend_space;
    public BattleResultUsersResponseData[] users;
    public BattleResultCharactersResponseData[] characters;
    public bool isFirstClear;
    public int guild_tax;
    public BattleResultHuntRateResponseData hunt_rate;
    public string hunt_matching_rate_reward_id;
    public int score_bonus_up;
    public string event_schedule_id;
}

[ApiRecord]
public sealed partial class BattleResultRankUpResponseData
{
    public bool status;
    public int stamina_up;
    public int friend_up;
}

[ApiRecord]
public sealed partial class BattleResultSkillFlashResponseData
{
    public string character_id;
    public bool is_new;
    public string user_weapon_id;
    public string hit_skill_id;
    public bool is_overwrite;
}

[ApiRecord]
public sealed partial class BattleResultRankResponseData
{
    public string hp;
    public string damage;
    public string participant;
    public string time;
    public string total;
}

[ApiRecord]
public sealed partial class BattleResultScoreDetailResponseData
{
    public int max_damage;
    public string max_damage_user_id;
    public string max_damage_username;
    public long total_damage;
    public string total_damage_user_id;
    public string total_damage_username;
    public int participant_num;
    public int hp_percentage;
    public int elapsed_time;
    public BattleResultUserTotalDamagesResponseData[] user_total_damages;
    public BattleResultUserScoresResponseData[] user_scores;
}

[ApiRecord]
public sealed partial class BattleResultUserTotalDamagesResponseData
{
    public string user_id;
    public long total_damage;
    public string name;
}

[ApiRecord]
public sealed partial class BattleResultUserScoresResponseData
{
    public string user_id;
    public string name;
    public long total_damage;
    public int max_damage;
    public int battle_score;
}

[ApiRecord]
public sealed partial class BattleResultUsersResponseData
{
    public string user_id;
    public string name;
    public int rank;
    public int total_power;
    public bool is_max_friend;
    public string comment;
    public BattleResultCharacterResponseData character;
}

[ApiRecord]
public sealed partial class BattleResultCharacterResponseData
{
    public string character_id;
    public int level;
    public int limit_break;
}

[ApiRecord]
public sealed partial class BattleResultCharactersResponseData
{
    public string character_id;
    public bool level_up;
    public bool open_quest;
    public BattleResultReinforcedSkillResponseData reinforced_skill;
    public int exp;
    public bool is_exp_adjustment;
}

[ApiRecord]
public sealed partial class BattleResultReinforcedSkillResponseData
{
    public BattleResultPassiveSkillResponseData passive_skill;
    public BattleResultSpecialAttackResponseData special_attack;
}

[ApiRecord]
public sealed partial class BattleResultPassiveSkillResponseData
{
    public string before_id;
    public string after_id;
}

[ApiRecord]
public sealed partial class BattleResultSpecialAttackResponseData
{
    public string before_id;
    public string after_id;
}

[ApiRecord]
public sealed partial class BattleResultHuntRateResponseData
{
    public int before;
    public int after;
}
