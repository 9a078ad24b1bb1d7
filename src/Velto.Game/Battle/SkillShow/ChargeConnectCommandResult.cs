namespace Velto;

/// <inheritdoc cref="IChargeConnectCommandResult"/>
public class ChargeConnectCommandResult : IChargeConnectCommandResult
{
    public ISkillResult[] SkillResults { get; set; } = [];

    public bool IsTargetEnemy() => SkillResults?.Any(static result => result.IsTargetEnemy()) == true;
}
