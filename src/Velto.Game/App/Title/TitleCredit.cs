namespace Velto;

/// <summary>Who made the game and what it is built on.</summary>
public class TitleCredit : Component
{
    [Scene]
    VeltoButtonBase _button;
    public Action? Close;

    protected override void OnWake()
    {
        _button.OnClickHandler = () => Close?.Invoke();
        Hide();
    }

    protected override void OnEnabled() => Pointer.Back += OnBack;

    protected override void OnDisabled() => Pointer.Back -= OnBack;

    bool OnBack()
    {
        Close?.Invoke();
        return true;
    }

    public void Show() => Object.Active = true;

    public void Hide() => Object.Active = false;
}
