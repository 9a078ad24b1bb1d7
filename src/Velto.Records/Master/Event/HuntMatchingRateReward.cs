namespace Velto;

[ApiRecord]
public sealed partial class HuntMatchingRateRewardMasterResponseDto
{
    public HuntMatchingRateRewardMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class HuntMatchingRateRewardMasterResponseData
{
    public string hunt_matching_rate_reward_id;
    public HuntMatchingRateRewardThresholdsMasterResponseData[] thresholds;
}

[ApiRecord]
public sealed partial class HuntMatchingRateRewardThresholdsMasterResponseData
{
    public int threshold;
    public string grade;
    public HuntMatchingRateRewardDisplayRewardsMasterResponseData[] display_rewards;
}

[ApiRecord]
public sealed partial class HuntMatchingRateRewardDisplayRewardsMasterResponseData : RewardDto;
