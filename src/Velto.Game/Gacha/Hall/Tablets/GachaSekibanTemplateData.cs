namespace Velto;

/// <summary>What tablets and their pedestals are built from.</summary>
public class GachaSekibanTemplateData : Component
{
    /// <summary>The looks of a rarity.</summary>
    public class SekibanTemplateComponentData
    {
        public Rarity rarity;
        public Template? sekibanTemplate,
            pedestalTemplate;
    }

    public class SekibanTemplate
    {
        public Rarity rarity;
        public Template? template;
    }

    [Scene]
    Template<GachaSekiban> _sekibanRootObjectTemplate;

    List<SekibanTemplateComponentData> _sekibanTemplateComponentDataList = [];
    Dictionary<Rarity, SekibanTemplateComponentData> _sekibanTemplateComponentCache = [];

    public Template<GachaSekiban> GetSekibanRootObjectTemplate => _sekibanRootObjectTemplate;

    /// <summary>The models come with the hall's files.</summary>
    public void Fill(List<SekibanTemplateComponentData> looks) => _sekibanTemplateComponentDataList = looks;

    public void Setup() => _sekibanTemplateComponentCache = _sekibanTemplateComponentDataList.ToDictionary(static look => look.rarity);

    public SekibanTemplateComponentData? GetTemplateComponentData(Rarity rarity)
    {
        if (_sekibanTemplateComponentCache.TryGetValue(rarity, out var found))
            return found;
        Log.Error($"無効なレアリティが指定されました{rarity}");
        return null;
    }
}
