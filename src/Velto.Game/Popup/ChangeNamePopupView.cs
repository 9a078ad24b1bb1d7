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
        _okButton.OnClickHandler = OnChangeName;
        _cancelButton.OnClickHandler = ExecuteClosePopup;
        return base.CreatePopup(data);
    }

    public override Routine Show()
    {
        _okButton.EnableTap();
        _cancelButton.EnableTap();
        return base.Show();
    }

    void OnChangeName()
    {
        _okButton.DisableTap();
        _cancelButton.DisableTap();
        ExecuteChangeName(_name.Text);
    }
}
