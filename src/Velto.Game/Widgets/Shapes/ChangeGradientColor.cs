namespace Velto;

/// <summary>Colours a grey picture with two colours, one for its light and one for its dark parts.</summary>
public class ChangeGradientColor : Component
{
    Graphic? _target;
    Color _defaultBaseColor = Color.White,
        _defaultSubColor = Color.Black,
        _base,
        _sub;
    bool _isColored;
    object? _gradientTweenTarget;

    protected override void OnWake()
    {
        _target = Object.Get<Graphic>();
        // Somebody may have coloured it while its panel was still hidden.
        if (_isColored)
            SetColor(_base, _sub);
        else
            SetColor(_defaultBaseColor, _defaultSubColor);
    }

    public void SetColor(Color baseColor, Color subColor)
    {
        _base = baseColor;
        _sub = subColor;
        _isColored = true;
        if (_target.Live is not { } target)
            return;
        target.Color = baseColor with { A = target.Color.A };
        target.Look = Look.Duotone(subColor);
    }

    public Tween TweenColor(Color baseColor, Color subColor, float duration, object? tweenTarget = null, Ease ease = Ease.OutQuad)
    {
        CompleteTween();
        _gradientTweenTarget = tweenTarget ?? this;
        var fromBase = _base;
        var fromSub = _sub;
        return Tween
            .Value(0, 1, duration, t => SetColor(Color.Mix(fromBase, baseColor, t), Color.Mix(fromSub, subColor, t)), ease)
            .Tag(_gradientTweenTarget);
    }

    public void CompleteTween()
    {
        if (_gradientTweenTarget is { } target)
            Tween.Finish(target);
    }
}
