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

    /// <summary>Shows all that was loaded of a tab.</summary>
    public void Show(IUserPresentTabData? tab)
    {
        HistoryPresents.Fill(tab?.Presents ?? []);
        CurrentPage = tab?.Page ?? 0;
        IsLoadComplete = tab is null or { IsComplete: true };
    }
}
