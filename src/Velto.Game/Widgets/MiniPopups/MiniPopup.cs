namespace Velto;

/// <summary>Base of small popups that a screen opens over itself. Closing destroys them.</summary>
public abstract class MiniPopup : Component
{
    [Scene(Optional = true)]
    protected PressTrigger? _tapArea;
    protected PopupMotion? _motion;
    protected MiniPopupButtonTemplate? _buttonTemplate;

    protected override void OnWake()
    {
        _motion = Object.Get<PopupMotion>();
        _buttonTemplate = Object.Get<MiniPopupButtonTemplate>();
        ObserveTapArea(null);
    }

    public virtual async Routine ShowMiniPopup()
    {
        if (_motion.Live is { } motion)
            await motion.ShowRoutine();
        else
            await Wait.Frame;
    }

    public virtual async Routine HideMiniPopup(Action? callback)
    {
        Object.Touchable = false; // what was cancelled must not be changed while it goes
        if (_motion.Live is { } motion)
            await motion.HideRoutine();
        else
            await Wait.Frame;
        Object.Destroy();
        callback?.Invoke();
    }

    /// <summary>A press beside the popup closes it.</summary>
    public void ObserveTapArea(Action? callback)
    {
        if (_tapArea.Live is not { } area)
            return;
        area.Pressed = () =>
        {
            area.Pressed = null;
            Run(HideMiniPopup(callback));
        };
    }

    public void OnTappCloseAreaOrButton() => Run(HideMiniPopup(null));
}
