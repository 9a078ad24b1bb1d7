namespace Velto;

/// <summary>What the loaders of chain and charge skills have in common.</summary>
public abstract class MotionSkillEffectLoader : SkillEffectLoaderBase
{
    // The player has switched them off. What the skills sound like is still wanted.
    static bool IsWithoutEffects => VeltoQualitySettingManager.Instance.Live?.CurrentQuality?.IsEffectOff == true;

    /// <summary>Begins to load what needs no setting.</summary>
    protected static void StartLoadCommonEffects(ISkillData[] skills, CharaCreateInfo info)
    {
        StartLoadSkillVisualEffect(skills, info);
        if (!IsWithoutEffects)
            StartLoadBeforeSkillEffects(skills, info.IsPlayer);
    }

    /// <summary>The effects on the one who acts, unless the player wants none.</summary>
    protected static void StartLoadOwnEffects(
        IEnumerable<MotionEffectSetting?> mosgs,
        ISkillData[]? skills,
        Attribute charaAttr,
        Action? onComplete = null,
        Action? onError = null
    )
    {
        if (IsWithoutEffects)
            onComplete?.Invoke();
        else
            StartLoadMotionEffects(mosgs, skills, charaAttr, onComplete, onError);
    }
}
