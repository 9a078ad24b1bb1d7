namespace Velto;

/// <summary>The word for what has just succeeded, over the whole screen. A tap ends it early.</summary>
public class LogoAnimation : Component
{
    const string STATE = "LogoAnimation";
    const float LANDING = 0.45f,
        LEAVING = 1.9f;

    [Scene]
    Image _logoImage,
        _logoEffectImage;

    [Scene]
    SceneObject _radiance;

    [Scene]
    Animator _animator;

    [Scene]
    VeltoButtonBase _skipButton;

    string? _seID;
    Action? _callBack;

    protected override void OnWake() => _animator.Name(STATE, Timeline);

    /// <summary>Shows it once; ends with it, or with the tap that skips it.</summary>
    public static async Routine Show(Template<LogoAnimation> template, SceneObject anchor, Sprite logo, string sound)
    {
        var animation = template.Create(anchor);
        await Answer.To(over => animation.ShowAnimation(logo, sound, over));
        animation.Object.Destroy();
    }

    /// <param name="callback">Comes once, at the end or at a tap.</param>
    public void ShowAnimation(Sprite logo, string? seID, Action? callback)
    {
        foreach (var image in (Image[])[_logoImage, _logoEffectImage])
        {
            image.Sprite = logo;
            image.UseNativeSize();
        }
        _seID = seID;
        _callBack = callback;
        _skipButton.OnClickHandler = OnEndAnimation;
        _animator.Play(STATE);
    }

    Tween Timeline()
    {
        var logo = _logoImage.Object;
        var echo = _logoEffectImage.Object;
        Object.Alpha = logo.Alpha = echo.Alpha = 0;
        logo.Scale = new(3);
        echo.Scale = Vector3.One;
        _radiance.Scale = new(0.01f);
        return new Sequence()
            .At(0, Object.FadeTo(1, 0.15f))
            .At(0.2f, logo.FadeTo(1, 0.15f))
            .With(logo.ScaleTo(1, LANDING - 0.2f, Ease.InQuad))
            .At(LANDING, PlaySE)
            .With(_radiance.ScaleTo(1, 0.5f, Ease.OutCubic))
            .With(echo.ScaleTo(1.5f, 0.6f))
            .With(Tween.Value(1, 0, 0.6f, alpha => echo.Alpha = alpha))
            .With(logo.Shake(0.25f, new(14, 14, 0), perSecond: 30))
            .At(LEAVING, Object.FadeTo(0, 0.2f))
            .Then(OnEndAnimation)
            .For(this);
    }

    public void PlaySE()
    {
        if (_seID is not null)
            VeltoAudioManager.Instance.Live?.PlaySE(_seID, false);
    }

    public void OnEndAnimation()
    {
        var callback = _callBack;
        _callBack = null;
        callback?.Invoke();
    }
}
