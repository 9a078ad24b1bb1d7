namespace Velto;

public partial class LogincampaignDataManager
{
    public List<IUserLogincampaignData> ConvertUserLogincampaignData(LogincampaignOpenResponseDto response) => throw new NotImplementedException();
}
