/*
 * Starts slides of equal length and easing, one moving an anchor's ratio and the other an object's
 * position, and returns the running tween; the optional callback comes when it is done.
 */
namespace Velto;

/// <summary>Slides the pages of a screen in and out.</summary>
[Spare(typeof(HorizontalSlider))]
public static class AnimationSlideUtility
{
    const float DURATION = 0.3f;

    /// <summary>
    /// Despite its name, toDir is the ratio at which the anchor ends up.
    /// </summary>
    public static Tween SlideSubContentSequence(UIAnchor anchor, Vector2 toDir, Action? callback = null) =>
        Tween
            .Property(
                anchor,
                static moved => moved.Ratio,
                static (moved, ratio) => moved.Ratio = ratio,
                toDir,
                DURATION,
                Ease.OutQuint,
                Vector2.Lerp
            )
            .OnDone(() => callback?.Invoke());

    public static Tween SlideSubContent(SceneObject tr, Vector3 destination, Action? callback = null) =>
        tr.MoveTo(destination, DURATION, Ease.OutQuint).OnDone(() => callback?.Invoke());
}
