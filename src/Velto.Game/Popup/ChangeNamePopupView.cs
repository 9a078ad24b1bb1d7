namespace Velto;

/// <summary>A field for the new name.</summary>
public class ChangeNamePopupView : ChangeNamePopupViewBase
{
    [Scene]
    TextInput _name;

    [Scene]
    VeltoButtonBase _okButton,
        _cancelButton;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        _name.Text = ChangeNamePopup!.UserName ?? "";
        _okButton.OnClickHandler = () => ExecuteChangeName(_name.Text);
        _cancelButton.OnClickHandler = ExecuteClosePopup;
        return base.CreatePopup(data);
    }
}
