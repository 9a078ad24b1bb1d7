namespace Velto;

/// <summary>Lets a small popup grow in with a slight swing and shrink away.</summary>
public class PopupMotion : Component
{
    const float Start = 0.75f,
        Time = 0.3f;
    Action? _showCallback,
        _hideCallback;

    protected override void OnWake() => Object.Scale = new(Start);

    public void Show() => Run(ShowRoutine());

    public void Show(Action? callback)
    {
        _showCallback = callback;
        Show();
    }

    public void Hide() => Run(HideRoutine());

    public void Hide(Action? callback)
    {
        _hideCallback = callback;
        Hide();
    }

    public async Routine ShowRoutine()
    {
        Tween.Stop(Object); // one that is closing turns round
        await Object.ScaleTo(1, Time, Ease.OutBack);
        _showCallback?.Invoke();
    }

    public async Routine HideRoutine()
    {
        Tween.Stop(Object);
        await Object.ScaleTo(0, Time, Ease.OutQuint);
        _hideCallback?.Invoke();
    }
}
