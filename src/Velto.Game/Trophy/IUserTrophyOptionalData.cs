namespace Velto;

/// <summary>What follows from a mission's phases.</summary>
public interface IUserTrophyOptionalData
{
    int TotalPhaseCount { get; }
    int CurrentPhaseIndex { get; }
    IUserTrophyPhaseData? CurrentPhaseData { get; }
}
