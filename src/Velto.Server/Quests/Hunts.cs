namespace Velto.Server;

/// <summary>Stocktaking: the more is counted, the better the company and the reward.</summary>
static class Hunts
{
    const int PointsPerRate = 20,
        LeastGain = 10,
        MostGain = 1000,
        LossOfTheLast = 40;

    public static HuntMatchingRateRewardThresholdsMasterResponseData? GradeOf(
        Call call,
        EventScheduleMasterResponseData schedule,
        int rate
    ) =>
        call
            .Data.Find<HuntMatchingRateRewardMasterResponseData>(schedule.hunt_matching_rate_reward_id)
            ?.thresholds.LastOrDefault(step => step.threshold <= rate);

    /// <summary>Open only within the hours of its schedule, and so often a day.</summary>
    public static void DemandOpen(Call call, EventScheduleMasterResponseData schedule)
    {
        var hours = call.Data.Get<HuntScheduleMasterResponseData>(schedule.hunt_schedule_id);
        if (!IsOn(call, schedule))
            throw new Refusal("condition.day_of_time.after_end", "nobody counts shelves at this hour");
        if (hours.daily_count > 0 && Of(call, schedule).daily_count >= hours.daily_count)
            throw new Refusal("condition.time.after_end", "you have counted enough for today");
    }

    /// <summary>Whether this is one of its hours.</summary>
    public static bool IsOn(Call call, EventScheduleMasterResponseData schedule) =>
        call
            .Data.Get<HuntScheduleMasterResponseData>(schedule.hunt_schedule_id)
            .schedules.Any(each =>
                Conditions.Open(call, each.term.start, each.term.end)
                && each.day_of_times.Any(hours => new DayHours(hours.start, hours.end).Hold(call.Now))
            );

    public static UserGetHuntMatchingRateListResponseData Of(Call call, EventScheduleMasterResponseData schedule)
    {
        var mine = call.Player.HuntRates.Find(each => each.event_schedule_id == schedule.event_schedule_id);
        if (mine == null)
            call.Player.HuntRates.Add(
                mine = new()
                {
                    event_schedule_id = schedule.event_schedule_id,
                    time = new() { create = call.Now, start = call.Now },
                }
            );
        return mine;
    }

    /// <summary>Each Monday the shelves are full again: last week's grade is paid, and the count begins anew.</summary>
    public static void EndWeek(Call call)
    {
        foreach (var hunt in call.Player.HuntRates.Where(hunt => hunt.matching_rate > 0))
        {
            if (
                call.Data.Find<EventScheduleMasterResponseData>(hunt.event_schedule_id) is { } schedule
                && GradeOf(call, schedule, hunt.matching_rate) is { } grade
            )
                foreach (var reward in grade.display_rewards)
                    call.Player.Send(
                        call,
                        reward,
                        $"{schedule.title}: grade {grade.grade.ToUpperInvariant()}. Thank you for counting.",
                        Player.PrizeDeadline(call.Now)
                    );
            hunt.matching_rate = 0;
        }
    }

    /// <summary>Adds what a battle has counted.</summary>
    /// <returns>The rate before and after.</returns>
    public static BattleResultHuntRateResponseData Add(Call call, EventScheduleMasterResponseData schedule, int score, int place)
    {
        var mine = Of(call, schedule);
        var before = mine.matching_rate;
        // Who has no grade to lose yet always gets on.
        var isLoss = place == Battle.MostPlayers && GradeOf(call, schedule, before) is { threshold: > 0 };
        var gain = isLoss ? -LossOfTheLast : Math.Clamp(score / PointsPerRate, LeastGain, MostGain);
        mine.matching_rate = Math.Max(0, before + gain);
        mine.last_battle_rank = place;
        mine.daily_count++;
        mine.total_count++;
        mine.time.update = call.Now;
        call.Count("hunt", schedule.event_schedule_id, value: mine.matching_rate);
        return new() { before = before, after = mine.matching_rate };
    }
}
