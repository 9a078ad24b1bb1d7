namespace Velto;

/// <summary>Light that sweeps over a button from time to time.</summary>
public class ButtonFlashEffect : Component
{
    Vector3 _startPosition = new(179, -260, 0), _endPosition = new(-319, 120, 0);
    float _duration = 0.6f, _interval = 2.5f;
    Sequence? sequence;

    protected override void OnEnabled()
    {
        Object.Position = _startPosition;
        Play();
    }

    void Play() => sequence = new Sequence().Then(Object.MoveTo(_endPosition, _duration)).Pause(_interval).Then(Object.MoveTo(_startPosition, 0.001f)).Then(Play);

    protected override void OnDisabled()
    {
        sequence?.Stop();
        Tween.Stop(Object);
        Object.Position = _startPosition;
    }
}
