namespace Velto;

/// <summary>The effects of a story: those of commands by their keys, and all of them until it ends.</summary>
public class ADV3dEffectManager : ADV3dManager<ADV3dEffectManager>
{
    readonly Dictionary<int, EffectBase> _advEffectCommandDic = [];
    readonly List<EffectBase> _advUseEffectList = [];

    public SceneObject EffectContainer => Object;

    public EffectBase? PlayEffect(EffectData? data)
    {
        if (data is null)
        {
            Log.Error(ADV3dLogUtil.Invalid("EffectDataがnullです"));
            return null;
        }
        // One that went back to the pool might serve somebody else by the time that its key is hidden.
        data.pooled = false;
        var effect = EffectViewManager.Instance.PlayEffect(data);
        if (effect is null)
            Log.Error(ADV3dLogUtil.Invalid("Effectが見つかりません : " + data.id));
        else
            _advUseEffectList.Add(effect);
        return effect;
    }

    public void PlayCommandEffect(ADV3dCommandData cmdData, EffectData? data) => PlayCommandEffect2(ADV3dEffectData.Of(cmdData, data));

    public void PlayCommandEffect2(ADV3dEffectData data)
    {
        data.efData?.parentTF = EffectContainer;
        if (PlayEffect(data.efData) is not { } effect)
            return;
        effect.Object.Scale = data.scale;
        _advEffectCommandDic[data.key] = effect;
        if (data.hideDelay > 0)
            DelayedCall.Execute(data.hideDelay, () => DoFadeOut(effect, data.hideDuration), effect);
    }

    public void HideCommandEffect(int key, bool isFadeOut)
    {
        if (_advEffectCommandDic.GetValueOrDefault(key).Live is not { } effect)
            return;
        if (isFadeOut)
            DoFadeOut(effect, ADV3dDefine.EFFECT_FADEOUT_DEFAULT_SPEED);
        else
            _HideCommandEffect(effect);
    }

    public void DoFadeOut(EffectBase eb, float duration) => eb.DoFadeOut(duration, () => _HideCommandEffect(eb));

    public void _HideCommandEffect(EffectBase eb) => eb.Live?.Object.Destroy();

    public void UnloadCachedEffect()
    {
        _advUseEffectList.ForEach(_HideCommandEffect);
        _advUseEffectList.Clear();
        _advEffectCommandDic.Clear();
    }
}
