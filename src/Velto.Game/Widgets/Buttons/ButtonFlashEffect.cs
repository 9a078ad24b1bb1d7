namespace Velto;

/// <summary>Light that sweeps over a button from time to time.</summary>
public class ButtonFlashEffect : Component
{
    Vector3 _startPosition = new(179, -260, 0),
        _endPosition = new(-319, 120, 0);
    float _duration = 0.6f,
        _interval = 2.5f;
    Tween? sequence;

    protected override void OnEnabled()
    {
        Object.Position = _startPosition;
        sequence = new Sequence().Then(Object.MoveTo(_endPosition, _duration)).Pause(_interval).Repeat();
    }

    protected override void OnDisabled()
    {
        sequence?.Stop();
        Object.Position = _startPosition;
    }
}
