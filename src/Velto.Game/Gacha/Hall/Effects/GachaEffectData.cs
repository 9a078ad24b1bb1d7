namespace Velto;

/// <summary>The hall's effects by name.</summary>
public class GachaEffectData : Component
{
    List<GachaEffectTemplateData> _gachaEffectTemplateList = [];
    Dictionary<string, GachaEffectTemplateData> _gachaEffectTemplateDictionary = [];
    Dictionary<string, EffectData> _gachaEffectDataDictionary = [];

    public List<GachaEffectTemplateData> GetGachaEffectTemplateData => _gachaEffectTemplateList;

    public void Fill(List<GachaEffectTemplateData> effects) => _gachaEffectTemplateList = effects;

    public void Setup()
    {
        _gachaEffectTemplateDictionary = _gachaEffectTemplateList.ToDictionary(static config => config.key);
        _gachaEffectDataDictionary = _gachaEffectTemplateList.ToDictionary(static config => config.key, CreateEffectData);
    }

    public static string IdOf(GachaEffectTemplateData config) => config.effectType.ToString().ToLowerInvariant();

    public static EffectData CreateEffectData(GachaEffectTemplateData config) =>
        new(config.parent)
        {
            position = config.position,
            pooled = true,
            rotation = Turn.Degrees(config.rotation),
            scaleFactor = config.scaleFactor,
            id = IdOf(config),
        };

    public EffectData? Get(string key) => Known(_gachaEffectDataDictionary, key);

    public bool IsManuallyStop(string key) => Known(_gachaEffectTemplateDictionary, key)?.isManuallyStop ?? false;

    static T? Known<T>(Dictionary<string, T> all, string key)
        where T : class
    {
        if (all.TryGetValue(key, out var found))
            return found;
        Log.Error($"無効なキーが指定されたためEffectDataが取得できません{key}");
        return null;
    }
}
