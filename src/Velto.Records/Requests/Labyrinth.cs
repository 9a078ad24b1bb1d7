namespace Velto;

public sealed class LabyrinthContinueRequestDto(string battle_id, int sequence)
    : UserDataRequestDto("labyrinth.continue", [battle_id], sequence);

public sealed class LabyrinthGetSnapshotRequestDto(string battle_id, int sequence)
    : UserDataRequestDto("labyrinth.getSnapshot", [battle_id], sequence);

public sealed class LabyrinthRestartRequestDto(string battle_id, int sequence)
    : UserDataRequestDto("labyrinth.restart", [battle_id], sequence);

public sealed class LabyrinthResultRequestDto(
    string battle_id,
    bool hit_skill_flash,
    string hit_skill_flash_character_id,
    int special_attack_count,
    int cross_special_attack_count,
    int quick_count,
    int character_change_count,
    int max_damage,
    int total_kp_amount,
    int defence_count,
    bool auto_flag,
    int sequence
)
    : UserDataRequestDto(
        "labyrinth.result",
        [
            battle_id,
            hit_skill_flash,
            hit_skill_flash_character_id,
            special_attack_count,
            cross_special_attack_count,
            quick_count,
            character_change_count,
            max_damage,
            total_kp_amount,
            defence_count,
            auto_flag,
        ],
        sequence
    );

public sealed class LabyrinthRetireRequestDto(
    string battle_id,
    int special_attack_count,
    int cross_special_attack_count,
    int character_change_count,
    int total_kp_amount,
    int sequence
)
    : UserDataRequestDto(
        "labyrinth.retire",
        [battle_id, special_attack_count, cross_special_attack_count, character_change_count, total_kp_amount],
        sequence
    );

public sealed class LabyrinthStartRequestDto(string quest_id, string room_type, int sequence)
    : UserDataRequestDto("labyrinth.start", [quest_id, room_type], sequence);

public sealed class LabyrinthTopRequestDto(string event_schedule_id, int sequence)
    : UserDataRequestDto("labyrinth.top", [event_schedule_id], sequence);

public sealed class LabyrinthUpdateSnapshotRequestDto(
    string battle_id,
    LabyrinthUpdateSnapshotContinuesDto[] continues,
    byte[] data,
    int size,
    int sequence
) : UserDataRequestDto("labyrinth.updateSnapshot", [battle_id, continues, data, size], sequence);

public sealed class LabyrinthWaveCompleteRequestDto(
    string battle_id,
    int wave_index,
    int max_damage,
    int total_now_hp,
    int total_max_hp,
    int elapsed_time,
    int enemy_break_count,
    int max_combo_count,
    long total_damage,
    int battle_score,
    int score_bonus_up,
    int sequence
)
    : UserDataRequestDto(
        "labyrinth.waveComplete",
        [
            battle_id,
            wave_index,
            max_damage,
            total_now_hp,
            total_max_hp,
            elapsed_time,
            enemy_break_count,
            max_combo_count,
            total_damage,
            battle_score,
            score_bonus_up,
        ],
        sequence
    );

[ApiRecord]
public sealed partial class LabyrinthUpdateSnapshotContinuesDto
{
    public string user_id;
    public int continue_count;
}
