namespace Velto;

/// <summary>The ropes in use; the one that ends first stands on top.</summary>
public class GuildWarpMaterialActiveListPopupView : GuildWarpMaterialActiveListPopupViewBase
{
    [Scene]
    GuildListViewBase _listView;

    [Scene]
    Template<GuildWarpMaterialActiveCell> _listCellTemplate;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        _listView.Setup(GuildWarpMaterialActiveListPopup!.GuildWarpMaterialDataList, _listCellTemplate, target: null);
        _listView.SetEmptyMessage(I18nHelper.Get("GUILD_WARP_NONE"));
        SetupTitle(I18nHelper.Get("GUILD_WARP_NOW"));
        SetupButton(PopupFooterButtonType.CLOSE);
        return base.CreatePopup(data);
    }
}
