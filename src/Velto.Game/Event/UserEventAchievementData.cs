namespace Velto;

/// <inheritdoc cref="IUserEventAchievementData"/>
public class UserEventAchievementData : IUserEventAchievementData
{
    public string EventScheduleId { get; set; } = "";
    public int TotalEventPoint { get; set; }
    public int TotalKillCount { get; set; }
    public bool RewardProvided { get; set; }
}
