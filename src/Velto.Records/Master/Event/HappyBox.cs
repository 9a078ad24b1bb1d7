namespace Velto;

[ApiRecord]
public sealed partial class HappyBoxMasterResponseDto
{
    public HappyBoxMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class HappyBoxMasterResponseData
{
    public string happy_box_id;
    public string asset_id;
    public HappyBoxDailyRewardsMasterResponseData[] daily_rewards;
    public string title;
    public string description;
    public HappyBoxTermMasterResponseData term;
    public int receipt_limit_day;
    public int last_reward_day;
}

[ApiRecord]
public sealed partial class HappyBoxDailyRewardsMasterResponseData
{
    public int day;
    public HappyBoxRewardsMasterResponseData[] rewards;
}

[ApiRecord]
public sealed partial class HappyBoxRewardsMasterResponseData : RewardDto;

[ApiRecord]
public sealed partial class HappyBoxTermMasterResponseData
{
    public long start;
    public long end;
}
