namespace Velto;

/// <inheritdoc cref="ISkillCooldownChangeResult"/>
public class SkillCooldownChangeResult : ISkillCooldownChangeResult
{
    public string TargetSkillId { get; set; } = "";
    public int ChangeTime { get; set; }

    public SkillCooldownChangeResult() { }

    public SkillCooldownChangeResult(ISkillCooldownChangeResult? source)
    {
        if (source is not null)
        {
            TargetSkillId = source.TargetSkillId;
            ChangeTime = source.ChangeTime;
        }
    }
}
