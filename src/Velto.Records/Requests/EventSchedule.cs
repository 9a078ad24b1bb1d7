namespace Velto;

public sealed class EventScheduleProvideRewardRequestDto(string event_schedule_id, int sequence)
    : UserDataRequestDto("event_schedule.provideReward", [event_schedule_id], sequence);
