namespace Velto;

/// <summary>Slides one page out and the next one in.</summary>
public class HorizontalSlider : Component
{
    const float DISPLAY_SIZE_X = 1080,
        DISPLAY_MARGIN_X = 50;

    static readonly HorizontalSliderMotion Slide = new(0.25f, Ease.OutQuad);

    Tween? _move,
        _leaving,
        _coming;

    /// <summary>A page that is destroyed on its way doesn't keep the others from sliding.</summary>
    public bool IsMoving => _move is { IsRunning: true };

    /// <summary>The next page also fades in once it has arrived.</summary>
    public async Routine ChangeSlideContent(
        SceneObject? current,
        SceneObject to,
        bool MoveToLeft,
        Action? callback = null,
        Action? fadeinCompleteCallback = null,
        bool isMute = false
    )
    {
        to.Alpha = 0;
        Tween? pause = null;
        await ChangeSlideContent(current, to, GetDisplayWidth() + DISPLAY_MARGIN_X, MoveToLeft, Arrived, isMute);
        if (pause is not null)
            await pause;

        void Arrived()
        {
            _move = pause = new Sequence()
                .Pause(0.05f)
                .Then(() => to.FadeTo(1, Slide.duration, Ease.Linear).OnDone(() => fadeinCompleteCallback?.Invoke()));
            callback?.Invoke();
        }
    }

    public async Routine ChangeSlideContent(
        SceneObject? current,
        SceneObject to,
        float slideWidth,
        bool MoveToLeft,
        Action? callback,
        bool isMute
    )
    {
        if (!isMute)
            VeltoAudioManager.Instance.Live?.PlaySE(SEAudioDefine.FLICK_SLIDE, false);
        // A slide that is still under way would put the page away at its end that may be wanted again.
        _leaving?.Finish();
        _coming?.Finish();
        var side = MoveToLeft ? 1 : -1;
        to.Active = true;
        to.Offset = to.Offset with { X = slideWidth * side };
        if (current.Live is { } leaving)
            _leaving = SlideSubContent(leaving, -slideWidth * side, null);
        // Not after the wait: the slide goes on to its end when the screen that waits for it is hidden.
        _move = _coming = SlideSubContent(
            to,
            0,
            () =>
            {
                if (current.Live is { } left)
                    left.Active = false;
                callback?.Invoke();
            }
        );
        await _coming;
    }

    public Tween SlideSubContent(SceneObject rectTransform, float x, Action? callback) =>
        rectTransform.MoveXTo(x, Slide.duration, Slide.ease).OnDone(() => callback?.Invoke());

    public void SetSlideContentOutOfDisplay(SceneObject rectTransform, bool isLeftSide) =>
        rectTransform.Offset = rectTransform.Offset with { X = isLeftSide ? -GetDisplayWidth() : GetDisplayWidth() };

    public float GetDisplayWidth() => DISPLAY_SIZE_X;
}
