namespace Velto;

/// <summary>Dims or blurs the screen behind a popup, or ends that.</summary>
public class DynamicBgEvent
{
    public DynamicBgType type;
    public DynamicBgActionType actionType;

    /// <summary>Red, green, blue.</summary>
    public Vector3 blackBgColor;
    public Color[]? gradientColors;
    public float blackBgAlpha;
    public float duration;

    /// <summary>Whether the screen behind is still drawn.</summary>
    public bool visibleSrcSceneObject;

    public void Setup()
    {
        type = DynamicBgType.BLUR_AND_BLACK;
        actionType = DynamicBgActionType.START;
        blackBgColor = Vector3.Zero;
        blackBgAlpha = 0.6f;
        duration = 0.05f;
    }

    public static DynamicBgEvent StartPopup(DynamicBgType type, bool visibleSceneObject, float duration)
    {
        var start = new DynamicBgEvent();
        start.Setup();
        start.type = type;
        start.duration = duration;
        start.visibleSrcSceneObject = visibleSceneObject;
        return start;
    }

    public static DynamicBgEvent StartPopup(Color[] gradientColors, bool visibleSceneObject, float duration) =>
        new()
        {
            type = DynamicBgType.GRADIENT,
            gradientColors = gradientColors,
            visibleSrcSceneObject = visibleSceneObject,
            duration = duration,
        };

    public static DynamicBgEvent End(float duration) => new() { actionType = DynamicBgActionType.END, duration = duration };
}
