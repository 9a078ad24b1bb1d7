namespace Velto;

[ApiRecord]
public sealed partial class SkillSpecialMasterResponseDto
{
    public SkillSpecialMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class SkillSpecialMasterResponseData
{
    public string skill_special_id;
    public string name;
    public string description;
    public string attribute;
    public string category;
    public SkillSpecialEffectsMasterResponseData[] effects;
}

[ApiRecord]
public sealed partial class SkillSpecialEffectsMasterResponseData
{
    public string effect_type;
    public SkillSpecialTriggerMasterResponseData[] trigger;
    public string effect_target;
    public string range;
    public string dependence;
    public string attribute;
    public SkillSpecialTriggerTrueMasterResponseData trigger_true;
    public SkillSpecialTriggerFalseMasterResponseData trigger_false;
    public int break_point;
    public string x_value_scale_pattern_id;
    public string y_value_scale_pattern_id;
    public string hit_scale_pattern_id;
    public string duration_scale_pattern_id;
}

[ApiRecord]
public sealed partial class SkillSpecialTriggerMasterResponseData
{
    public string trigger_type;
    public string trigger_target;
    public int value;
    public string battle_status;
}

[ApiRecord]
public sealed partial class SkillSpecialTriggerTrueMasterResponseData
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
public sealed partial class SkillSpecialTriggerFalseMasterResponseData
{
    public List<int> x_value;
    public List<int> y_value;
    public List<int> int_x_value;
    public List<int> int_y_value;
    public List<int> hit;
    public List<int> duration;
    public List<int> max_value;
}
