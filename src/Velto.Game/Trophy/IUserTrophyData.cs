namespace Velto;

/// <summary>A mission with the player's progress in it.</summary>
public interface IUserTrophyData : IUserTrophyOptionalData
{
    string TrophyId { get; }
    TrophyCategory Category { get; }
    string Name { get; }
    ITermData? Term { get; }
    List<IUserTrophyPhaseData>? Phases { get; }
    IConditionSetData? ConditionSet { get; }
    int CurrentProgress { get; }
    bool IsComplete { get; }
    bool IsUseCurrentValue { get; }
    OutGameContentsType Destination { get; }
    bool IsForceDisplay { get; }
}
