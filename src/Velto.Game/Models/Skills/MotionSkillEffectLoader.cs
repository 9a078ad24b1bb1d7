namespace Velto;

/// <summary>What the loaders of chain and charge skills have in common.</summary>
public abstract class MotionSkillEffectLoader : SkillEffectLoaderBase
{
    /// <summary>Begins to load what needs no setting; false when the player has switched the effects of motions off.</summary>
    protected static bool StartLoadCommonEffects(ISkillData[] skills, CharaCreateInfo info)
    {
        StartLoadSkillVisualEffect(skills, info);
        if (VeltoQualitySettingManager.Instance.Live?.CurrentQuality?.IsEffectOff == true)
            return false;
        StartLoadBeforeSkillEffects(skills, info.IsPlayer);
        return true;
    }
}
