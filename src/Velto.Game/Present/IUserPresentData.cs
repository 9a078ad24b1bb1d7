namespace Velto;

/// <summary>A present in the player's box.</summary>
public interface IUserPresentData
{
    string PresentId { get; }
    string Name { get; }
    string Description { get; }
    bool Openable { get; }
    IReward? Reward { get; }
    long SendTime { get; }
    long Term { get; }
    long OpenTime { get; }
}
