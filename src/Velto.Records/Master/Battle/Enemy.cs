namespace Velto;

[ApiRecord]
public sealed partial class EnemyMasterResponseDto
{
    public EnemyMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class EnemyMasterResponseData
{
    public string enemy_id;
    public string asset_id;
    public string voice_id;
    public string name;
    public string attribute;
    public string race;
    public string base_parameter_id;
    public EnemyParameterRateMasterResponseData parameter_rate;
    public EnemyAddParameterMasterResponseData add_parameter;
    public int speed;
    public int critical;
    public EnemyJammingResistMasterResponseData jamming_resist;
    public EnemyDebuffResistMasterResponseData debuff_resist;
    public int buff_cleanse_resist;
    public int break_point;
    public int break_time;
    public string skeleton_type;
    public EnemySkillsMasterResponseData[] skills;
    public string enemy_ai_id;
    public string grade;
    public string size;
    public EnemyWeaponMasterResponseData weapon;
    public EnemySkillFlashGroupsMasterResponseData[] skill_flash_groups;
    public EnemySkillFlashAdditionalProbabilitiesMasterResponseData[] skill_flash_additional_probabilities;
    public List<int> change_state_hp_ratio;
    public List<string> enemy_status_change_ids;
    public string thumb_asset_id;
    public bool aura;
}

[ApiRecord]
public sealed partial class EnemyParameterRateMasterResponseData
{
    public int hp;
    public int physical_attack;
    public int physical_defense;
    public int magic_attack;
    public int magic_defense;
}

[ApiRecord]
public sealed partial class EnemyAddParameterMasterResponseData
{
    public int hp;
    public int physical_attack;
    public int physical_defense;
    public int magic_attack;
    public int magic_defense;
}

[ApiRecord]
public sealed partial class EnemyJammingResistMasterResponseData
{
    public int baseline;
    public int blind;
    public int poison;
    public int paralysis;
    public int confusion;
    public int curse;
    public int charge_skill_seal;
    public int special_seal;
    public int charge_and_special_seal;
    public int character_swap_seal;
    public int frozen;
    public int faint;
    public int dizzy;
    public int burn;
    public int charm;
    public int break_increase;
}

[ApiRecord]
public sealed partial class EnemyDebuffResistMasterResponseData
{
    public int baseline;
    public int physical_attack_down;
    public int magic_attack_down;
    public int physical_defense_down;
    public int magic_defense_down;
    public int speed_down;
    public int parameter_down;
    public int jamming_resist_down;
    public int special_delay;
    public int debuff_resist_down;
    public int score_bonus_up;
    public int debuff_increase;
}

[ApiRecord]
public sealed partial class EnemySkillsMasterResponseData
{
    public int level;
    public string enemy_skill_id;
}

[ApiRecord]
public sealed partial class EnemyWeaponMasterResponseData
{
    public string normal;
    public string special;
}

[ApiRecord]
public sealed partial class EnemySkillFlashGroupsMasterResponseData
{
    public string skill_flash_group_id;
    public int level;
    public double amplification;
}

[ApiRecord]
public sealed partial class EnemySkillFlashAdditionalProbabilitiesMasterResponseData
{
    public string skill_id;
    public int level;
    public double probability;
}
