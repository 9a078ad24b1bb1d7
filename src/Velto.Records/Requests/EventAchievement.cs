namespace Velto;

public sealed class EventAchievementGetEventAchievementsRequestDto(List<string> event_schedule_ids, int sequence)
    : UserDataRequestDto("event_achievement.getEventAchievements", [event_schedule_ids], sequence);

public sealed class EventAchievementProvideRewardRequestDto(string event_schedule_id, int sequence)
    : UserDataRequestDto("event_achievement.provideReward", [event_schedule_id], sequence);
