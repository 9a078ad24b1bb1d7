namespace Velto;

/// <summary>How fast the strategy selector and its status panel change.</summary>
public class LabyrinthStrategyTweenInfo
{
    public float statusUIColorDuration = 0.1f,
        statusUIFlashDelay,
        statusUIFlashDuration = 0.1f,
        statusUIFlashInterval = 0.1f,
        statusUIFlashEndDuration = 0.1f,
        statusUIFadeOutDuration = 0.1f,
        ringFlashDuration = 0.1f,
        ringFlashInterval = 0.1f,
        ringColorDuration = 0.4f;

    public Ease statusUIColorEase = Ease.OutQuad,
        statusUIFlashEase = Ease.OutQuad,
        statusUIFlashEndEase = Ease.OutQuad,
        statusUIFadeOutEase = Ease.OutQuad,
        ringFlashEase = Ease.OutQuad,
        ringColorEase = Ease.OutQuad;
}
