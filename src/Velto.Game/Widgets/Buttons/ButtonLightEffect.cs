namespace Velto;

/// <summary>A glow on a button that pulses and slowly turns.</summary>
public class ButtonLightEffect : Component
{
    const float Step = 10;
    int _direction = 1;
    float _duration = 1;
    Vector2 _AlphaRange = new(0.5f, 1);
    Sequence? _sequence;

    protected override void OnEnabled() => Play();

    void Play()
    {
        _sequence?.Stop();
        var d = GameRandom.Range(2f, 5f) * _duration;
        var graphic = Object.Get<Graphic>();
        _sequence = new Sequence()
            .Then(() => graphic?.FadeTo(_AlphaRange.X, 0.01f))
            .Pause(0.01f)
            .Then(() => graphic?.FadeTo(_AlphaRange.Y, d / 2, Ease.Linear).Repeat(2, back: true))
            .Then(Object.TurnTo(Object.Angle + _direction * Step, d, Ease.Linear))
            .Then(Play);
    }

    protected override void OnDisabled()
    {
        _sequence?.Stop();
        _sequence = null;
    }
}
