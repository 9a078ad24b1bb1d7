namespace Velto;

/// <summary>The layer between the screens and what opens over them: a blurred still, a dark veil or a gradient.</summary>
public class DynamicBgView : DynamicBgViewBase
{
    [Scene]
    BlurBGView _blurBg;

    [Scene]
    Image _blackImage,
        _gradientImage;
    Tween? _blackBgTween,
        _blurTween,
        _gradientTween;

    Image _blurImage => _blurBg.Picture;

    protected override void BlackBgChanged(bool value)
    {
        if (value)
            CreateBlackBg();
        else if (_blackImage.Enabled)
            _blackBgTween = FadeOut(_blackImage);
    }

    void CreateBlackBg()
    {
        _blackBgTween?.Stop();
        _blackImage.Enabled = true;
        var rgb = DynamicBg!.BlackBgColor;
        var alpha = DynamicBg.BlackBgAlpha;
        var color = new Color(rgb.X, rgb.Y, rgb.Z, alpha);
        if (alpha < 1)
            _blackImage.Color = color;
        else
            _blackImage.ColorTo(color, DynamicBg.Duration);
    }

    protected override void BlurBgChanged(bool value)
    {
        if (!value)
        {
            if (_blurImage.Enabled)
                _blurTween = FadeOut(_blurImage);
            return;
        }
        // One that is just fading away shows the same screen: it comes back.
        if (_blurTween is { IsRunning: true })
            _blurTween.Stop();
        else if (_blurImage.Enabled)
            return;
        else
            _blurBg.CreateBg();
        _blurImage.Color = Color.White;
        _blurImage.Enabled = true;
    }

    protected override void GradientBgChanged(bool value)
    {
        if (!value)
        {
            if (_gradientImage.Enabled)
                _gradientTween = FadeOut(_gradientImage);
            return;
        }
        _gradientTween?.Stop();
        Gradient.Get(_gradientImage.Object).UpdateGradient(Gradient.DIRECTION.VERTICAL, DynamicBg!.GradientColors ?? []);
        _gradientImage.Color = Color.White;
        _gradientImage.Enabled = true;
    }

    Tween FadeOut(Image image) => image.FadeTo(0, DynamicBg!.Duration).OnDone(() => image.Enabled = false);

    protected override void TargetSourceRootsChanged(SceneObject[]? value) => _blurBg.targetSourceRoots = value;

    protected override void BlurBgCreateRequestChanged(BlurBgCreateRequestEvent? request)
    {
        if (request is null)
            return;
        var roots = _blurBg.targetSourceRoots;
        if (request.isMainContentsOnly)
            _blurBg.targetSourceRoots = _blurBg.GetMainContainer() is { } container ? [container] : [];
        var texture = _blurBg.CreateBgTexture();
        _blurBg.targetSourceRoots = roots;
        ExecuteCompleteBlurBgCreateRequest(new BlurBgCreateRequestResult { request = request, resultTexture = texture });
    }
}
