namespace Velto;

[ApiRecord]
public sealed partial class SkillPassiveMasterResponseDto
{
    public SkillPassiveMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class SkillPassiveMasterResponseData
{
    public string skill_passive_id;
    public string name;
    public string description;
    public string attribute;
    public SkillPassiveTriggerMasterResponseData[] trigger;
    public SkillPassiveEffectsMasterResponseData[] effects;
}

[ApiRecord]
public sealed partial class SkillPassiveTriggerMasterResponseData
{
    public string trigger_type;
    public string trigger_target;
    public int value;
    public string battle_status;
}

[ApiRecord]
public sealed partial class SkillPassiveEffectsMasterResponseData
{
    public string effect_type;
    public SkillPassiveTriggerMasterResponseData[] trigger;
    public string effect_target;
    public string range;
    public string dependence;
    public string attribute;
    public SkillPassiveTriggerTrueMasterResponseData trigger_true;
    public SkillPassiveTriggerFalseMasterResponseData trigger_false;
    public int break_point;
    public string id;
    public List<string> ids;
    public bool once;
}

[ApiRecord]
public sealed partial class SkillPassiveTriggerTrueMasterResponseData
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
public sealed partial class SkillPassiveTriggerFalseMasterResponseData
{
    public List<int> x_value;
    public List<int> y_value;
    public List<int> int_x_value;
    public List<int> int_y_value;
    public List<int> hit;
    public List<int> duration;
    public List<int> max_value;
}
