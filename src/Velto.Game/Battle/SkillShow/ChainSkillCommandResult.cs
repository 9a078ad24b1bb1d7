namespace Velto;

/// <inheritdoc cref="IChainSkillCommandResult"/>
public class ChainSkillCommandResult : IChainSkillCommandResult
{
    public bool IsSkillFlash { get; set; }
    public ISkillResult[] SkillResults { get; set; } = [];
    public bool IsQuick { get; set; }
    public bool IsConfusion { get; set; }
    public int ChainSkillGear { get; set; }
    public bool isMyTrigger { get; set; }
}
