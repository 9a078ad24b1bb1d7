namespace Velto;

/// <summary>The button by which the player leaves a story early.</summary>
public class ADV3dSkipButtonController : Component
{
    const float TAPPED_ALPHA = 0.3f;
    const float AppearSeconds = 1,
        PulsePause = 2,
        PulseOut = 0.8f,
        PulseIn = 1.2f;

    [Scene]
    VeltoButtonBase _skipButton;

    [Scene]
    Image _image;
    Tween? _readyMotionSequence;

    Tween ReadyMotionSequence =>
        _readyMotionSequence ??= new Sequence()
            .For(this)
            .Pause(PulsePause)
            .Then(_image.Object.FadeTo(TAPPED_ALPHA, PulseOut, Ease.InCubic))
            .Then(_image.Object.FadeTo(1, PulseIn, Ease.OutCubic))
            .Repeat();

    public void InitSkipButton()
    {
        _skipButton.OnClickHandler = ShowSummaryOrCompleteAllStep;
        EnableSkipButton();
        _image.Color = Color.Clear;
        _image.ColorTo(Color.White, AppearSeconds, Ease.OutCubic);
    }

    public void EnableSkipButton()
    {
        _skipButton.EnableTap();
        ReadyMotion();
    }

    public void ReadyMotion()
    {
        Tween.Finish(_image);
        ReadyMotionSequence.IsPaused = false;
    }

    public void ShowSummaryOrCompleteAllStep()
    {
        Log.Info("[ADV] Tap Skip Button");
        ADV3dUIManager.Instance.ShowSummaryOrCompleteAllStep();
        ReadyMotionSequence.IsPaused = true;
        _skipButton.DisableTap();
    }

    public void HideSkipButton() => _skipButton.DisableTap();
}
