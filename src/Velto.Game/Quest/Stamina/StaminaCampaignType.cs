namespace Velto;

/// <summary>How far a campaign lowers the stamina of a quest.</summary>
public enum StaminaCampaignType
{
    NONE,
    HALF,
    ZERO,
}
