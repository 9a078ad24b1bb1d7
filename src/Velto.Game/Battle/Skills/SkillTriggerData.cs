namespace Velto;

/// <inheritdoc cref="ISkillTriggerData"/>
public class SkillTriggerData : ISkillTriggerData
{
    public SkillTriggerType Type { get; set; }
    public TriggerTarget Target { get; set; }
    public double Value { get; set; }
    public SkillEffectType BattleStatus { get; set; }

    public SkillTriggerData() { }

    public SkillTriggerData(ISkillTriggerData? source)
    {
        if (source is null)
            return;
        Type = source.Type;
        Target = source.Target;
        Value = source.Value;
        BattleStatus = source.BattleStatus;
    }
}
