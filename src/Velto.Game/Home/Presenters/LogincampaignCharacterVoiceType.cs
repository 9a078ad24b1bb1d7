namespace Velto;

/// <summary>What the guide of a calendar calls, by the number of the recording.</summary>
public enum LogincampaignCharacterVoiceType
{
    HELLO = 1,
    THANKYOU = 25,
    FIND = 56,
    FALLDOWN_BEFORE = 39,
    FALLDOWN_AFTER = 61,
}
