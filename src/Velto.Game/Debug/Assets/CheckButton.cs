namespace Velto.Tools;

/// <summary>Base of the rows in the lists of the scenes that check sounds and people.</summary>
public abstract class CheckButton : Component
{
    [Scene]
    protected VeltoButtonBase _button;

    [Scene]
    protected Label _text;

    protected override void OnWake() => _button.OnClickHandler = OnTappedButton;

    public abstract void OnTappedButton();
}
