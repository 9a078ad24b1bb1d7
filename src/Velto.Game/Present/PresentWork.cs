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
        List(CreatePresentReloadRequest(0), onSuccess, onFail, onMissionComplete);

    /// <summary>The first page of every tab.</summary>
    public PresentListRequestDto CreatePresentReloadRequest(int sequence) =>
        new([.. ReloadedTabs.Select(static tab => Converter.ConvertToPresentListQueriesDtoRequest(tab, 0, null))], sequence);

    public void ExecuteGetPresentList(
        PresentTab tab,
        int page,
        PresentFilter? filter,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) => List(new([Converter.ConvertToPresentListQueriesDtoRequest(tab, page, filter)], 0), onSuccess, onFail, onMissionComplete);

    void List(PresentListRequestDto request, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.PresentUserApiConnection.ExecuteList(request, () => ExecuteReloadAfterTask(onSuccess), Begin(onFail), onMissionComplete);

    void ExecuteReloadAfterTask(Action? onSuccess) => Finish(StoreTabs, onSuccess);

    void StoreTabs()
    {
        foreach (var page in Converter.ConvertPresentListResponse(User.presentList).Values)
            StorePresentTabData(page);
    }

    /// <param name="filter">A tab keeps its last page, whatever that was filtered by.</param>
    public void StorePresentTabData(IUserPresentTabData tabData, PresentFilter? filter = null) => _tabs[tabData.TabType] = tabData;

    public void ExecuteOpenPresent(
        PresentTab tab,
        PresentFilter? filter,
        string presentId,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        Calls.PresentUserApiConnection.ExecuteOpen(
            tab,
            filter,
            presentId,
            () => ExecuteOpenPresentAfterTask(onSuccess),
            Begin(onFail),
            onMissionComplete
        );

    void ExecuteOpenPresentAfterTask(Action? onSuccess) =>
        Finish(
            () =>
            {
                ProvidedPresent = Converter.ConvertPresentOpenResponse(User.presentOpen);
                StoreTabs();
            },
            onSuccess
        );

    public void ExecutePackageOpenPresent(
        PresentTab tab,
        PresentFilter? filter,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        Calls.PresentUserApiConnection.ExecuteOpenPackage(
            tab,
            filter,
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
