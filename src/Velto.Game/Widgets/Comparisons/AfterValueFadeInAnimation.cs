namespace Velto;

/// <summary>Lets the value after a change appear beside the one before. One that climbs on stays visible and only jumps.</summary>
public class AfterValueFadeInAnimation : Component
{
    const float Duration = 0.4f;
    Action? _callBack;
    bool _isShown;

    public void ShowAnimation(Action? callback)
    {
        _callBack = callback;
        Tween.Stop(Object);
        if (!_isShown)
            Object.Alpha = 0;
        _isShown = true;
        Object.Scale = new(1.25f, 1.25f, 1);
        Object.FadeTo(1, Duration);
        Object.ScaleTo(1, Duration, Ease.OutCubic).OnDone(OnEndAnimation);
    }

    public void OnEndAnimation() => _callBack?.Invoke();
}
