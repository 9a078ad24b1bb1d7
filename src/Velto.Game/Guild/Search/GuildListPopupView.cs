namespace Velto;

/// <summary>A list of guilds in a popup.</summary>
public class GuildListPopupView : GuildListPopupViewBase, IGuildCellDelegate, IGuildSearchCellDelegate
{
    [Scene]
    SceneObject _listContainer;

    [Scene]
    Template<GuildListViewBase> _listViewTemplate;

    [Scene]
    Template<GuildSearchCell> _listCellTemplate;

    GuildListViewBase? _listView;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        if (_listView == null)
            _listView = CreateListView(GuildListPopup!.GuildDataList);
        SetupButton(PopupFooterButtonType.CLOSE);
        return base.CreatePopup(data);
    }

    GuildListViewBase CreateListView(List<GuildSearchCellData>? guilds)
    {
        var list = _listViewTemplate.Create(_listContainer);
        list.Setup(guilds, _listCellTemplate, this);
        list.SetEmptyMessage(I18nHelper.Get("GUILD_LIST_NOT_FOUND"));
        return list;
    }

    public void OnTap(IGuildCellData data) => ExecuteShowGuildListDetail(data as GuildSearchCellData);

    public void OnPending(GuildSearchCellData data) => ExecuteGuildListPending(data);

    public void OnCancel(GuildSearchCellData data) => ExecuteGuildListCancel(data);
}
