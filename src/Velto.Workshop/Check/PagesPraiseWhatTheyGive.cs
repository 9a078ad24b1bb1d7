using Velto.Server;

namespace Velto.Workshop;

/// <summary>Whoever and whatever a page of the arch praises can be drawn there.</summary>
sealed class PagesPraiseWhatTheyGive : ICheck
{
    readonly record struct Page(Place Place, IEnumerable<string> Praised, IEnumerable<string> Prizes);

    public IEnumerable<Finding> Run(GameData data)
    {
        var pages = data.All<GachaSetMasterResponseData>()
            .Select(set => new Page(
                data.PlaceOf("gacha_set", set.gacha_set_id),
                (set.features ?? []).SelectMany(static each => new[] { each.character_id, each.weapon_id }),
                Prizes(data, set.gacha_set_id)
            ))
            .Concat(
                data.All<StepGachaSetGroupMasterResponseData>()
                    .Select(group => new Page(
                        data.PlaceOf("step_gacha_set_group", group.step_gacha_set_group_id),
                        (group.features ?? []).SelectMany(static each => new[] { each.character_id, each.weapon_id }),
                        group.gacha_sets.SelectMany(set => Prizes(data, set.gacha_set_id))
                    ))
            )
            .Concat(
                data.All<EventGachaSetGroupMasterResponseData>()
                    .Select(group => new Page(
                        data.PlaceOf("event_gacha_set_group", group.event_gacha_set_group_id),
                        (group.features ?? []).SelectMany(static each => new[] { each.character_id, each.weapon_id }),
                        group
                            .flattened_event_gacha_set_ids.Select(data.Find<EventGachaSetMasterResponseData>)
                            .SelectMany(box => Prizes(data, box?.gacha_set_id))
                    ))
            );
        return pages.SelectMany(static page =>
            page.Praised.Except(page.Prizes)
                .Where(static id => !string.IsNullOrEmpty(id))
                .Select(id => new Finding(page.Place, $"'{id}' is praised, but can't be drawn here"))
        );
    }

    /// <summary>Whoever is drawn has his weapon with him. What lies in an event's box comes alone.</summary>
    static IEnumerable<string> Prizes(GameData data, string? gachaSetId) =>
        (data.Find<GachaOddsRow>(gachaSetId)?.prizes ?? [])
            .SelectMany(prize => new[] { prize.id, data.Find<CompanionRow>(prize.id)?.weapon_id ?? "" })
            .Concat(
                data.All<EventGachaSetMasterResponseData>()
                    .Where(box => box.gacha_set_id == gachaSetId)
                    .SelectMany(static box => box.prizes)
                    .SelectMany(static box => box.event_gacha_prize_ids)
                    .SelectMany(prize => data.Find<EventGachaPrizeMasterResponseData>(prize)?.rewards ?? [])
                    .SelectMany(static reward => new[] { reward.character_id, reward.weapon_id })
            );
}
