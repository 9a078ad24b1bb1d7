namespace Velto;

/// <summary>What the player asks of a full SP gauge, or of one that is to be filled.</summary>
public enum SpecialSkillState
{
    CROSS_WAIT,
    EXECUTE,
    CANCEL,
    SP_REGENERATION_START,
    SP_REGENERATION_END,
}
