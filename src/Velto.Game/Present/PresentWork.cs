using static Velto.GameState;

namespace Velto;

/// <summary>The present box: its pages, and what was taken out.</summary>
public class PresentWork : BaseWork
{
    static readonly PresentTab[] ReloadedTabs = [PresentTab.TERM, PresentTab.NONE, PresentTab.HISTORY];

    static UserPresentDtoConverter Converter => Works.UserPresentDataManager.Converter;
    readonly Dictionary<PresentTab, IUserPresentTabData> _tabs = [];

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
        _tabs.Clear();
        _isInit = true;
        ExecuteReloadPresents(onSuccess, onFail, onMissionComplete);
    }

    public void ExecuteReloadPresents(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        List(CreatePresentReloadRequest(0), null, onSuccess, onFail, onMissionComplete);

    /// <summary>The first page of every tab, chosen by that tab's own filter.</summary>
    public PresentListRequestDto CreatePresentReloadRequest(int sequence) =>
        new(
            [.. ReloadedTabs.Select(tab => Converter.ConvertToPresentListQueriesDtoRequest(tab, 0, _tabs.GetValueOrDefault(tab)?.Filter))],
            sequence
        );

    public void ExecuteGetPresentList(
        PresentTab tab,
        int page,
        PresentFilter? filter,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) => List(new([Converter.ConvertToPresentListQueriesDtoRequest(tab, page, filter)], 0), filter, onSuccess, onFail, onMissionComplete);

    void List(
        PresentListRequestDto request,
        PresentFilter? filter,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        Calls.PresentUserApiConnection.ExecuteList(
            request,
            () => ExecuteReloadAfterTask(filter, onSuccess),
            Begin(onFail),
            onMissionComplete
        );

    void ExecuteReloadAfterTask(PresentFilter? filter, Action? onSuccess) => Finish(() => StoreTabs(filter), onSuccess);

    void StoreTabs(PresentFilter? filter = null)
    {
        foreach (var page in Converter.ConvertPresentListResponse(User.presentList).Values)
            StorePresentTabData(page, filter);
    }

    /// <summary>The first page begins the tab anew, each later one is added to it.</summary>
    /// <param name="filter">What the page was chosen by; none when that hasn't changed.</param>
    public void StorePresentTabData(IUserPresentTabData tabData, PresentFilter? filter = null)
    {
        var known = _tabs.GetValueOrDefault(tabData.TabType);
        List<IUserPresentData> before = tabData.Page == 0 ? [] : known?.Presents ?? [];
        _tabs[tabData.TabType] = new UserPresentTabData
        {
            TabType = tabData.TabType,
            Page = tabData.Page,
            IsComplete = tabData.IsComplete,
            Filter = filter ?? known?.Filter ?? DefaultFilter,
            // A present that came meanwhile moves the others on, and one of them into two pages.
            Presents = [.. before.UnionBy(tabData.Presents, static present => present.PresentId)],
        };
    }

    public void ExecuteOpenPresent(string presentId, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.PresentUserApiConnection.ExecuteOpen(
            presentId,
            CreatePresentReloadRequest(1),
            () => ExecuteOpenPresentAfterTask(presentId, onSuccess),
            Begin(onFail),
            onMissionComplete
        );

    void ExecuteOpenPresentAfterTask(string presentId, Action? onSuccess) =>
        Finish(
            () =>
            {
                ProvidedPresent = Converter.ConvertPresentOpenResponse(User.presentOpen);
                IUserPresentTabData[] before = [.. _tabs.Values];
                StoreTabs();
                foreach (var tab in before.Where(static tab => tab.Presents.Count > VeltoConfig.PRESENT_PAGE_SIZE))
                    KeepLaterPages(tab, presentId);
            },
            onSuccess
        );

    // The answer brings first pages. Whoever has opened a present far below goes on there; of what he saw only this one is gone.
    void KeepLaterPages(IUserPresentTabData before, string openedId)
    {
        if (_tabs[before.TabType] is not { IsComplete: false } first)
            return;
        List<IUserPresentData> left =
        [
            .. first
                .Presents.Concat(before.Presents.Where(present => present.PresentId != openedId))
                .DistinctBy(static present => present.PresentId),
        ];
        _tabs[before.TabType] = new UserPresentTabData
        {
            TabType = before.TabType,
            Page = left.Count / VeltoConfig.PRESENT_PAGE_SIZE - 1, // only full ones: others have moved up into the last
            IsComplete = before.IsComplete,
            Filter = first.Filter,
            Presents = left,
        };
    }

    /// <summary>Opens all that the tab's filter lets through.</summary>
    public void ExecutePackageOpenPresent(PresentTab tab, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.PresentUserApiConnection.ExecuteOpenPackage(
            tab,
            _tabs.GetValueOrDefault(tab)?.Filter,
            CreatePresentReloadRequest(1),
            () => ExecutePackageOpenPresentAfterTask(onSuccess),
            Begin(onFail),
            onMissionComplete
        );

    void ExecutePackageOpenPresentAfterTask(Action? onSuccess) =>
        Finish(
            () =>
            {
                ProvidedPackagePresent = Converter.ConvertPresentOpenPackageResponse(User.presentOpenPackage);
                StoreTabs();
            },
            onSuccess
        );

    public IUserPresentTabData? GetLastLoadedPresentTabData(PresentTab tab) => _tabs.GetValueOrDefault(tab);

    public List<IUserPresentData> GetLastLoadedPresentListData(PresentTab tab) => GetLastLoadedPresentTabData(tab)?.Presents ?? [];
}
