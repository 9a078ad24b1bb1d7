using static Velto.GachaDefine;
using static Velto.GachaRarityChangePatternParamter;

namespace Velto;

/// <summary>Decides by chance how each tablet of a draw climbs to its rarity.</summary>
public class GachaSekibanModel
{
    readonly List<SekibanRarityChangeData> _sekibanRarityChangeDataList = [];
    readonly Dictionary<Rarity, List<RarityPatternProbability>> _rarityDispatchProbability;

    public GachaSekibanModel(List<GachaFacilityModel.GachaData> data, List<Parameter> parameter, GachaLabelType fixedLabel)
    {
        TotalSekibanNum = data.Count;
        _rarityDispatchProbability = parameter.ToDictionary(static one => one.targetRarity, static one => one.probabilityDistribution);
        var isFixedLeft = true;
        foreach (var one in data)
        {
            var rarity = one.Reward.Rarity;
            var change = new SekibanRarityChangeData { initialRarity = rarity, targetRarity = rarity };
            _sekibanRarityChangeDataList.Add(change);
            if (rarity is not (Rarity.SR or Rarity.SSR))
                continue;
            change.changeRarityPatternDictionary = DrawPattern(rarity);
            change.changeRarityPatternList =
            [
                .. change.changeRarityPatternDictionary.OrderBy(static step => step.Key).Select(static step => step.Value),
            ];
            // What the draw had promised is there from the start.
            if (isFixedLeft && rarity == Promised(fixedLabel))
            {
                isFixedLeft = false;
                continue;
            }
            if (!change.changeRarityPatternDictionary.TryGetValue(INITIAL_RARITY_CHANGE_KEY, out var first))
            {
                Log.Error("初期レアリティが取得できませんでした");
                continue;
            }
            if (first >= rarity)
                continue;
            change.initialRarity = first;
            change.changeRarityNum = rarity - first;
            change.isChangeableRarity = true;
        }
    }

    public List<SekibanRarityChangeData> SekibanRarityChangeDataList => _sekibanRarityChangeDataList;
    public GachaSekibanState SekibanState { get; private set; }
    public int TotalSekibanNum { get; }

    public void SetSekibanState(GachaSekibanState state) => SekibanState = state;

    static Rarity? Promised(GachaLabelType label) =>
        label switch
        {
            GachaLabelType.FIXED_SR => Rarity.SR,
            GachaLabelType.FIXED_SSR => Rarity.SSR,
            _ => null,
        };

    // Without a pattern the tablet simply shows what it is.
    Dictionary<int, Rarity> DrawPattern(Rarity rarity)
    {
        var patterns = _rarityDispatchProbability.GetValueOrDefault(rarity, []);
        var sum = patterns.Sum(static pattern => pattern.probability);
        if (sum <= 0)
            return [];
        var drawn = Chance.Below(sum);
        var total = 0;
        var found = patterns.First(pattern => (total += pattern.probability) > drawn);
        return new()
        {
            [INITIAL_RARITY_CHANGE_KEY] = found.initialRarityChange,
            [FIRST_RARITY_CHANGE_KEY] = found.firstRarityChange,
            [SECOND_RARITY_CHANGE_KEY] = found.secondRarityChange,
            [THIRD_RARITY_CHANGE_KEY] = found.thirdRarityChange,
        };
    }
}
