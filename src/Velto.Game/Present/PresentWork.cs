using static Velto.GameState;

namespace Velto;

/// <summary>The present box: its pages, and what was taken out.</summary>
public class PresentWork : BaseWork
{
    static readonly PresentTab[] ReloadedTabs = [PresentTab.TERM, PresentTab.NONE, PresentTab.HISTORY];

    static UserPresentDtoConverter Converter => Works.UserPresentDataManager.Converter;
    readonly Dictionary<PresentTab, IUserPresentTabData> _tabs = [];

    // The page of each tab that was loaded last.
    public IUserPresentTabData? NoneTermPresentTab => GetLastLoadedPresentTabData(PresentTab.NONE);
    public IUserPresentTabData? TermPresentTab => GetLastLoadedPresentTabData(PresentTab.TERM);
    public IUserPresentTabData? HistoryPresentTab => GetLastLoadedPresentTabData(PresentTab.HISTORY);

    public IUserOpenedPresentData? ProvidedPresent { get; private set; }
    public IUserOpenedPresentData? ProvidedPackagePresent { get; private set; }

    /// <summary>Shows everything. A new one each time, for the player to change.</summary>
    public PresentFilter DefaultFilter =>
        new()
        {
            Category = PresentCategory.ALL,
            Raritys = [Rarity.N, Rarity.R, Rarity.SR, Rarity.SSR],
            Attributes = [Attribute.FIRE, Attribute.WIND, Attribute.WATER, Attribute.EARTH, Attribute.LIGHT, Attribute.DARK],
            Positions = [WeaponPosition.ATTACK, WeaponPosition.DEFENSE, WeaponPosition.ACCESSORY, WeaponPosition.BIO],
        };

    public void Init(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        ProvidedPresent = ProvidedPackagePresent = null;
        _isInit = true;
        ExecuteReloadPresents(onSuccess, onFail, onMissionComplete);
    }

    public void ExecuteReloadPresents(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        List(
            [.. ReloadedTabs.Select(static tab => Converter.ConvertToPresentListQueriesDtoRequest(tab, 0, null))],
            onSuccess,
            onFail,
            onMissionComplete
        );

    public void ExecuteGetPresentList(
        PresentTab tab,
        int page,
        PresentFilter? filter,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) => List([Converter.ConvertToPresentListQueriesDtoRequest(tab, page, filter)], onSuccess, onFail, onMissionComplete);

    void List(PresentListQueriesDto[] queries, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        var (succeeded, failed) = Execute(StoreTabs, onSuccess, onFail);
        Calls.PresentUserApiConnection.ExecuteList(new PresentListRequestDto(queries, 0), succeeded, failed, onMissionComplete);
    }

    void StoreTabs()
    {
        foreach (var (tab, page) in Converter.ConvertPresentListResponse(User.presentList))
            _tabs[tab] = page;
    }

    public void ExecuteOpenPresent(
        PresentTab tab,
        PresentFilter? filter,
        string presentId,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        var (succeeded, failed) = Execute(
            () =>
            {
                ProvidedPresent = Converter.ConvertPresentOpenResponse(User.presentOpen);
                StoreTabs();
            },
            onSuccess,
            onFail
        );
        Calls.PresentUserApiConnection.ExecuteOpen(tab, filter, presentId, succeeded, failed, onMissionComplete);
    }

    public void ExecutePackageOpenPresent(
        PresentTab tab,
        PresentFilter? filter,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        var (succeeded, failed) = Execute(
            () =>
            {
                ProvidedPackagePresent = Converter.ConvertPresentOpenPackageResponse(User.presentOpenPackage);
                StoreTabs();
            },
            onSuccess,
            onFail
        );
        Calls.PresentUserApiConnection.ExecuteOpenPackage(tab, filter, succeeded, failed, onMissionComplete);
    }

    public IUserPresentTabData? GetLastLoadedPresentTabData(PresentTab tab) => _tabs.GetValueOrDefault(tab);

    public List<IUserPresentData> GetLastLoadedPresentListData(PresentTab tab) => GetLastLoadedPresentTabData(tab)?.Presents ?? [];
}
