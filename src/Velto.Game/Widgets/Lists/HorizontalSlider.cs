namespace Velto;

/// <summary>Slides one page out and the next one in.</summary>
public class HorizontalSlider : Component
{
    const float DISPLAY_SIZE_X = 1080, DISPLAY_MARGIN_X = 50, SlideTime = 0.25f;

    public bool IsMoving { get; set; }

    /// <summary>The next page also fades in once it has arrived.</summary>
    public async Routine ChangeSlideContent(SceneObject? current, SceneObject to, bool MoveToLeft, Action? callback, Action? fadeinCompleteCallback, bool isMute)
    {
        IsMoving = true;
        to.Alpha = 0;
        await ChangeSlideContent(current, to, GetDisplayWidth() + DISPLAY_MARGIN_X, MoveToLeft, callback, isMute);
        IsMoving = true;
        await Wait.Seconds(0.05f);
        to.FadeTo(1, SlideTime, Ease.Linear).OnDone(() => fadeinCompleteCallback.SafeInvoke());
        IsMoving = false;
    }

    public async Routine ChangeSlideContent(SceneObject? current, SceneObject to, float slideWidth, bool MoveToLeft, Action? callback, bool isMute)
    {
        IsMoving = true;
        if (!isMute) VeltoAudioManager.Instance.Live?.PlaySE(SEAudioDefine.FLICK_SLIDE, false);
        var side = MoveToLeft ? 1 : -1;
        to.Active = true;
        to.Offset = to.Offset with { X = slideWidth * side };
        if (current.Live is { } leaving) SlideSubContent(leaving, -slideWidth * side, null);
        await SlideSubContent(to, 0, () =>
        {
            if (current.Live is { } left) left.Active = false;
            callback.SafeInvoke();
        });
        IsMoving = false;
    }

    public Tween SlideSubContent(SceneObject rectTransform, float x, Action? callback) =>
        rectTransform.MoveXTo(x, SlideTime).OnDone(() => callback.SafeInvoke());

    public void SetSlideContentOutOfDisplay(SceneObject rectTransform, bool isLeftSide) =>
        rectTransform.Offset = rectTransform.Offset with { X = isLeftSide ? -GetDisplayWidth() : GetDisplayWidth() };

    public float GetDisplayWidth() => DISPLAY_SIZE_X;
}
