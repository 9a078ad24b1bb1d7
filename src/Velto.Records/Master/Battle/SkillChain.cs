namespace Velto;

[ApiRecord]
public sealed partial class SkillChainMasterResponseDto
{
    public SkillChainMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class SkillChainMasterResponseData
{
    public string skill_chain_id;
    public string name;
    public string description;
    public string attribute;
    public string category;
    public string rarity;
    public SkillChainSkillFlashAmplificationsMasterResponseData[] skill_flash_amplifications;
    public int kp;
    public int priority;
    public int gain_sp;
    public SkillChainAiMasterResponseData ai;
    public SkillChainEffectsMasterResponseData[] effects;
}

[ApiRecord]
public sealed partial class SkillChainSkillFlashAmplificationsMasterResponseData
{
    public string skill_flash_group_id;
    public double amplification;
}

[ApiRecord]
public sealed partial class SkillChainAiMasterResponseData
{
    public SkillChainRestrictionMasterResponseData restriction;
    public SkillChainTriggerMasterResponseData trigger;
}

[ApiRecord]
public sealed partial class SkillChainRestrictionMasterResponseData
{
    public string restriction_type;
    public string target;
    public string range;
    public int value;
    public string battle_status;
}

[ApiRecord]
public sealed partial class SkillChainTriggerMasterResponseData
{
    public string trigger_type;
    public string trigger_target;
    public int value;
    public string battle_status;
}

[ApiRecord]
public sealed partial class SkillChainEffectsMasterResponseData
{
    public string effect_type;
    public SkillChainTriggerMasterResponseData[] trigger;
    public string effect_target;
    public string range;
    public string dependence;
    public string attribute;
    public SkillChainTriggerTrueMasterResponseData trigger_true;
    public SkillChainTriggerFalseMasterResponseData trigger_false;
    public int break_point;
    public string x_value_scale_pattern_id;
    public string y_value_scale_pattern_id;
    public string hit_scale_pattern_id;
}

[ApiRecord]
public sealed partial class SkillChainTriggerTrueMasterResponseData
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
public sealed partial class SkillChainTriggerFalseMasterResponseData
{
    public List<int> x_value;
    public List<int> y_value;
    public List<int> int_x_value;
    public List<int> int_y_value;
    public List<int> hit;
    public List<int> duration;
    public List<int> max_value;
}
