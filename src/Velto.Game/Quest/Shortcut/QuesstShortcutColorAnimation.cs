/*
 * Resets the graphic to its start colour on each enabling and tweens it to the target colour, back
 * and forth while _isLoop is set. Disabling stops the kept tween.
 */
namespace Velto;

/// <summary>Lets the graphic beside it swing between two colours.</summary>
public class QuesstShortcutColorAnimation : Component
{
    bool _isLoop = true;
    Color _startColor = Color.White,
        _targetColor = Color.White;
    float _duration = 3;
    Ease _ease = Ease.OutSine;
    Tween? _tw;

    Graphic _target => Object.Get<Graphic>()!;

    protected override void OnEnabled()
    {
        _target.Color = _startColor;
        _tw = _target.ColorTo(_targetColor, _duration, _ease);
        if (_isLoop)
            _tw.Repeat(back: true);
    }

    protected override void OnDisabled() => _tw?.Stop();
}
