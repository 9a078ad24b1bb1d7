namespace Velto;

/// <summary>One list of presents, loaded page by page.</summary>
[Family(Loader = "Present", Order = 3)]
public partial class PresentListViewModel : ViewModel
{
    public partial PresentTab TabType { get; set; }
    public partial int CurrentPage { get; set; }
    public partial bool IsLoadComplete { get; set; }

    [Bound]
    public partial bool IsTabSwitch { get; set; }

    [Bound]
    public partial PresentFilter? Filter { get; set; }

    [Bound]
    public partial ObservableList<IUserPresentData> Presents { get; }

    [Command]
    public partial void ExecuteReceivePresent(IUserPresentData arg);

    [Command]
    public partial void ExecuteRequestPresentListPage();

    [Command]
    public partial void ExecuteLoadPresentsList();

    /// <summary>Shows all that was loaded of a tab.</summary>
    public void Show(IUserPresentTabData? tab)
    {
        Presents.Fill(tab?.Presents ?? []);
        CurrentPage = tab?.Page ?? 0;
        IsLoadComplete = tab is null or { IsComplete: true };
        Filter = tab?.Filter;
    }
}
