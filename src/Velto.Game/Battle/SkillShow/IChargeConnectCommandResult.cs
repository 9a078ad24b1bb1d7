namespace Velto;

/// <summary>What joined charge skills have done, for those who show it.</summary>
public interface IChargeConnectCommandResult
{
    ISkillResult[] SkillResults { get; }
    bool IsTargetEnemy();
}
