namespace Velto;

/// <summary>A prize of a box.</summary>
public interface IEventGachaPrizeData
{
    string id { get; }
    bool IsResetTarget { get; }
    IReward? Reward { get; }
    int Total { get; }
}
