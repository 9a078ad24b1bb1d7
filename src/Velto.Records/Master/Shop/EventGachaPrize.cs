namespace Velto;

[ApiRecord]
public sealed partial class EventGachaPrizeMasterResponseDto
{
    public EventGachaPrizeMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class EventGachaPrizeMasterResponseData
{
    public string event_gacha_prize_id;
    public int quantity;
    public int probability;
    public bool is_reset;
    public EventGachaPrizeRewardsMasterResponseData[] rewards;
}

[ApiRecord]
public sealed partial class EventGachaPrizeRewardsMasterResponseData : RewardDto;
