namespace Velto;

/// <summary>All ropes, and what the guild has to pay with.</summary>
public class GuildWarpMaterialListPopupView : GuildWarpMaterialListPopupViewBase, IGuildCellDelegate, IGuildWarpMaterialCellDelegate
{
    [Scene]
    SceneObject _goldContainer;

    [Scene]
    GuildListViewBase _listView;

    [Scene]
    Template<GuildWarpMaterialCell> _listCellTemplate;

    LabeledNumber? _gold;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        _listView.Setup(GuildWarpMaterialListPopup!.GuildWarpMaterialDataList, _listCellTemplate, this);
        _listView.SetEmptyMessage("");
        ShowGold();
        SetupButton(PopupFooterButtonType.CLOSE);
        return base.CreatePopup(data);
    }

    protected override void GuildWarpMaterialDataListChanged(List<GuildWarpMaterialCellData>? materials)
    {
        if (materials is not { Count: > 0 })
            return;
        _listView.UpdateData(materials);
        _listView.ReloadData();
        ShowGold(); // one of them may have been paid for
    }

    void ShowGold()
    {
        _gold =
            _gold.Live ?? CommonUIFactory.Instance.CreateSmallLabeledNumber(_goldContainer, I18nHelper.Get("GUILD_GOLD"), LabelType.GOLD);
        _gold.SetNumber(GameState.Works.UserGuildDataManager.GetUserGuildGold());
    }

    public void OnTap(IGuildCellData data) { }

    public void OnActivate(GuildWarpMaterialCellData data) => ExecuteGuildActivateWarpMaterial(data);
}
