namespace Velto;

/// <summary>The taps on the whole screen, and the white that covers it between two scenes.</summary>
public class GachaUICommonView : Component
{
    const float HINT_SECONDS = 0.1f,
        FLASH_SECONDS = 0.1f;

    [Scene]
    SceneObject _tappableImageCanvasGroup;

    [Scene]
    Image _whiteOutImage;

    [Scene]
    GachaAnimationTappebleView _tappableView;

    Sequence? _fadeOutAndInSeq;

    public GachaAnimationTappebleView TappableView => _tappableView;

    public void Setup()
    {
        _tappableView.Setup();
        // An idle hall lies behind the pages, whose gaps must not press it.
        _tappableView.DisableTap();
        _tappableImageCanvasGroup.Alpha = 0;
        Fade(0);
    }

    public void EnableScreenTap() => _tappableView.EnableTap();

    public void DisableScreenTap() => _tappableView.DisableTap();

    public void ShowTappableImage() => _tappableImageCanvasGroup.FadeTo(1, HINT_SECONDS);

    public void HideTappableImage() => _tappableImageCanvasGroup.FadeTo(0, HINT_SECONDS);

    public void ScreenFlash() =>
        new Sequence().Then(_whiteOutImage.FadeTo(1, FLASH_SECONDS)).Then(_whiteOutImage.FadeTo(0, FLASH_SECONDS)).For(_whiteOutImage);

    public void WhiteOutAndIn(float duration, Action callback)
    {
        _fadeOutAndInSeq?.Stop();
        _fadeOutAndInSeq = new Sequence()
            .Then(_whiteOutImage.FadeTo(1, duration / 2, Ease.OutSine))
            .Then(callback)
            .Then(_whiteOutImage.FadeTo(0, duration / 2, Ease.InSine))
            .For(this);
    }

    public Tween WhiteOut(float duration, Action? callback)
    {
        Tween.Stop(_whiteOutImage);
        return _whiteOutImage.FadeTo(1, duration, Ease.OutSine).OnDone(() => callback?.Invoke());
    }

    public Tween WhiteIn(float duration, Action? callback)
    {
        Tween.Stop(_whiteOutImage);
        Fade(duration > 0 ? 1 : 0);
        return _whiteOutImage.FadeTo(0, duration, Ease.InSine).OnDone(() => callback?.Invoke());
    }

    void Fade(float alpha) => _whiteOutImage.Color = _whiteOutImage.Color with { A = alpha };
}
