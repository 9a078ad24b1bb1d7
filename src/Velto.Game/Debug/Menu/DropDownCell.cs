namespace Velto;

/// <summary>One option of an open <see cref="DropDown"/>.</summary>
public class DropDownCell : TableCell
{
    [Scene]
    VeltoButtonBase _button;

    [Scene]
    Label _text;

    public void Setup(string option, Action onChosen)
    {
        _text.Text = option;
        _button.OnClickHandler = onChosen;
    }
}
