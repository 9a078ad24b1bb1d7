namespace Velto;

/// <summary>The row of one guild in a frame of its own.</summary>
public class GuildDetailPopupView : GuildDetailPopupViewBase, IGuildCellDelegate, IGuildSearchCellDelegate
{
    [Scene]
    GuildSearchCell _cell;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("GUILD"));
        _cell.Setup(this);
        _cell.UpdateData(GuildDetailPopup!.Guild);
        _cell.SetTapAction(null);
        SetupButton(PopupFooterButtonType.CLOSE);
        return base.CreatePopup(data);
    }

    public void OnTap(IGuildCellData data) { }

    public void OnPending(GuildSearchCellData data) => ExecuteGuildDetailPending(data);

    public void OnCancel(GuildSearchCellData data) => ExecuteGuildDetailCancel(data);
}
