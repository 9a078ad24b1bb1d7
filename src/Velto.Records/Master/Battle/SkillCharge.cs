namespace Velto;

[ApiRecord]
public sealed partial class SkillChargeMasterResponseDto
{
    public SkillChargeMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class SkillChargeMasterResponseData
{
    public string skill_charge_id;
    public string name;
    public string short_name;
    public string description;
    public string attribute;
    public string category;
    public string rarity;
    public SkillChargeSkillFlashAmplificationsMasterResponseData[] skill_flash_amplifications;
    public List<int> cool_down;
    public int priority;
    public int gain_sp;
    public SkillChargeAiMasterResponseData ai;
    public SkillChargeEffectsMasterResponseData[] effects;
}

[ApiRecord]
public sealed partial class SkillChargeSkillFlashAmplificationsMasterResponseData
{
    public string skill_flash_group_id;
    public double amplification;
}

[ApiRecord]
public sealed partial class SkillChargeAiMasterResponseData
{
    public SkillChargeRestrictionMasterResponseData restriction;
    public SkillChargeTriggerMasterResponseData trigger;
}

[ApiRecord]
public sealed partial class SkillChargeRestrictionMasterResponseData
{
    public string restriction_type;
    public string target;
    public string range;
    public int value;
    public string battle_status;
}

[ApiRecord]
public sealed partial class SkillChargeTriggerMasterResponseData
{
    public string trigger_type;
    public string trigger_target;
    public int value;
    public string battle_status;
}

[ApiRecord]
public sealed partial class SkillChargeEffectsMasterResponseData
{
    public string effect_type;
    public SkillChargeTriggerMasterResponseData[] trigger;
    public string effect_target;
    public string range;
    public string dependence;
    public string attribute;
    public SkillChargeTriggerTrueMasterResponseData trigger_true;
    public SkillChargeTriggerFalseMasterResponseData trigger_false;
    public int break_point;
}

[ApiRecord]
public sealed partial class SkillChargeTriggerTrueMasterResponseData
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
public sealed partial class SkillChargeTriggerFalseMasterResponseData
{
    public List<int> x_value;
    public List<int> y_value;
    public List<int> int_x_value;
    public List<int> int_y_value;
    public List<int> hit;
    public List<int> duration;
    public List<int> max_value;
}
