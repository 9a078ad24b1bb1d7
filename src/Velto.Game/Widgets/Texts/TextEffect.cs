namespace Velto;

/// <summary>Types a text out over a given time.</summary>
public class TextEffect : Component
{
    [Scene]
    Label _text;
    string _str = "";
    float _progress;
    Tween? _sequence;
    Action? _callback;

    public float Progress
    {
        get => _progress;
        set
        {
            _progress = value;
            _text.Text = _str[..Math.Clamp((int)(_str.Length * value), 0, _str.Length)];
        }
    }

    public void UpdateText(string txt, float duration, Action? callback)
    {
        _str = txt;
        _callback = callback;
        _sequence?.Stop();
        if (duration <= 0)
        {
            Progress = 1;
            return;
        }
        Progress = 0;
        _sequence = Tween.Value(0, 1, duration, value => Progress = value, Ease.Linear).Delay(0.01f).OnDone(Skip);
    }

    protected override void OnDestroyed() => _sequence?.Stop();

    public void Skip()
    {
        _sequence?.Stop();
        Progress = 1;
        var callback = _callback;
        _callback = null;
        callback.SafeInvoke();
    }
}
