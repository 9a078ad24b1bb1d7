namespace Velto;

/// <summary>All that the open happy box shows.</summary>
public class HappyBoxDisplayData
{
    public IProfileData ProfileData { get; set; } = null!;
    public IUserHappyBoxData UserHappyBoxData { get; set; } = null!;
    public IHappyBoxCharacterGroupData? HappyBoxCharacterGroupData { get; set; }
    public IHappyBoxDailyRewardData? NextReward { get; set; }
    public IHappyBoxDailyRewardData? RecieveReward { get; set; }
    public IReward? PaidReward { get; set; }
    public bool IsReceiveRewards { get; set; }
}
