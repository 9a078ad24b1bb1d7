namespace Velto;

/// <summary>The two lists of presents, with and without a deadline.</summary>
[Family(Loader = "Present", Order = 2)]
public partial class PresentListContentViewModel : ViewModel
{
    public partial PresentListViewModel? TermPresents { get; set; }
    public partial PresentListViewModel? NoneTermPresent { get; set; }

    [Bound]
    public partial PresentTab CurrentListType { get; set; }

    [Bound]
    public partial bool IsRefresh { get; set; }

    [Command]
    public partial void ExecuteChangeListType(PresentTab arg);

    [Command]
    public partial void ExecuteReceivePackagePresent();

    [Command]
    public partial void ExecuteShowPresentRefinePopup();

    [Command]
    public partial void ExecuteShowPresentHistory();

    [Command]
    public partial void ExecuteSwitchInteractive(bool arg);

    [Command]
    public partial void ExecuteShowPresentDetailPopup(IReward arg);

    public PresentListViewModel? GetCurrentListTypePresents() =>
        CurrentListType switch
        {
            PresentTab.NONE => NoneTermPresent,
            PresentTab.TERM => TermPresents,
            _ => null,
        };

    public bool IsCurrentListTypePresentsEmpty() => GetCurrentListTypePresents() is not { Presents.Count: > 0 };
}
