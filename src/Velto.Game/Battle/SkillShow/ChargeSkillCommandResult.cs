namespace Velto;

/// <inheritdoc cref="IChargeSkillCommandResult"/>
public class ChargeSkillCommandResult : IChargeSkillCommandResult
{
    public bool IsSkillFlash { get; set; }
    public ISkillResult[] SkillResults { get; set; } = [];
    public bool IsConfusion { get; set; }
    public bool isMyTrigger { get; set; }
    public int ChargeSkillIndex { get; set; }
    public string? PassiveSkillId { get; set; }
}
