namespace Velto;

/// <summary>The guard button: gives way while it is held.</summary>
public class DefenseButton : GestureButtonBase
{
    const float PressTime = 0.1f,
        EffectScale = 280;
    static readonly Vector2 DEFAULT_SIZE = new(322, 228),
        DOWN_SIZE = new(332, 208);
    static readonly Color DOWN_COLOR = Color.Bytes(0, 68, 85);

    [Scene]
    Graphic _main,
        _bg;

    [Scene]
    Image _autoPlayCover,
        _bgAutoPlayCover;

    [Scene]
    SceneObject _fxContainer;
    Image? gray;

    public Image AutoPlayCover => _autoPlayCover;
    public Image BgAutoPlayCover => _bgAutoPlayCover;
    SceneObject _cachedTr => _main.Object;

    public void PointerDownAnimation() => Animate(DOWN_SIZE, DOWN_COLOR);

    public void PointerUpAnimation() => Animate(DEFAULT_SIZE, Color.Black);

    public void KillButtonAnimation()
    {
        StopTweens();
        Tween.Stop(_autoPlayCover.Object);
        _cachedTr.Size = _autoPlayCover.Object.Size = DEFAULT_SIZE;
        _main.Color = _bg.Color = Color.Black;
    }

    public void OnSuccessDefense() => _fxContainer.PlayHudEffect(EffectDefine.EF_UI_GUARD, EffectScale);

    public void ShowTutorialArrow(bool isShow)
    {
        gray.Live?.Object.Destroy();
        gray = null;
        if (!isShow)
            return;
        gray = new SceneObject("gray", Object) { Size = _cachedTr.Size, Index = 0 }.Add<Image>();
        gray.Color = new(0, 0, 0, 0.4f);
        gray.Hittable = false;
        gray.Object.WorldPosition = new(Sight.MiddleOf(_cachedTr), 0);
        TutorialView.Instance?.SetDownArrow(CoordinateUtils.ViewportPointOf(_cachedTr), _cachedTr.Size);
    }

    protected override void _OnPointerDown()
    {
        if (IsInteractable())
            PointerDownAnimation();
    }

    protected override void _OnPointerUp() => PointerUpAnimation();

    void Animate(Vector2 size, Color color)
    {
        StopTweens();
        _cachedTr.SizeTo(size, PressTime, Ease.OutSine);
        _main.ColorTo(color, PressTime, Ease.OutSine);
        _bg.ColorTo(color, PressTime, Ease.OutSine);
        if (_autoPlayCover.Object.ActiveInTree)
            _autoPlayCover.Object.SizeTo(size, PressTime, Ease.OutSine);
    }

    void StopTweens()
    {
        Tween.Stop(_cachedTr);
        Tween.Stop(_main);
        Tween.Stop(_bg);
    }
}
