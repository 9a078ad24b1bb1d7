namespace Velto;

/// <summary>A few words on a button, which fade in when it has arrived.</summary>
public class QuestShortcutBalloon : Component
{
    const float BALLOON_BASE_DELAY = 0.7f,
        FadeSeconds = 0.4f,
        Padding = 44;

    [Scene]
    Label _text;

    [Scene]
    Image _bg;

    float _balloonDelayOffset;

    public void Show(string text)
    {
        Hide();
        _text.Text = text;
        _bg.Object.Size = Object.Size with { X = Math.Min(_text.TextSize.X + Padding, Object.Size.X) };
        Object.FadeTo(1, FadeSeconds, Ease.Linear).Delay(BALLOON_BASE_DELAY + _balloonDelayOffset);
    }

    public void Hide()
    {
        Tween.Stop(Object);
        Object.Alpha = 0;
    }
}
