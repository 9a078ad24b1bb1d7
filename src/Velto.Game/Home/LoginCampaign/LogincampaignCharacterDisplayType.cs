namespace Velto;

/// <summary>How the guide comes in.</summary>
public enum LogincampaignCharacterDisplayType
{
    NORMAL,
    IRVANTHE_TARDY,
}
