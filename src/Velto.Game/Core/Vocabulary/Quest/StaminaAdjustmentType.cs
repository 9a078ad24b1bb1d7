namespace Velto;

/// <summary>What a change of a quest's stamina price follows.</summary>
public enum StaminaAdjustmentType
{
    QUEST,
    RECOMMEND,
}
