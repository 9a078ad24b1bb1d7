namespace Velto.Server;

/// <summary>What all players have brought together for one event.</summary>
public sealed class Together : Document
{
    public State Now = new();

    internal override IEnumerable<(string Part, byte[] Data)> Pack() => [("together", ToJson(Now))];

    internal override void Unpack(string part, byte[] data) => Now = FromJson<State>(data);

    /// <summary>None for an event that everybody plays for themselves.</summary>
    public static Together? In(Call call, string? scheduleId) =>
        call.Data.Find<EventScheduleMasterResponseData>(scheduleId) is { event_type: "collective" } schedule
            ? Of(call, schedule.event_schedule_id)
            : null;

    static Together Of(Call call, string scheduleId)
    {
        if (call.Store.Find<Together>(scheduleId) is { } known)
            return known;
        var together = new Together { Id = scheduleId };
        call.Store.Add(together);
        return together;
    }

    /// <summary>What the player may have for it by now and has not had yet.</summary>
    public static List<RewardDto> Due(Call call, string scheduleId)
    {
        var mine = call.Player.EventAchievements.Find(each => each.event_schedule_id == scheduleId);
        if (mine == null)
            call.Player.EventAchievements.Add(mine = new() { event_schedule_id = scheduleId, event_achievement_reward_ids = [] });
        var reached = Of(call, scheduleId).Now.Points;
        var rewards = new List<RewardDto>();
        foreach (var row in call.Data.All<EventAchievementRewardMasterResponseData>().Where(row => row.event_schedule_id == scheduleId))
        foreach (
            var step in row.thresholds.Where(step =>
                step.threshold <= reached
                && !mine.event_achievement_reward_ids.Contains($"{row.event_achievement_reward_id}/{step.threshold}")
            )
        )
        {
            mine.event_achievement_reward_ids.Add($"{row.event_achievement_reward_id}/{step.threshold}");
            rewards.AddRange(step.display_rewards.AllAs<RewardDto>());
        }
        return rewards;
    }

    public sealed class State
    {
        public int Points,
            Kills;
    }
}
