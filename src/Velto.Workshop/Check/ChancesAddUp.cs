using Velto.Server;

namespace Velto.Workshop;

/// <summary>The arch shows its chances as they stand in the data, which is only true when they make a whole and each has something to draw.</summary>
sealed class ChancesAddUp : ICheck
{
    const int Whole = 10_000;

    public IEnumerable<Finding> Run(GameData data)
    {
        foreach (var odds in data.All<GachaOddsRow>())
        {
            var place = data.PlaceOf("gacha_odds", odds.gacha_set_id);
            if (odds.Chances().Sum(static each => each.Chance) != Whole)
                yield return new(place, "its chances are not 100 % together");
            var drawn = odds.prizes.Where(static prize => prize.weight > 0).Select(prize => prize.RarityIn(data)).ToHashSet();
            var promised = data.All<GachaSetMasterResponseData>()
                .Where(set => set.gacha_set_id == odds.gacha_set_id)
                .SelectMany(static set => set.gacha_ids)
                .SelectMany(id => data.Find<GachaMasterResponseData>(id)?.fixed_rarities ?? []);
            foreach (
                var (rarity, _) in promised
                    .Append(null)
                    .SelectMany(odds.Chances)
                    .Where(each => each.Chance > 0 && !drawn.Contains(each.Rarity))
                    .Distinct()
            )
                yield return new(place, $"it promises {rarity} and has none");
        }
    }
}
