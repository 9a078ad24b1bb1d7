namespace Velto;

/// <summary>Presents that were received before.</summary>
[Family(Loader = "Present", Order = 5)]
public partial class PresentHistoryPopupViewModel : GenericPopupViewModel
{
    [Bound]
    public partial bool Refresh { get; set; }
    public partial int CurrentPage { get; set; }
    public partial bool IsLoadComplete { get; set; }
    public partial ObservableList<IUserPresentData> HistoryPresents { get; }

    [Command]
    public partial void ExecuteRequestPresentHistoryListPage();

    [Command]
    public partial void ExecuteShowPresentHistoryDetailPopup(IReward arg);

    /// <summary>Adds a page of the box; none ends the list.</summary>
    public void Append(IUserPresentTabData? page)
    {
        IsLoadComplete = page.IsLast;
        if (page is null)
            return;
        foreach (var present in page.Presents ?? [])
            HistoryPresents.Add(present);
        CurrentPage = page.Page;
    }
}
