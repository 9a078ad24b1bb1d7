/*
 * Runs two endless tweens on one image while enabled, one on its colour and one on its scale, both
 * set back to their start values at each enabling.
 */
namespace Velto;

/// <summary>The ground of the shortcut, which breathes slowly.</summary>
public class QuestShortcutBg : Component
{
    [Scene]
    Image _target;

    Color _startColor = Color.White,
        _targetColor = Color.White;
    float _colorDelay = 2.4f,
        _targetScale = 1.01f,
        _colorDuration = 3,
        _scaleDuration = 3;
    Ease _colorEase = Ease.OutSine;
    Tween? _colorTw,
        _scaleTw;

    SceneObject _tr => _target.Object;

    protected override void OnEnabled()
    {
        _target.Color = _startColor;
        _colorTw = _target.ColorTo(_targetColor, _colorDuration, _colorEase).Delay(_colorDelay).Repeat(back: true);
        _tr.Scale = Vector3.One;
        // Swings between scale 1 and 1.01, three seconds each way, without the delay of 2.4
        // seconds that the colour has.
        _scaleTw = _tr.ScaleTo(_targetScale, _scaleDuration, Ease.InOutSine).Repeat(back: true);
    }

    protected override void OnDisabled()
    {
        _colorTw?.Stop();
        _scaleTw?.Stop();
    }
}
