/*
 * Plays the logos for an enhancement and asks for the matching popup after each. Init requests the
 * data, and the IsReloaded pulse that answers it starts the success logo. If a skill rose, the
 * controller later raises IsSkillUpResultShow, which starts the second round.
 */
namespace Velto;

/// <summary>The words for what has succeeded; a popup with the details follows each.</summary>
public class WeaponEnhanceAnimationView : WeaponEnhanceAnimationViewBase
{
    [Scene]
    Sprite _successLogo,
        _bigSuccessLogo,
        _skillUpLogo;

    [Scene]
    Template<LogoAnimation> _logoAnimationTemplate;

    [Scene]
    SceneObject _logoAnimationAnchor;

    public void Init() => Run(_Init());

    // It has its view model one frame after it was switched on.
    async Routine _Init()
    {
        await Wait.Frame;
        ExecuteWeaponEnhanceAnimationDataReload();
    }

    protected override void IsReloadedChanged(bool value)
    {
        if (!value)
            return;
        // Taking the flag back makes the next true a change again; the guard above lets the false
        // pass without effect.
        WeaponEnhanceAnimation!.IsReloaded = false;
        if (WeaponEnhanceAnimation.AnimationData is { } result)
            Run(ShowEnhanceResult(result));
    }

    async Routine ShowEnhanceResult(CultivationAnimationData result)
    {
        if (result.bigSuccess)
            await Show(_bigSuccessLogo, SEAudioDefine.ENHANCE_BIG_SUCCESS);
        else
            await Show(_successLogo, SEAudioDefine.ENHANCE_SUCCESS);
        // Reached only after the awaited logo has ended, so the popup does not cover it.
        ExecuteWeaponEnhanceShowResultPopup();
    }

    protected override void IsSkillUpResultShowChanged(bool value)
    {
        if (!value)
            return;
        WeaponEnhanceAnimation!.IsSkillUpResultShow = false;
        Run(ShowSkillUpResult());
    }

    async Routine ShowSkillUpResult()
    {
        await Show(_skillUpLogo, SEAudioDefine.ENHANCE_SUCCESS);
        ExecuteWeaponEnhanceShowSkillUpResultPopup();
    }

    Routine Show(Sprite logo, string sound) => LogoAnimation.Show(_logoAnimationTemplate, _logoAnimationAnchor, logo, sound);
}
