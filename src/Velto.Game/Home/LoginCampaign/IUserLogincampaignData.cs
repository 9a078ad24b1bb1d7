namespace Velto;

/// <summary>How far the player has come in a calendar.</summary>
public interface IUserLogincampaignData : ILogincampaignData
{
    int CurrentDay { get; }
    bool IsDisplayReceiptTerm { get; }
}
