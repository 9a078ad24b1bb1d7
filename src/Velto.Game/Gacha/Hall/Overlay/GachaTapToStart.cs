namespace Velto;

/// <summary>Two circles around the word that asks for a tap. They burst when it comes.</summary>
public class GachaTapToStart : Component
{
    static readonly string STANDBY_ANIMATION_TRIGGER = "Standby",
        TAPPED_ANIMATION_TRIGGER = "Tapped";
    const float BEAT = 1.1f;

    [Scene]
    Animator _tapToStartAnimator;

    [Scene]
    Image _insideCircleImage,
        _outsideCircleImage,
        _tapImage;

    [Scene]
    SceneObject _sign;

    protected override void OnWake()
    {
        _tapToStartAnimator.Name(STANDBY_ANIMATION_TRIGGER, Standby);
        _tapToStartAnimator.Name(TAPPED_ANIMATION_TRIGGER, Tapped);
    }

    [Spare]
    public void Setup() { }

    public void Show()
    {
        foreach (var image in (Image[])[_insideCircleImage, _outsideCircleImage, _tapImage])
            image.UseNativeSize();
        _tapToStartAnimator.Play(STANDBY_ANIMATION_TRIGGER);
    }

    public void ShowOnTappedAnimation() => _tapToStartAnimator.Play(TAPPED_ANIMATION_TRIGGER);

    Tween Standby()
    {
        _sign.Active = true;
        _sign.Alpha = 1;
        _sign.Scale = _insideCircleImage.Object.Scale = _tapImage.Object.Scale = Vector3.One;
        var wave = _outsideCircleImage.Object;
        return Tween
            .Value(
                0,
                1,
                BEAT,
                done =>
                {
                    wave.Scale = new(0.8f + 0.75f * done);
                    wave.Alpha = 1 - done;
                    _tapImage.Object.Scale = new(1 + 0.07f * MathF.Sin(done * MathF.PI));
                },
                Ease.OutSine
            )
            .Repeat();
    }

    Tween Tapped() =>
        new Sequence()
            .Then(_sign.ScaleTo(1.9f, 0.35f, Ease.OutCubic))
            .With(_sign.FadeTo(0, 0.35f))
            .Then(() => _sign.Active = false)
            .For(this);
}
