namespace Velto;

/// <summary>What a chain skill has done, for those who show it.</summary>
public interface IChainSkillCommandResult
{
    bool IsSkillFlash { get; }
    ISkillResult[] SkillResults { get; }
    bool IsQuick { get; }
    bool IsConfusion { get; }
    int ChainSkillGear { get; }

    /// <summary>The player at this machine gave the sign.</summary>
    bool isMyTrigger { get; }
}
