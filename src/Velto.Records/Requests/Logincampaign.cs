namespace Velto;

public sealed class LogincampaignOpenRequestDto(int sequence) : UserDataRequestDto("logincampaign.open", [], sequence);
