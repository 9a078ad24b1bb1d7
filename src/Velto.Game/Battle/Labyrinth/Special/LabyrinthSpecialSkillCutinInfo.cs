namespace Velto;

/// <summary>How the panels of a cut-in come and go, in seconds from the start of each.</summary>
public class LabyrinthSpecialSkillCutinInfo
{
    public float showDelay = 0.09f,
        positionAppearDuration = 0.22f,
        fadeStartTime,
        fadeDuration = 0.1f,
        glowStartTime = 0.12f,
        glowDuration = 0.2f,
        expandStartTime = 0.16f,
        expandTweenDuration = 0.24f,
        showSkillNameStartTime = 0.4f,
        showSkillNameTweenDuration = 0.16f,
        moveThumbDuration = 1.3f,
        flashThumbTime = 0.2f,
        flashThumbStartDuration = 0.05f,
        flashThumbEndDuration = 0.28f,
        expandGlowImageStartTime = 0.34f,
        expandGlowImageTweenDuration = 0.16f,
        showDuration = 0.85f,
        positionHideDuration = 0.2f,
        hidePositionRate = 0.6f,
        fadeOutDuration = 0.18f;

    public Ease positionAppearEase = Ease.OutQuart,
        fadeInEase = Ease.Linear,
        glowEase = Ease.OutSine,
        expandEase = Ease.OutQuart,
        flashThumbStartEase = Ease.Linear,
        flashThumbEndEase = Ease.OutQuad,
        expandGlowEase = Ease.OutQuad,
        hidePositionEase = Ease.InQuad,
        fadeOutEase = Ease.Linear;
}
