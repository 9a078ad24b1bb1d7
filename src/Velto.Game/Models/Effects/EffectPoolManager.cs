using System.Diagnostics.CodeAnalysis;
using Marlo;

namespace Velto;

/// <summary>Keeps the loaded effects of a scene and hands out their instances, used ones first.</summary>
public class EffectPoolManager : Singleton<EffectPoolManager>
{
    const int MAX_SIZE = 11,
        SETTINGS_PURGE_COUNT = 100;

    // Oldest first.
    readonly Dictionary<string, List<EffectBase>> _cache = [];
    readonly Dictionary<string, IAssetRequestOp> _loadedEffectAssets = [];
    readonly WeakReferenceCache<string, SpecialSkillSetting> _specialSkillSettingCache = new(SETTINGS_PURGE_COUNT);
    readonly WeakReferenceCache<string, ChainSkillSetting> _chainSkillSettingCache = new(SETTINGS_PURGE_COUNT);
    readonly WeakReferenceCache<string, ChargeSkillSetting> _chargeSkillSettingCache = new(SETTINGS_PURGE_COUNT);

    public static bool HasInstance() => Instance != null;

    // ---- templates

    public bool ExistEffectTemplateAsset(string? key) => !string.IsNullOrEmpty(key) && _loadedEffectAssets.ContainsKey(key);

    /// <summary>The first of a name stays.</summary>
    public void RegisterEffectTemplateAsset(IAssetRequestOp request)
    {
        if (request.GetAsset<Template>() is not { } template || !_loadedEffectAssets.TryAdd(template.Name, request))
            request.UnloadAsset();
    }

    bool SafeTryGetEffectTemplate(string id, [NotNullWhen(true)] out Template? template) =>
        (template = _loadedEffectAssets.GetValueOrDefault(id)?.GetAsset<Template>()) is not null
        || SafeTryLoadFromResoruces(id, out template);

    static bool SafeTryLoadFromResoruces(string id, [NotNullWhen(true)] out Template? template)
    {
        var path = EffectDefine.GetPackagedPath(id);
        return (template = Packaged.Has(path) ? Packaged.Load<Template>(path) : null) is not null;
    }

    // ---- instances

    /// <summary>Null when it is neither loaded nor packaged.</summary>
    public EffectBase? LoadEffect(string key, bool isPooled)
    {
        if (isPooled && _cache.GetValueOrDefault(key)?.Find(static effect => effect.IsIdle) is { } idle)
        {
            idle.complete = null;
            return idle;
        }
        var made = CreateEffectBase(key);
        if (isPooled)
            AddCache(key, made);
        return made;
    }

    public void PreLoad(string key, int count)
    {
        for (var i = 0; i < count; i++)
            AddCache(key, CreateEffectBase(key));
    }

    EffectBase? CreateEffectBase(string key)
    {
        if (!SafeTryGetEffectTemplate(key, out var template))
            return null;
        var built = template.Create(Object);
        var effect = built.Get<EffectBase>() ?? built.Add<MiddlewareEffectBase>();
        effect.OnAfterDestroy += RemoveCache;
        return effect;
    }

    void AddCache(string key, EffectBase? effect)
    {
        if (effect is null)
            return;
        if (!_cache.TryGetValue(key, out var instances))
            _cache[key] = instances = [];
        if (IsEffectListMaxSizeOver(instances))
            ResizeCache(instances);
        instances.Add(effect);
    }

    static bool IsEffectListMaxSizeOver(List<EffectBase> instances) => instances.Count >= MAX_SIZE;

    static void ResizeCache(List<EffectBase> instances)
    {
        foreach (var effect in instances)
            if (effect.IsIdle)
                effect.Object.Destroy();
            else
                effect.AutoDestroy = true;
        instances.RemoveAll(static effect => effect.IsIdle);
    }

    void RemoveCache(EffectBase effect) => _cache.GetValueOrDefault(effect.Id)?.Remove(effect);

    public void DeleteAllCache()
    {
        foreach (var effect in _cache.Values.SelectMany(static instances => instances))
            effect.Object.Destroy();
        _cache.Clear();
        foreach (var request in _loadedEffectAssets.Values)
            request.UnloadAsset();
        _loadedEffectAssets.Clear();
    }

    // ---- settings of skills, for as long as whoever loaded them keeps them

    public bool RegisterSpecialSkillSetting(string? key, SpecialSkillSetting? setting, bool isReplace) =>
        Register(_specialSkillSettingCache, key, setting, isReplace);

    public bool RegisterChainSkillSetting(string? key, ChainSkillSetting? setting, bool isReplace) =>
        Register(_chainSkillSettingCache, key, setting, isReplace);

    public bool RegisterChargeSkillSetting(string? key, ChargeSkillSetting? setting, bool isReplace) =>
        Register(_chargeSkillSettingCache, key, setting, isReplace);

    public SpecialSkillSetting? GetSpecialSkillSetting(string? key) => Find(_specialSkillSettingCache, key);

    public ChainSkillSetting? GetChainSkillSetting(string? key) => Find(_chainSkillSettingCache, key);

    public ChargeSkillSetting? GetChargeSkillSetting(string? key) => Find(_chargeSkillSettingCache, key);

    static bool Register<T>(WeakReferenceCache<string, T> cache, string? key, T? setting, bool isReplace)
        where T : DataAsset
    {
        if (!isReplace && Find(cache, key) is not null)
            return false;
        cache.SafeAdd(key, setting);
        return true;
    }

    static T? Find<T>(WeakReferenceCache<string, T> cache, string? key)
        where T : DataAsset => cache.SafeTryGetValue(key, out var setting) ? setting.Live : null;
}
