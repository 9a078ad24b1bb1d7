namespace Velto;

/// <summary>The timing of a story's words, faces and choices. Times are seconds.</summary>
public class ADV3dViewInfo
{
    public float CharDelay { get; init; } = 0.07f;
    public float CharBrDelay { get; init; } = 0.8f;
    public float SkipVoiceFadeoutDuration { get; init; }

    /// <summary>Frames for which a step may load before the player is told.</summary>
    public int LoadingShowFrame { get; init; } = 20;
    public float ShowThumbDuration { get; init; } = 0.1f;
    public float HideThumbDuration { get; init; } = 0.1f;
    public float NameSlideDistance { get; init; } = -15;
    public float NameSlideDuration { get; init; } = 0.6f;
    public float ShowThumbDelay { get; init; } = 0.1f;
    public float ThumbScale { get; init; } = 0.8f;
    public Ease NameSlideEase { get; init; } = Ease.OutSine;
    public SelectItemInfo ShowSelectItemInfo { get; init; } = new() { duration = 0.3f, delay = 0.08f };
    public SelectItemInfo HideSelectedItemInfo { get; init; } =
        new()
        {
            duration = 0.25f,
            ease = Ease.InBack,
            delay = 0.3f,
        };
    public SelectItemInfo HideNoSelectItemInfo { get; init; } =
        new()
        {
            duration = 0.2f,
            ease = Ease.OutSine,
            delay = 0.04f,
            targetScale = 0.85f,
        };
    public float EndFadeDuration { get; init; } = 1;
}
