namespace Velto;

/// <summary>What the player has done for an event's common goal.</summary>
public interface IUserEventAchievementData
{
    string EventScheduleId { get; }
    int TotalEventPoint { get; }
    int TotalKillCount { get; }
    bool RewardProvided { get; }
}
