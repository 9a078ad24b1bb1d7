namespace Velto;

/// <summary>The opening of the title: the game's name comes into the light.</summary>
public class TitleAnimationController : Component
{
    [Scene]
    Image _name,
        _line;

    Action? _complete;

    public void Play(Action complete)
    {
        _complete = complete;
        Object.Active = true;
        Object.Alpha = 0;
        Object.Scale = new(1.15f);
        _line.Alpha = 0;
        new Sequence()
            .Then(Object.FadeTo(1, 1, Ease.Linear))
            .With(Object.ScaleTo(1, 1.2f, Ease.OutCubic))
            .Then(_line.FadeTo(1, 0.5f, Ease.Linear))
            .Then(OnComplete)
            .Then(Repeat)
            .For(this);
    }

    /// <summary>The name breathes until the screen is left.</summary>
    public void Repeat() => _name.Object.ScaleTo(1.015f, 2.5f, Ease.InOutSine).Repeat(-1, back: true);

    public void OnComplete() => _complete?.Invoke();
}
