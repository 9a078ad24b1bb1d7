using Velto.Server;

namespace Velto.Workshop;

/// <summary>Conditions, prices and quest groups may contain others, but never themselves.</summary>
sealed class NothingGoesInCircles : ICheck
{
    public IEnumerable<Finding> Run(GameData data) =>
        [
            .. Circles(
                data,
                "condition_set",
                data.All<ConditionSetMasterResponseData>()
                    .ToDictionary(set => set.set_id, set => set.conditions.Select(condition => condition.set_id))
            ),
            .. Circles(
                data,
                "consumption_set",
                data.All<ConsumptionSetMasterResponseData>()
                    .ToDictionary(set => set.set_id, set => set.consumptions.Select(price => price.set_id))
            ),
            .. Circles(
                data,
                "quest_group",
                data.All<QuestGroupMasterResponseData>()
                    .ToDictionary(
                        group => group.quest_group_id,
                        group => group.quests.Where(child => child.category == "quest_group").Select(child => child.id)
                    )
            ),
        ];

    static IEnumerable<Finding> Circles(GameData data, string table, Dictionary<string, IEnumerable<string>> inner)
    {
        foreach (var start in inner.Keys)
        {
            var open = new Stack<string>([start]);
            var seen = new HashSet<string>();
            while (open.TryPop(out var at))
                foreach (var next in inner.GetValueOrDefault(at, []).Where(next => !string.IsNullOrEmpty(next)))
                    if (next == start)
                    {
                        yield return new(data.PlaceOf(table, start), $"'{start}' contains itself");
                        open.Clear();
                        break;
                    }
                    else if (seen.Add(next))
                        open.Push(next);
        }
    }
}
