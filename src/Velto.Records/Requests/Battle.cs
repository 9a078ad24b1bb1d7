namespace Velto;

public sealed class BattleStartRequestDto(string quest_id, string room_type, string event_schedule_id, int sequence)
    : UserDataRequestDto("battle.start", [quest_id, room_type, event_schedule_id], sequence);

public sealed class BattleUpdateSnapshotRequestDto(
    string battle_id,
    BattleUpdateSnapshotContinuesDto[] continues,
    byte[] data,
    int size,
    int sequence
) : UserDataRequestDto("battle.updateSnapshot", [battle_id, continues, data, size], sequence);

public sealed class BattleWaveCompleteRequestDto(
    string battle_id,
    int wave_index,
    int max_damage,
    string max_damage_user_id,
    int total_now_hp,
    int total_max_hp,
    int elapsed_time,
    int enemy_break_count,
    int max_combo_count,
    long total_damage,
    string total_damage_user_id,
    BattleWaveCompleteUserTotalDamagesDto[] user_total_damages,
    BattleWaveCompleteUserScoresDto[] user_scores,
    int score_bonus_up,
    int sequence
)
    : UserDataRequestDto(
        "battle.waveComplete",
        [
            battle_id,
            wave_index,
            max_damage,
            max_damage_user_id,
            total_now_hp,
            total_max_hp,
            elapsed_time,
            enemy_break_count,
            max_combo_count,
            total_damage,
            total_damage_user_id,
            user_total_damages,
            user_scores,
            score_bonus_up,
        ],
        sequence
    );

public sealed class BattleWaveStartRequestDto(string battle_id, int sequence)
    : UserDataRequestDto("battle.waveStart", [battle_id], sequence);

public sealed class BattleCallRescueRequestDto(string battle_id, string quest_id, string join_type, string chat_id, int sequence)
    : UserDataRequestDto("battle.callRescue", [battle_id, quest_id, join_type, chat_id], sequence);

public sealed class BattleCleanupRequestDto(string battle_id, int sequence) : UserDataRequestDto("battle.cleanup", [battle_id], sequence);

public sealed class BattleContinueRequestDto(string battle_id, int sequence) : UserDataRequestDto("battle.continue", [battle_id], sequence);

public sealed class BattleGetHostRequestDto(string battle_id, int sequence) : UserDataRequestDto("battle.getHost", [battle_id], sequence);

public sealed class BattleGetInfoRequestDto(string battle_id, int sequence) : UserDataRequestDto("battle.getInfo", [battle_id], sequence);

public sealed class BattleGetOverviewRequestDto(string battle_id, string join_type, int sequence)
    : UserDataRequestDto("battle.getOverview", [battle_id, join_type], sequence);

public sealed class BattleGetSnapshotRequestDto(string battle_id, int sequence)
    : UserDataRequestDto("battle.getSnapshot", [battle_id], sequence);

public sealed class BattleGetUserInfoRequestDto(string battle_id, string target_user_id, int sequence)
    : UserDataRequestDto("battle.getUserInfo", [battle_id, target_user_id], sequence);

public sealed class BattleGetUsersInfoRequestDto(string battle_id, List<string> target_user_ids, int sequence)
    : UserDataRequestDto("battle.getUsersInfo", [battle_id, target_user_ids], sequence);

public sealed class BattleRestartRequestDto(string battle_id, int sequence) : UserDataRequestDto("battle.restart", [battle_id], sequence);

public sealed class BattleResultRequestDto(
    string battle_id,
    bool hit_skill_flash,
    string hit_skill_flash_character_id,
    int special_attack_count,
    int cross_special_attack_count,
    int quick_count,
    bool talk,
    int character_change_count,
    int max_damage,
    int total_kp_amount,
    bool client_flag,
    int defence_count,
    bool auto_flag,
    int sequence
)
    : UserDataRequestDto(
        "battle.result",
        [
            battle_id,
            hit_skill_flash,
            hit_skill_flash_character_id,
            special_attack_count,
            cross_special_attack_count,
            quick_count,
            talk,
            character_change_count,
            max_damage,
            total_kp_amount,
            client_flag,
            defence_count,
            auto_flag,
        ],
        sequence
    );

public sealed class BattleRetireRequestDto(
    string battle_id,
    int special_attack_count,
    int cross_special_attack_count,
    bool talk,
    int character_change_count,
    int total_kp_amount,
    int sequence
)
    : UserDataRequestDto(
        "battle.retire",
        [battle_id, special_attack_count, cross_special_attack_count, talk, character_change_count, total_kp_amount],
        sequence
    );

public sealed class BattleStartByIdRequestDto(string quest_id, string battle_id, string chat_id, string join_type, int sequence)
    : UserDataRequestDto("battle.startById", [quest_id, battle_id, chat_id, join_type], sequence);

[ApiRecord]
public sealed partial class BattleUpdateSnapshotContinuesDto
{
    public string user_id;
    public int continue_count;
}

[ApiRecord]
public sealed partial class BattleWaveCompleteUserTotalDamagesDto
{
    public string user_id;
    public long total_damage;
}

[ApiRecord]
public sealed partial class BattleWaveCompleteUserScoresDto
{
    public string user_id;
    public long total_damage;
    public int max_damage;
    public int now_hp;
    public int max_hp;
    public int battle_score;
}
