namespace Velto;

/// <summary>One of the strategies that fan out around the selector.</summary>
public class InGameStrategyIcon : InGameViewModuleBase, IClick
{
    [Scene]
    Image _typeImage;

    [Scene]
    Label _name;

    [Scene]
    SceneObject _touchAreaObject;

    BattleAiType _type;
    Vector2 _showAnchoredPos;
    float _size = 130;
    bool _isVisible;
    Ease _showEase = Ease.InOutQuad,
        _hideEase = Ease.OutQuad;
    float _fadeInStartTime = 0.1f,
        _fadeInDuration = 0.3f,
        _showDuration = 0.2f,
        _hideDuration = 0.3f;
    Tween? _showOrHideTween;

    public bool IsEnableCompleted { get; private set; }
    public BattleAiType Type => _type;
    public Vector2 ShowAncoredPos => _showAnchoredPos;
    public SceneObject TouchAreaObject => _touchAreaObject;

    InGameStrategy _parent => Object.GetAbove<InGameStrategy>()!;

    protected override void OnWake()
    {
        Object.Touchable = false;
        if (StrategyLook.Of(_type) is not { } look)
            return;
        _typeImage.Sprite = look.Sprite;
        _name.Text = Layouts.Translate(look.NameKey);
    }

    public void Show(float delay)
    {
        if (_isVisible)
            return;
        _showOrHideTween?.Finish();
        _isVisible = true;
        // On its way it passes under the finger that has just pressed the selector.
        _showOrHideTween = Move(delay, _showAnchoredPos, _size, _showDuration)
            .Then(() => Object.Touchable = true)
            .At(_fadeInStartTime, _typeImage.Object.FadeTo(1, _fadeInDuration, _showEase))
            .OnDone(() => IsEnableCompleted = true);
    }

    public void Hide(float delay)
    {
        if (!_isVisible)
            return;
        _showOrHideTween?.Finish();
        _isVisible = Object.Touchable = IsEnableCompleted = false;
        _showOrHideTween = Move(delay, Vector2.Zero, 0, _hideDuration).With(_typeImage.Object.FadeTo(0, _hideDuration, _hideEase));
    }

    // The release that makes the click may have chosen it already.
    public void OnPointerClick(PointerEvent e)
    {
        if (_isVisible)
            _parent.OnStrategySelected(_type);
    }

    Sequence Move(float delay, Vector2 place, float size, float seconds) =>
        new Sequence().At(delay, Object.MoveTo(place, seconds)).With(Object.SizeTo(new(size), seconds));
}
