namespace Velto;

// What the five tables of skills have in common. Each has a class of its own for every one of these.

/// <summary>An effect.</summary>
public abstract class SkillEffectDto<TTrigger, TTrue, TFalse> : ApiRecord
    where TTrigger : SkillTriggerDto
    where TTrue : SkillValuesDto
    where TFalse : SkillValuesDto
{
    public string effect_type;
    public TTrigger[] trigger;
    public string effect_target;
    public string range;
    public string dependence;
    public string attribute;
    public TTrue trigger_true;
    public TFalse trigger_false;
    public int break_point;
}

/// <summary>An effect that changes with its place in the chain.</summary>
public abstract class ScaledSkillEffectDto<TTrigger, TTrue, TFalse> : SkillEffectDto<TTrigger, TTrue, TFalse>
    where TTrigger : SkillTriggerDto
    where TTrue : SkillValuesDto
    where TFalse : SkillValuesDto
{
    public string x_value_scale_pattern_id;
    public string y_value_scale_pattern_id;
    public string hit_scale_pattern_id;
}

/// <summary>How strong an effect is, level by level.</summary>
public abstract class SkillValuesDto : ApiRecord
{
    public List<int> x_value;
    public List<int> y_value;
    public List<int> int_x_value;
    public List<int> int_y_value;
    public List<int> hit;
    public List<int> duration;
    public List<int> max_value;
}

/// <summary>What must be so.</summary>
public abstract class SkillTriggerDto : ApiRecord
{
    public string trigger_type;
    public string trigger_target;
    public int value;
    public string battle_status;
}

/// <summary>On whom the computer doesn't waste it.</summary>
public abstract class SkillRestrictionDto : ApiRecord
{
    public string restriction_type;
    public string target;
    public string range;
    public int value;
    public string battle_status;
}
