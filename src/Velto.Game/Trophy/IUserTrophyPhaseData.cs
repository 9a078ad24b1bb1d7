namespace Velto;

/// <summary>One step of a mission, with its own reward.</summary>
public interface IUserTrophyPhaseData : IUserTrophyPhaseOptionalData
{
    int Quantity { get; }
    string Description { get; }
    bool IsPhaseClear { get; }
    bool IsOpened { get; }
    string Hint { get; }
    List<IReward>? Rewards { get; }
}
