namespace Velto;

/// <inheritdoc cref="IGachaDrawResultData"/>
public class GachaDrawResultData : IGachaDrawResultData
{
    public List<IGachaRewardData> Rewards { get; set; } = [];
    public List<IReward> Bonuses { get; set; } = [];
    public bool IsPartlyAmongPresents { get; set; }
}
