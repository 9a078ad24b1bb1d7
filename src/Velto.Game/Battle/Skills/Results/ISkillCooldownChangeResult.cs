namespace Velto;

/// <summary>A charge skill comes back sooner or later by some seconds.</summary>
public interface ISkillCooldownChangeResult
{
    string TargetSkillId { get; }
    int ChangeTime { get; }
}
