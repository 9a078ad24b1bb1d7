namespace Velto;

/// <summary>The list of presents that were taken out.</summary>
public class PresentHistoryPopupView : PresentHistoryPopupViewBase
{
    [Scene]
    PresentHistoryList _presentHistoryList;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        _presentHistoryList.Setup(ExecuteRequestPresentHistoryListPage, null, null, ExecuteShowPresentHistoryDetailPopup);
        _presentHistoryList.UpdateData(PresentHistoryPopup!.HistoryPresents);
        return base.CreatePopup(data);
    }

    protected override void RefreshChanged(bool value)
    {
        if (value)
            _presentHistoryList.Refresh();
    }
}
