namespace Velto;

/// <summary>Plays the hall's effects by name, and remembers the last of each name so that it can be taken away again.</summary>
public class GachaEffectManager : HallSingleton<GachaEffectManager>
{
    [Scene]
    GachaEffectData _gachaEffectData;

    Dictionary<string, EffectBase?> _gachaEffectCache = [];

    public GachaEffectData Effects => _gachaEffectData;

    public void Setup()
    {
        _gachaEffectData.Setup();
        var effects = _gachaEffectCache = [];
        EffectLoader.Instance.Load(new() { effectAssetNames = Names(isConstantly: true), onComplete = Begin });

        // Another hall may stand there by now, which waits for its own.
        void Begin()
        {
            if (effects == _gachaEffectCache)
                PlayConstantlyEffect();
        }
    }

    string[] Names(bool isConstantly) =>
        [
            .. _gachaEffectData
                .GetGachaEffectTemplateData.Where(config => config.isConstantly == isConstantly)
                .Select(GachaEffectData.IdOf)
                .Distinct(),
        ];

    /// <summary>Also ends when something can't be loaded: the draw then goes on with what there is.</summary>
    public Routine LoadAnimationEffect() => EffectLoader.TryLoad(Names(isConstantly: false));

    public void PlayConstantlyEffect()
    {
        // The hall may be gone by the time its effects have come.
        if (IsDestroyed)
            return;
        foreach (var config in _gachaEffectData.GetGachaEffectTemplateData)
            if (config.isConstantly)
                EffectViewManager.Instance.PlayEffect(GachaEffectData.CreateEffectData(config));
    }

    public EffectData? GetEffectData(string key) => _gachaEffectData.Get(key);

    public EffectBase? PlayEffect(string key) => Play(key, GetEffectData(key));

    public EffectBase? PlayEffect(string key, SceneObject parent)
    {
        var data = GetEffectData(key);
        data?.parentTF = parent;
        return Play(key, data);
    }

    public EffectBase? PlayEffect(string key, SceneObject parent, Vector3 position)
    {
        var data = GetEffectData(key);
        data?.parentTF = parent;
        data?.position = position;
        return Play(key, data);
    }

    EffectBase? Play(string key, EffectData? data)
    {
        if (data is null)
            return null;
        var effect = EffectViewManager.Instance.PlayEffect(data);
        CacheEffectCheck(key, effect);
        return effect;
    }

    public void CacheEffectCheck(string key, EffectBase? effectBase)
    {
        // The pool may hand out under this name what has ended under another: it must not vanish with that one.
        foreach (var (other, cached) in _gachaEffectCache)
            if (effectBase is not null && ReferenceEquals(cached, effectBase))
                _gachaEffectCache[other] = null;
        _gachaEffectCache[key] = effectBase;
    }

    public void RemoveEffect(string key)
    {
        if (!_gachaEffectCache.TryGetValue(key, out var cached) || cached == null)
            return;
        _gachaEffectCache.Remove(key);
        cached.Object.Destroy();
    }
}
