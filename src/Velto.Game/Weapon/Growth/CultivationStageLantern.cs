namespace Velto;

/// <summary>Lanterns of paper that rise over the stage of the growth menu.</summary>
public class CultivationStageLantern : Component
{
    protected override void OnWake() =>
        EffectLoader.Instance.Live?.Load(new() { effectAssetNames = [EffectDefine.EF_EN_LANNTERN], onComplete = Light });

    void Light()
    {
        if (!IsDestroyed)
            EffectViewManager.Instance.PlayEffect(new(Object) { id = EffectDefine.EF_EN_LANNTERN, isMute = true });
    }
}
