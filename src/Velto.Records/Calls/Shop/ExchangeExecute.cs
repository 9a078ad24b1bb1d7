namespace Velto;

[ApiRecord]
public sealed partial class ExchangeExecuteResponseDto
{
    public List<RewardDto> rewards;
}
