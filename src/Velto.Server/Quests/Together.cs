namespace Velto.Server;

/// <summary>What the members of a guild have brought together for one event.</summary>
public sealed class Together : Document
{
    public State Now = new();

    internal override IEnumerable<(string Part, byte[] Data)> Pack() => [("together", ToJson(Now))];

    internal override void Unpack(string part, byte[] data) => Now = FromJson<State>(data);

    /// <summary>None for an event that everybody plays for themselves, and for who is in no guild.</summary>
    public static Together? In(Call call, string? scheduleId) =>
        call.Data.Find<EventScheduleMasterResponseData>(scheduleId) is { event_type: "collective" } schedule
        && call.Player.Notes.Guild is { } guild
            ? Of(call, $"{schedule.event_schedule_id}/{guild}")
            : null;

    static Together Of(Call call, string id)
    {
        if (call.Store.Find<Together>(id) is { } known)
            return known;
        var together = new Together { Id = id };
        call.Store.Add(together);
        return together;
    }

    /// <summary>What the player may have for it by now and has not had yet.</summary>
    public static List<RewardDto> Due(Call call, string scheduleId)
    {
        var mine = call.Player.EventAchievements.Find(each => each.event_schedule_id == scheduleId);
        if (mine == null)
            call.Player.EventAchievements.Add(mine = new() { event_schedule_id = scheduleId, event_achievement_reward_ids = [] });
        var reached = In(call, scheduleId)?.Now.Points ?? 0;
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
