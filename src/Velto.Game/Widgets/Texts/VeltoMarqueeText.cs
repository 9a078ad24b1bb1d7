namespace Velto;

/// <summary>A line that runs by when it is wider than its frame.</summary>
public class VeltoMarqueeText : Component
{
    const float Space = 80,
        PixelsPerSecond = 1000f / 15;

    [Scene]
    Label _text1,
        _text2;
    public float delay = 3;
    Tween? loop;
    float _progress;
    bool _scrollEnable;

    float Distance => _text1.TextSize.X + Space;

    public float Progress
    {
        get => _progress;
        set
        {
            _progress = value;
            _text1.Object.Offset = _text1.Object.Offset with { X = -Distance * value };
            _text2.Object.Offset = _text1.Object.Offset with { X = Distance * (1 - value) };
        }
    }

    public void SetText(string textString, float delay)
    {
        this.delay = delay;
        Stop();
        _text1.Text = _text2.Text = textString;
        _text1.Object.Size = _text2.Object.Size = new(_text1.TextSize.X, Object.Size.Y);
        _scrollEnable = Object.Size.X < _text1.TextSize.X;
        _text2.Object.Active = _scrollEnable;
        Scroll();
    }

    void Scroll()
    {
        Stop();
        if (_scrollEnable && IsRunning)
            loop = Tween.Value(0, 1, Distance / PixelsPerSecond, value => Progress = value, Ease.Linear).Delay(delay).Repeat();
    }

    public void Stop()
    {
        loop?.Stop();
        Progress = 0;
    }

    protected override void OnEnabled() => Scroll();

    protected override void OnDisabled() => Stop();
}
