namespace Velto;

/// <summary>The soft shadow above the footer; on the first visit of a day it rises together with the footer.</summary>
public class HomeFooter : Component
{
    const float Seconds = 0.25f,
        Below = 100;

    [Scene]
    Image _shadow;
    Vector2 _defaultPosition;
    bool _isFirst;

    public void Setup(bool isFirst, Action? callback)
    {
        _isFirst = isFirst;
        _defaultPosition = Object.Offset;
        if (isFirst)
        {
            Object.Offset = _defaultPosition - new Vector2(0, Below);
            Object.Alpha = 0;
            _shadow.Color = Color.Clear;
        }
        callback?.Invoke();
    }

    public void Show(Action? callback)
    {
        if (_isFirst)
            Run(Rise(callback));
        else
            callback?.Invoke();
    }

    async Routine Rise(Action? callback)
    {
        Object.FadeTo(1, Seconds, Ease.Linear);
        await Object.MoveTo(_defaultPosition, Seconds);
        _shadow.FadeTo(1, Seconds, Ease.Linear);
        callback?.Invoke();
    }
}
