namespace Velto;

/// <summary>The few effects of the home screen and its boards. What fails to load is simply not shown.</summary>
static class HomeEffects
{
    public static readonly string[] HOME_EFFECTS = [EffectDefine.EF_DROP_00, EffectDefine.EF_KIRA_00];

    public static async Routine LoadEffects(string[] names)
    {
        if (EffectLoader.Instance.Live is { } loader)
            await Answer.To(done =>
                loader.Load(
                    new()
                    {
                        effectAssetNames = names,
                        onComplete = done,
                        onError = done,
                    }
                )
            );
    }
}
