using Velto.Server;

namespace Velto.Workshop;

/// <summary>What an event needs so that home shows it, and hours that are hours.</summary>
sealed class EventsCanBeSeen : ICheck
{
    const long Day = 86_400_000;
    static readonly string[] WithTop = ["story", "boss", "character", "hunt", "collective"];

    public IEnumerable<Finding> Run(GameData data)
    {
        foreach (var schedule in data.All<EventScheduleMasterResponseData>())
        {
            var place = data.PlaceOf("event_schedule", schedule.event_schedule_id);
            if (schedule.term is not { end: > 0 })
                yield return new(place, "an event without an end is over at once; give it a far one");
            if (WithTop.Contains(schedule.event_type) && string.IsNullOrEmpty(schedule.feature_home_asset_id))
                yield return new(place, "without feature_home_asset_id nobody sees it at home");
        }
        foreach (var hunt in data.All<HuntScheduleMasterResponseData>())
        {
            foreach (
                var window in hunt
                    .schedules.SelectMany(schedule => schedule.day_of_times)
                    .Where(window => window.start < 0 || window.end > Day || window.end <= window.start)
            )
                yield return new(
                    data.PlaceOf("hunt_schedule", hunt.hunt_schedule_id),
                    $"{window.start}..{window.end} are no milliseconds of a day"
                );
            if (data.All<EventScheduleMasterResponseData>().Count(schedule => schedule.hunt_schedule_id == hunt.hunt_schedule_id) > 1)
                yield return new(data.PlaceOf("hunt_schedule", hunt.hunt_schedule_id), "two events share these hours; each needs its own");
        }
        foreach (
            var hunt in data.All<HuntMatchingRateRewardMasterResponseData>()
                .Where(hunt =>
                    !hunt.thresholds.Select(step => step.threshold).SequenceEqual(hunt.thresholds.Select(step => step.threshold).Order())
                )
        )
            yield return new(data.PlaceOf("hunt_matching_rate_reward", hunt.hunt_matching_rate_reward_id), "thresholds must rise");
        foreach (var group in data.All<ExchangeGroupMasterResponseData>())
        {
            var needed = QuestsOf(data, data.Find<EventScheduleMasterResponseData>(group.event_schedule_id)?.condition_set_id).ToList();
            foreach (var id in group.flattened_exchange_ids)
                if (needed.Except(QuestsOf(data, data.Find<ExchangeMasterResponseData>(id)?.condition_set_id)).Any())
                    yield return new(
                        data.PlaceOf("exchange", id),
                        "must ask for the quests that open its event, or who looks at the exchange before never hears that this is new"
                    );
        }
    }

    static IEnumerable<string> QuestsOf(GameData data, string? conditionSetId) =>
        (data.Find<ConditionSetMasterResponseData>(conditionSetId)?.conditions ?? []).SelectMany(condition =>
            condition.condition_type switch
            {
                "quest" => [condition.quest_id],
                "set" => QuestsOf(data, condition.set_id),
                _ => [],
            }
        );
}
