namespace Velto;

/// <summary>Types the text beside it out over a given time.</summary>
public class TextEffect : Component
{
    string _str = "";
    float _progress;
    Tween? _sequence;
    Action? _callback;

    Label Text => Object.GetOrAdd<Label>();

    // What is not typed yet is there unseen, so that no word jumps to the next line halfway.
    public float Progress
    {
        get => _progress;
        set
        {
            _progress = value;
            var typed = Math.Clamp((int)(_str.Length * value), 0, _str.Length);
            Text.Text = typed == _str.Length ? _str : $"{_str[..typed]}<color=#00000000>{_str[typed..]}</color>";
        }
    }

    /// <param name="callback">Runs when the last letter is there. Of a text that takes no time it waits for <see cref="Skip"/>.</param>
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
        callback?.Invoke();
    }
}
