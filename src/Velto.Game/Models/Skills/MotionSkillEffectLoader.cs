namespace Velto;

/// <summary>What the loaders of chain and charge skills have in common.</summary>
public abstract class MotionSkillEffectLoader : SkillEffectLoaderBase
{
    protected static EffectPoolManager Pool => EffectPoolManager.Instance;

    /// <summary>Begins to load what needs no setting; false when the player has switched the effects of motions off.</summary>
    protected static bool StartLoadCommonEffects(ISkillData[] skills, CharaCreateInfo info)
    {
        StartLoadSkillVisualEffect(skills, info);
        if (VeltoQualitySettingManager.Instance.Live?.CurrentQuality?.IsEffectOff == true)
            return false;
        StartLoadBeforeSkillEffects(skills, info.IsPlayer);
        return true;
    }

    /// <summary>Answers the caller in place of a request.</summary>
    protected static CharaEffectLoaderInfo? Finish(Action? answer, string? error = null)
    {
        if (error is not null)
            Log.Error(error);
        answer.SafeInvoke();
        return null;
    }

    protected static bool Reject(Action? onError, string error)
    {
        Finish(onError, LogUtils.Effect(error));
        return false;
    }
}
