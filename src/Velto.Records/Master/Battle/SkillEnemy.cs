namespace Velto;

[ApiRecord]
public sealed partial class SkillEnemyMasterResponseDto
{
    public SkillEnemyMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class SkillEnemyMasterResponseData
{
    public string type;
    public string skill_enemy_id;
    public string name;
    public string description;
    public string attribute;
    public string category;
    public int kp;
    public int priority;
    public int gain_sp;
    public SkillEnemyAiMasterResponseData ai;
    public SkillEnemyEffectsMasterResponseData[] effects;
    public List<int> cool_down;
    public string motion_asset_id;
    public string effect_asset_id;
}

[ApiRecord]
public sealed partial class SkillEnemyAiMasterResponseData
{
    public SkillEnemyRestrictionMasterResponseData restriction;
    public SkillEnemyTriggerMasterResponseData trigger;
}

[ApiRecord]
public sealed partial class SkillEnemyRestrictionMasterResponseData
{
    public string restriction_type;
    public string target;
    public string range;
    public int value;
    public string battle_status;
}

[ApiRecord]
public sealed partial class SkillEnemyTriggerMasterResponseData
{
    public string trigger_type;
    public string trigger_target;
    public int value;
    public string battle_status;
}

[ApiRecord]
public sealed partial class SkillEnemyEffectsMasterResponseData
{
    public string effect_type;
    public SkillEnemyTriggerMasterResponseData[] trigger;
    public string effect_target;
    public string range;
    public string dependence;
    public string attribute;
    public SkillEnemyTriggerTrueMasterResponseData trigger_true;
    public SkillEnemyTriggerFalseMasterResponseData trigger_false;
    public int break_point;
    public string x_value_scale_pattern_id;
    public string y_value_scale_pattern_id;
    public string hit_scale_pattern_id;
    public string duration_scale_pattern_id;
}

[ApiRecord]
public sealed partial class SkillEnemyTriggerTrueMasterResponseData
{
    public List<int> x_value;
    public List<int> y_value;
    public List<int> int_x_value;
    public List<int> int_y_value;
    public List<int> hit;
    public List<int> duration;
    public List<int> max_value;
}

[ApiRecord]
public sealed partial class SkillEnemyTriggerFalseMasterResponseData
{
    public List<int> x_value;
    public List<int> y_value;
    public List<int> int_x_value;
    public List<int> int_y_value;
    public List<int> hit;
    public List<int> duration;
    public List<int> max_value;
}
