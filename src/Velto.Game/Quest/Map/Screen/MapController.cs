namespace Velto;

/// <summary>Decides where the map opens, moves it between world, region and town, and tells the player what a first clear has opened.</summary>
public class MapController : MapControllerBase
{
    const string ANNOUNCED = "success";

    static MapWork Work => WorkManager.MapWork;

    public MapViewModel? Map => MapViewModelManager.Last;
    ITargetMapData Target => Map!.TargetMapData!;

    /// <summary>While a town's quests lie over it, a blurred still stands in for the map.</summary>
    public bool VisibleBlurBackgroud
    {
        get => Map?.BgTexture is not null;
        set
        {
            if (!value)
                Map?.BgTexture = null;
            else if (!VisibleBlurBackgroud)
                Publish(new BlurBgCreateRequestEvent { isMainContentsOnly = true, callback = texture => Map?.BgTexture = texture });
        }
    }

    public override void Setup()
    {
        base.Setup();
        OnEvent<MapCloseQuestEvent>().Subscribe(QuestCloseEventHandler);
    }

    // ---- where it opens

    protected override async Routine OnLoadContent()
    {
        WorkManager.ModuleLockWork.Init();
        if (!await WorkManager.ModuleLockWork.WaitForIdle())
            return;
        Work.Init();
        if (!await Work.WaitForIdle() || Map is not { } map)
            return;
        var isFirstTime = TutorialView.Instance?.Tutorial?.Progress == TutorialProgress.QUEST_SELECT;
        map.MapDisplayData = Work.GetMapDisplayData(isFirstTime);
        var target = Work.ValidateTargetMapData(Complete(map.InitSubContentData as TargetMapData));
        if (target is null || isFirstTime)
            target = new() { TargetWorld = Work.GetMapWorldDisplayData(null)?.WorldData.MapWorldId };
        ChoosePlace(map, target);
        map.TargetMapData = target;
        SaveTargetMap(target);
        Work.DeleteQuestDrivenData();
    }

    static TargetMapData? Complete(TargetMapData? entry)
    {
        if (entry is null)
            return Work.GetLastMapData();
        var followsLastQuest = entry.MapContentType == MapContentType.HISTORY && Work.HasNewOpenCity();
        var last = followsLastQuest ? PlaceOfLastQuest() : Work.GetLastMapData();
        // Another world has none of the last visit's regions and towns.
        var leavesWorld = !string.IsNullOrEmpty(entry.TargetWorld) && entry.TargetWorld != last?.TargetWorld;
        return Work.MargeTargetMapData(entry, leavesWorld ? null : last);
    }

    // The last quest is a battle. Where a story has opened the town, that battle may have been anywhere.
    static TargetMapData? PlaceOfLastQuest()
    {
        var battle = WorkManager.MapDataManager.GetTargetMapDataByQuestId(Work.GetLastQuestId());
        var story = WorkManager.MapDataManager.GetTargetMapDataByQuestId(WorkManager.UserQuestDataManager.GetLatestMainQuestId());
        return HasNews(battle) || !HasNews(story) ? battle : story;

        static bool HasNews(TargetMapData? place) => Work.GetMapRegionDisplayData(place?.TargetRegion) is { HasNewOpenCity: true };
    }

    /// <summary>A world or region that has just opened goes before the place that was asked for.</summary>
    static void ChoosePlace(MapViewModel map, TargetMapData target)
    {
        var world = Work.GetMapWorldDisplayData(Work.HasNewOpenWorld() ? Work.GetNewOpenWorldId() : target.TargetWorld);
        map.WorldDisplayData = world;
        target.TargetWorld = world?.WorldData.MapWorldId;
        if (Work.HasNewOpenWorld() || world?.NextWorldRegion is { IsNewOpen: true })
        {
            target.TargetRegion = world?.NextWorldRegion?.RegionData.MapRegionId;
            target.TargetCity = null;
        }
        map.RegionDisplayData = Work.GetMapRegionDisplayData(target.TargetRegion);
        if (map.RegionDisplayData is null)
            target.TargetRegion = null;
    }

    protected override void CompleteInitializeMapAnimation(MapViewModel viewModel)
    {
        if (Target.OpenQuestList && Map!.RegionDisplayData is not { HasNewOpenCity: true })
            OpenAtArrival(Map);
        Work.OpendRegionData(Target.TargetRegion);
        Map!.MapDisplayData!.IsTodayFirst = false;
        StartRoutine(_CompleteInitializeMapAnimation());
    }

    void OpenAtArrival(MapViewModel map)
    {
        var type = Target.MapContentType;
        if (type == MapContentType.QUEST && !string.IsNullOrEmpty(Target.TargetCity))
            ShowCityQuest(map, Target.TargetCity);
        else if (QuestUtils.IsTypeForEventList(type))
            _ShowEventList();
        else if (type == MapContentType.CHARACTER)
            ShowCharacterQuest(map);
        else if (type == MapContentType.RECOMMEND)
            ShowRecommend(map);
    }

    // ---- moving

    public void SaveTargetMap(ITargetMapData target) => Work.SetLatestMapData(target);

    protected override void ChangeTargetMap(MapViewModel viewModel, ITargetMapData target)
    {
        if (target.TargetRegion is not null)
            Map!.RegionDisplayData = Work.GetMapRegionDisplayData(target.TargetRegion);
        else
            Map!.WorldDisplayData = Work.GetMapWorldDisplayData(target.TargetWorld);
        Map.TargetMapData = target;
        SaveTargetMap(target);
    }

    protected override void ChangeWorld(MapViewModel viewModel, ITargetMapData target)
    {
        SaveTargetMap(target);
        this.MoveToQuest(target.TargetWorld);
    }

    protected override void ContentBack(ContentViewModel viewModel)
    {
        if (Map is not { TargetMapData: { } target, IsMapAnimationPlaying: false } map)
            return;
        base.ContentBack(viewModel);
        // The target doesn't tell whether a list is open: it names the last town also when the map has only come back to its region.
        if (!VisibleBlurBackgroud)
        {
            if (string.IsNullOrEmpty(target.TargetRegion))
                BackToHome();
            else
                ChangeTargetMap(map, new TargetMapData(target.TargetWorld!, MapContentType.QUEST));
        }
        Publish(new MapContentBackEvent());
    }

    protected override void MapAnimationPlaying(MapViewModel viewModel, bool isPlaying)
    {
        if (Map is not { } map)
            return;
        map.IsMapAnimationPlaying = isPlaying;
        if (isPlaying || string.IsNullOrEmpty(Target.TargetRegion) || map.RegionDisplayData?.NextRegionCity is null)
            return;
        map.MapDisplayData!.IsTodayFirstLastestRegion = false;
        Work.UpdateLastLastesRegionAccessDate();
    }

    protected override void VisibleLoading(MapViewModel viewModel, bool isVisible) => this.PublishConnectingEvent(isVisible);

    // ---- lists over the map

    protected override void ShowCityQuest(MapViewModel viewModel, string cityId)
    {
        VisibleBlurBackgroud = true;
        Target.MapContentType = MapContentType.QUEST;
        Target.TargetCity = cityId;
        Publish(new MapOpenQuestEvent { TargetMapData = Target });
        SaveTargetMap(Target);
    }

    protected override void ShowEventList(MapViewModel viewModel)
    {
        if (viewModel.MapDisplayData?.eventDisplayData is { IsGuerrilla: true })
        {
            this.ShowQuestShortcut(null); // what the "!" calls to stands under "Special" there
            return;
        }
        Target.MapContentType = MapContentType.EVENT;
        Map!.TargetMapData = new TargetMapEventData(Target) { MapEventContentType = MapEventContentType.EVENT_LIST };
        _ShowEventList();
    }

    void _ShowEventList() => ShowInShortcut(Target.MapContentType);

    protected override void ShowRecommend(MapViewModel viewModel) => ShowInShortcut(MapContentType.RECOMMEND);

    protected override void ShowCharacterQuest(MapViewModel viewModel) => ShowInShortcut(MapContentType.CHARACTER);

    // The shortcut has these lists, and returns to them after a battle. If the map remembered them too, "Main story" would lead there.
    void ShowInShortcut(MapContentType type)
    {
        var page = Target as TargetMapEventData;
        var list = new TargetMapEventData(Target)
        {
            MapContentType = type,
            MapEventContentType = page?.MapEventContentType ?? MapEventContentType.EVENT_LIST,
            EventScheduleId = page?.EventScheduleId,
        };
        Publish(new MapOpenQuestEvent { TargetMapData = list });
        this.ShowQuestShortcut(list);
        ReturnToMap();
    }

    void QuestCloseEventHandler(MapCloseQuestEvent closed) => ReturnToMap();

    void ReturnToMap()
    {
        VisibleBlurBackgroud = false;
        Target.TargetCity = null;
        Target.MapContentType = MapContentType.QUEST;
        SaveTargetMap(Target);
    }

    // ---- news

    protected override void OpenedWorldRegion(MapViewModel viewModel, OpenedWorldRegionData opened) =>
        Announce(
            "MAP_OPENED_REGION_TITLE",
            "MAP_OPENED_REGION_BODY",
            opened.MapConditionalRegionData.RegionData.Name,
            () => opened.Callback?.Invoke(ANNOUNCED)
        );

    protected override void OpenedRegionCity(MapViewModel viewModel, OpenedRegionCityData opened) =>
        Announce(
            "MAP_OPENED_CITY_TITLE",
            "MAP_OPENED_CITY_BODY",
            opened.MapConditionalCityData.CityData.Name,
            () => opened.Callback?.Invoke(ANNOUNCED)
        );

    async Routine _CompleteInitializeMapAnimation()
    {
        var features = Work.GetModuleUnLockData();
        Work.ReadModuleUnLock();
        await Answer.To(done => ShowModuleUnlock(features, done));
        if (Work.IsShowReviewPopup && VeltoConfig.PLATFORM_STORE_URL != "")
            await Answer.To(ShowReviewPopup);
        Work.ReadReviewPopup();
        if (!Work.IsAllMainQuestClearSession)
            return;
        Work.ReadAllMainQuestClearSession();
        await Answer.To(ShowAllMainQuestClearPopup);
    }

    public void ShowModuleUnlock(ModuleUnLockData? data, Action? callback)
    {
        var keys = new Queue<string>((data?.ModuleUnLock ?? []).Select(NameKeyOf).OfType<string>());
        ShowNext();

        void ShowNext()
        {
            if (keys.TryDequeue(out var key))
                Announce("MODULE_UNLOCK_TITLE", "MODULE_UNLOCK_BODY", I18nHelper.Get(key), ShowNext, PlaceOf(key));
            else
                callback?.Invoke();
        }
    }

    static string PlaceOf(string key) => I18nHelper.Get(key == "QUEST_TITLE_CHARACTER" ? "FOOTER_QUEST" : "CULTIVATION_MENU");

    static string? NameKeyOf(ModuleLockDefine.Target feature)
    {
        var key = feature switch
        {
            ModuleLockDefine.Target.WEAPON_LIMIT_BREAK => "LIMIT_BREAK",
            ModuleLockDefine.Target.EVOLUTION => "WEAPON_EVOLUTION",
            ModuleLockDefine.Target.CHARACTER_LIMIT_BREAK => "CHARA_LIMIT_BREAK",
            ModuleLockDefine.Target.CHARACTER_QUEST => "QUEST_TITLE_CHARACTER",
            _ => null,
        };
        if (key is null)
            Log.Error($"{feature} is unsupported");
        return key;
    }

    public void ShowReviewPopup(Action? callback) =>
        Tell(
            static data =>
            {
                data.Title = I18nHelper.Get("APP_REVIEW_POPUP_TITLE");
                data.BodyText = I18nHelper.Get("APP_REVIEW_POPUP_BODY");
                data.ButtonType = PopupFooterButtonType.CONFIRM_OK;
            },
            isCanceled =>
            {
                if (!isCanceled)
                    Screen.OpenInBrowser(VeltoConfig.PLATFORM_STORE_URL);
                callback?.Invoke();
            }
        );

    public void ShowAllMainQuestClearPopup(Action? callback) =>
        Tell(
            static data =>
            {
                data.Title = I18nHelper.Get("ALL_MAIN_QUEST_CLEAR_POPUP_TITLE");
                data.BodyText = I18nHelper.Get("ALL_MAIN_QUEST_CLEAR_POPUP_BODY");
                data.ButtonType = PopupFooterButtonType.OK;
            },
            _ => callback?.Invoke()
        );

    void Announce(string titleKey, string bodyKey, string name, Action onClosed, string place = "") =>
        Tell(
            data =>
            {
                data.Title = I18nHelper.Get(titleKey);
                data.BodyText = string.Format(I18nHelper.Get(bodyKey), name, place);
                data.ButtonType = PopupFooterButtonType.OK;
                data.SimplePopupType = SimplePopupType.SIMPLE_TITLE;
            },
            _ => onClosed()
        );

    /// <summary>News come in the middle of whatever the player does, and the map stands still until they are read.</summary>
    void Tell(Action<SimplePopupData> fill, Action<bool> onClosed) =>
        PublishSimplePopup(
            (popup, data) =>
            {
                popup.IsAlert = true; // on the stack the next popup could take their place, or they that of his own
                fill(data);
            },
            onClose: onClosed
        );
}
