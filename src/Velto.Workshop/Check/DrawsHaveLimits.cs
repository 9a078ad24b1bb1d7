using Velto.Server;

namespace Velto.Workshop;

/// <summary>The client reads a draw's limit from the first of its conditions.</summary>
sealed class DrawsHaveLimits : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        foreach (var gacha in data.All<GachaMasterResponseData>().Where(gacha => !string.IsNullOrEmpty(gacha.condition_set_id)))
        {
            var first = data.Find<ConditionSetMasterResponseData>(gacha.condition_set_id)?.conditions.FirstOrDefault();
            if (first?.execute_count_limit == null || !first.condition_type.StartsWith("gacha_", StringComparison.OrdinalIgnoreCase))
                yield return new(data.PlaceOf("gacha", gacha.gacha_id), "its conditions must begin with how often it may be drawn");
        }
    }
}
