namespace Velto;

/// <summary>One of the two lists of presents.</summary>
public class PresentListView : PresentListViewBase
{
    [Scene]
    PresentList _list;

    public PresentTab TabType => PresentList!.TabType;

    public void Setup(Action<VeltoFlick.FlickDirection> onListFlicked, Action<IReward> onShowPresentDetailPopup) =>
        _list.Setup(ExecuteRequestPresentListPage, Receive, onListFlicked, onShowPresentDetailPopup);

    protected override void Bind()
    {
        _list.UpdateData(PresentList!.Presents);
        base.Bind();
    }

    void Receive(string presentId)
    {
        if (PresentList!.Presents.FirstOrDefault(present => present.PresentId == presentId) is { } present)
            ExecuteReceivePresent(present);
    }

    protected override void PresentsOnAdd(IUserPresentData item) => _list.Refresh();

    protected override void PresentsOnRemove(IUserPresentData item) => _list.Refresh();

    // Who has filtered all of them away must not believe that they are gone.
    protected override void FilterChanged(PresentFilter? value) =>
        _list.SetEmptyText(I18nHelper.Get(value is { Category: not PresentCategory.ALL } ? "LIST_NOTHING_MATCHES" : "PRESENT_EMPTY"));

    protected override void IsTabSwitchChanged(bool value)
    {
        if (value)
            ExecuteLoadPresentsList();
    }
}
