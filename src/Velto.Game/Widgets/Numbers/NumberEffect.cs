namespace Velto;

/// <summary>Lets a number count up or down to its new value.</summary>
public class NumberEffect : Component
{
    [Scene(Optional = true)]
    Label? _text;
    public string format = "{0:N0}";
    float _progress;
    int _target,
        _current;
    Tween? _tween;

    Label Text => _text.Live ?? (_text = Object.GetOrAdd<Label>());

    public float Progress
    {
        get => _progress;
        set
        {
            Text.Text = string.Format(format, Tween.Between(_current, _target, value));
            _progress = value;
        }
    }

    public void UpdateNumber(int target, float duration)
    {
        Stop();
        _current = _target;
        _target = target;
        if (duration <= 0)
        {
            Progress = 1;
            return;
        }
        Progress = 0;
        _tween = Tween.Value(0, 1, duration, p => Progress = p, Ease.Linear).Delay(0.01f);
    }

    /// <summary>Ends the count where it stands.</summary>
    public void Stop() => _tween?.Stop();

    protected override void OnDestroyed() => Stop();
}
