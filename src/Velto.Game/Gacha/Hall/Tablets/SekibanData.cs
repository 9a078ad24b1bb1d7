namespace Velto;

/// <summary>A tablet's way through the rarities, and its looks in each of them.</summary>
public class SekibanData
{
    public SekibanRarityChangeData rarityChangeData = new();

    /// <summary>In the order in which they were made.</summary>
    public OrderedDictionary<Rarity, SceneObject> ownSekibanObjects = [];
}
