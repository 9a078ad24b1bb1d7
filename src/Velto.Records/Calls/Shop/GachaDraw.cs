namespace Velto;

[ApiRecord]
public sealed partial class GachaDrawResponseDto
{
    public GachaDrawRewardsResponseData[] rewards;
    public string token;
    public List<RewardDto> bonus_rewards;
}

[ApiRecord]
public sealed partial class GachaDrawRewardsResponseData
{
    public string weapon_id;
    public bool is_new;
    public string character_id;
    public string item_id;
    public string type;
    public int quantity;
}
