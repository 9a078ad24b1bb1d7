namespace Velto;

/// <summary>The buffs that one character gains by a skill.</summary>
public class SkillEffectBuffDebufData(InGameCharacter targetChara, ISkillResult skillResult)
{
    public ISkillResult SkillResult { get; set; } = skillResult;
    public string BelongUserId { get; set; } = targetChara.BelongUser.Id;
    public IBuffStatus[] AddBuffStatusList { get; set; } = skillResult.AddActiveSkillBuffStatus;
    public InGameCharacter TargetChara { get; set; } = targetChara;
}
