namespace Velto;

/// <summary>What a charge skill has done, for those who show it.</summary>
public interface IChargeSkillCommandResult
{
    bool IsSkillFlash { get; }
    ISkillResult[] SkillResults { get; }
    bool IsConfusion { get; }

    /// <summary>The player at this machine gave the sign.</summary>
    bool isMyTrigger { get; }
    int ChargeSkillIndex { get; }

    /// <summary>The passive skill that let it follow; none for a skill of the player's choice.</summary>
    string? PassiveSkillId { get; }
}
