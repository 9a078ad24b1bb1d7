namespace Velto;

/// <summary>What one tablet shows first, what it will show in the end, and the way between.</summary>
public class SekibanRarityChangeData
{
    public Rarity initialRarity,
        targetRarity;

    /// <summary>Steps of rarity between the two.</summary>
    public int changeRarityNum;
    public bool isChangeableRarity;
    public Dictionary<int, Rarity> changeRarityPatternDictionary = [];
    public List<Rarity> changeRarityPatternList = [];
}
