namespace Velto;

/// <summary>What a draw can give, and how likely, by rarity.</summary>
[Spare]
public class GachaAppearancePopupData
{
    public Dictionary<Rarity, string> AppearanceRarityRatioMap { get; set; } = [];
    public Dictionary<Rarity, List<IGachaSetAppearanceData>> AppearanceRarityMap { get; set; } = [];
}
