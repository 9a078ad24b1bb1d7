namespace Velto;

public partial class LogincampaignDataManager;
