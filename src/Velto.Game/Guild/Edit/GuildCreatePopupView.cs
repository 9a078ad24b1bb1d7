namespace Velto;

/// <summary>The guild's form in a popup. What stands in it goes back to the opener when it closes.</summary>
public class GuildCreatePopupView : GuildCreatePopupViewBase, IGuildEditViewDelegate
{
    [Scene]
    GuildEditView _editView;

    VeltoButtonBase? _okButton;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        if (string.IsNullOrEmpty(data?.Title))
            SetupTitle(I18nHelper.Get("GUILD_CREATE"));
        SetupButton(PopupFooterButtonType.CONFIRM_OK);
        _okButton = GetButton("OK");
        _editView.Setup(GuildCreatePopup!.EditData, this);
        OnEndEdit();
        return base.CreatePopup(data);
    }

    public void OnEndEdit()
    {
        if (IsCreateEnabled())
            _okButton.Live?.EnableTap();
        else
            _okButton.Live?.DisableTap();
    }

    bool IsCreateEnabled() => _editView.GetEditName() != "" && _editView.GetEditDescription() != "";

    // Before the opener hears that it was closed.
    public override Routine Hide()
    {
        if (GuildCreatePopup is { EditData: { } edited } popup)
        {
            edited.name = _editView.GetEditName();
            edited.description = _editView.GetEditDescription();
            edited.emblemId = _editView.GetEmblem()?.emblemId ?? edited.emblemId;
            edited.isAutoApprove = _editView.IsAutoApprove;
            edited.taxRate = _editView.TaxRate;
            popup.EditData = edited;
        }
        return base.Hide();
    }
}
