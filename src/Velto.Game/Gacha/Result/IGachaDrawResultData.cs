namespace Velto;

/// <summary>All that one draw gave.</summary>
public interface IGachaDrawResultData
{
    List<IGachaRewardData> Rewards { get; }
    List<IReward> Bonuses { get; }
}
