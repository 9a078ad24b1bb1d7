namespace Velto.OutGame.QuestShortcut;

/// <summary>Opens and closes the shortcut, leads from its buttons to their quests, and returns to the last list after a battle.</summary>
public class QuestShortcutController : BaseOutGameController
{
    static QuestWork QuestWork => WorkManager.QuestWork;
    static BannerWork BannerWork => WorkManager.BannerWork;
    static MapWork MapWork => WorkManager.MapWork;
    static ModuleLockWork ModuleLockWork => WorkManager.ModuleLockWork;
    QuestShortcutViewModel QuestShortCutVM => GetViewModel<QuestShortcutViewModel>()!;
    HeaderViewModel? HeaderVM => GetViewModel<HeaderViewModel>();

    protected override void OnLoadedOutGameScene(OutGameSceneSettings? settings)
    {
        OnEvent<QuestShortcutEvent>().Subscribe(QuestShortcutEventHandler).EndWith(this);
        OnEvent<QuestCloseEvent>().Subscribe(QuestCloseEventHandler).EndWith(this);
        OnEvent<EventCloseEvent>().Subscribe(EventCloseEventHandler).EndWith(this);
        OnEvent<EventChangeEventContentTypeEvent>().Subscribe(ChangeEventContentTypeEventHandler).EndWith(this);
        QuestShortCutVM.SelectQuest.Subscribe(SelectQuest).EndWith(this);
        QuestShortCutVM.StartQuestWithShortcut.Subscribe(StartQuestWithShortcut).EndWith(this);
        QuestShortCutVM.SwitchEnableHeader.Subscribe(SwitchEnableHeader).EndWith(this);
        QuestShortCutVM.ContentBack.Subscribe(ContentBack).EndWith(this);
        if (!BannerWork.IsInit)
            BannerWork.Init();
        if (!ModuleLockWork.IsInit)
            ModuleLockWork.Init();
        if (!MapWork.IsInit)
            MapWork.Init();
        if (QuestWork.GetLastTargetMapData() is { } target && QuestWork.IsShortcutActive())
            Open(target);
    }

    void QuestShortcutEventHandler(QuestShortcutEvent request)
    {
        if (request.type != ModalBehaviourType.CLOSE && !QuestShortCutVM.IsShow)
            QuestShortCutVM.IsHideCurrentHeader = HeaderVM?.IsHide ?? false;
        if (request.type == ModalBehaviourType.OPEN)
            Open(request.targetMapData);
        else if (request.type == ModalBehaviourType.TOGGLE && QuestShortCutVM.IsShow)
            ToggleClose();
        else if (request.type == ModalBehaviourType.TOGGLE)
            ToggleOpen();
        else if (QuestShortCutVM.IsShow)
            Close(request.saveState, request.headerResume);
    }

    // ---- opening

    public void Open(TargetMapData? targetMapData) =>
        Open(targetMapData is null ? ShowTop : () => SelectQuest(ResolveMapContentType(targetMapData.MapContentType), targetMapData));

    public void ToggleOpen() => Open(ShowTop);

    // It may have been closed with a list open; the back key would go on looking for that list.
    void ShowTop()
    {
        QuestShortCutVM.IsReload = false;
        HideHeader(true);
    }

    public void Open(Action? onComplete) => Run(Fetch(onComplete));

    async Routine Fetch(Action? onComplete)
    {
        QuestShortcutData data = null!;
        if (!await Call(Ask))
            return;
        GetViewModel<QuestShortcutBannerViewModel>()?.BannerDataList = data.bannerList;
        QuestShortCutVM.Data = data;
        QuestShortCutVM.IsShow = true;
        onComplete?.Invoke();

        void Ask(Action done, OnFail fail) =>
            QuestWork.ExecuteQuestShortcut(
                answer =>
                {
                    data = answer;
                    done();
                },
                fail,
                OnMissionComplete
            );
    }

    // ---- choosing

    public void SelectQuest(SelectQuestCommand cmd) => SelectQuest(cmd.Argument, null);

    public void SelectQuest(QuestShortcutType type, TargetMapData? targetMapData)
    {
        targetMapData ??= ResolveTargetMapEventData(type);
        if (type == QuestShortcutType.LABYRINTH)
            Goto(OutGameContentsType.LabyrinthMap, new TargetLabyrinthMapData { EventScheduleId = ResolveEventScheduleId(type) });
        else if (type == QuestShortcutType.MAIN)
            Goto(OutGameContentsType.Map, targetMapData);
        else
            OpenList(targetMapData);
    }

    void OpenList(TargetMapData target)
    {
        if (QuestUtils.IsTypeForEventList(target.MapContentType))
            Publish(new QuestRemoveContentViewEvent());
        else
            Publish(new EventRemoveContentViewEvent());
        QuestShortCutVM.IsReload = true;
        QuestWork.SaveShortcutActive(true);
        QuestWork.SaveTargetMapData(target);
        Publish(new QuestOpenEvent { TargetMapData = target });
    }

    public void Goto(OutGameContentsType type, ISubContentChangeData subContentData)
    {
        if (GetViewModel<OutGameViewModel>()?.CurrentContentsType == type)
        {
            ToggleClose();
            return;
        }
        QuestWork.SaveShortcutActive(false);
        Publish(
            new ContentChangeEvent
            {
                content = type,
                nextSubContentData = subContentData,
                loadingType = LoadingType.DOWNLOAD,
                isHideQuestShortcut = true,
            }
        );
    }

    public TargetMapEventData ResolveTargetMapEventData(QuestShortcutType type)
    {
        var (content, page) = type switch
        {
            QuestShortcutType.MAIN => (MapContentType.HISTORY, MapEventContentType.NONE),
            QuestShortcutType.EVENT => (MapContentType.EVENT, MapEventContentType.EVENT_LIST),
            QuestShortcutType.EXTRA => (MapContentType.EXTRA, MapEventContentType.EVENT_LIST),
            QuestShortcutType.SPECIAL => (MapContentType.SPECIAL, MapEventContentType.EVENT_LIST),
            QuestShortcutType.MULTI => (MapContentType.RECOMMEND, MapEventContentType.NONE),
            QuestShortcutType.DAY_OF_WEEK => (MapContentType.DAY_OF_WEEK, MapEventContentType.NONE),
            QuestShortcutType.CHARACTER => (MapContentType.CHARACTER, MapEventContentType.NONE),
            QuestShortcutType.HUNT => (MapContentType.HUNT, MapEventContentType.EVENT_TOP),
            _ => (MapContentType.QUEST, MapEventContentType.NONE),
        };
        return new(QuestWork.GetLastTargetMapData())
        {
            OpenQuestList = true,
            MapContentType = content,
            MapEventContentType = page,
            EventScheduleId = type == QuestShortcutType.HUNT ? ResolveEventScheduleId(type) : null,
        };
    }

    public static QuestShortcutType ResolveMapContentType(MapContentType type) =>
        type switch
        {
            MapContentType.EVENT => QuestShortcutType.EVENT,
            MapContentType.RECOMMEND => QuestShortcutType.MULTI,
            MapContentType.CHARACTER => QuestShortcutType.CHARACTER,
            MapContentType.DAY_OF_WEEK => QuestShortcutType.DAY_OF_WEEK,
            MapContentType.EXTRA => QuestShortcutType.EXTRA,
            MapContentType.SPECIAL => QuestShortcutType.SPECIAL,
            MapContentType.HUNT => QuestShortcutType.HUNT,
            _ => QuestShortcutType.MAIN,
        };

    public string ResolveEventScheduleId(QuestShortcutType type)
    {
        var top = QuestShortCutVM.Data?.questTopData;
        var button = type switch
        {
            QuestShortcutType.LABYRINTH => top?.Labyrinth,
            QuestShortcutType.HUNT => top?.Hunt,
            _ => null,
        };
        return button?.EventScheduleId ?? "";
    }

    public void StartQuestWithShortcut(StartQuestWithShortcutCommand cmd)
    {
        if (cmd.Argument is not QuestListItemData item)
            return;
        QuestWork.SaveShortcutActive(true);
        Publish(new QuestStartRequestEvent { quest = item.QuestData });
    }

    void ChangeEventContentTypeEventHandler(EventChangeEventContentTypeEvent change)
    {
        if (change.TargetMapData is { } target)
            QuestWork.SaveTargetMapData(target);
    }

    // ---- closing

    public void ContentBack(ContentBackCommand cmd)
    {
        if (!QuestShortCutVM.IsReload)
        {
            ToggleClose();
            return;
        }
        Publish(new EventContentBackEvent());
        Publish(new QuestContentBackEvent());
    }

    void QuestCloseEventHandler(QuestCloseEvent closed) => ReturnToTop();

    void EventCloseEventHandler(EventCloseEvent closed) => ReturnToTop();

    void ReturnToTop()
    {
        if (QuestShortCutVM.IsShow)
            QuestShortCutVM.IsReload = false;
    }

    public void ToggleClose() => Close(saveState: true, resumeHeader: true);

    public void Close(bool saveState, bool resumeHeader)
    {
        if (saveState)
            QuestWork.SaveShortcutActive(false);
        if (resumeHeader)
            HideHeader(QuestShortCutVM.IsHideCurrentHeader);
        QuestShortCutVM.IsHideCurrentHeader = false; // it was true of this opening only
        QuestShortCutVM.IsShow = false;
        Publish(new QuestRemoveContentViewEvent());
        Publish(new EventRemoveContentViewEvent());
    }

    public void SwitchEnableHeader(SwitchEnableHeaderCommand cmd) => HideHeader(!cmd.Argument);

    public void HideHeader(bool hide) => Publish(new HideHeaderEvent { IsHide = hide });
}
