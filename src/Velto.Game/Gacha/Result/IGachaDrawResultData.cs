namespace Velto;

/// <summary>All that one draw gave.</summary>
public interface IGachaDrawResultData
{
    List<IGachaRewardData> Rewards { get; }
    List<IReward> Bonuses { get; }

    /// <summary>The player carried too much for all of its weapons.</summary>
    bool IsPartlyAmongPresents { get; set; }
}
