namespace Velto;

/// <summary>Fetches the events, does what their pages ask for, and hands out the rewards of those that have ended.</summary>
public class EventController : EventControllerBase
{
    static EventTopWork Work => WorkManager.EventTopWork;

    public EventViewModel? Event => EventViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<QuestOpenEvent>().Subscribe(OpenQuestEvent);
        OnEvent<EventRemoveContentViewEvent>().Subscribe(_ => Event?.RemoveContentView = true);
        OnEvent<EventContentBackEvent>().Subscribe(BackQuestEvent);
    }

    // ---- opening and closing

    void OpenQuestEvent(QuestOpenEvent e)
    {
        if (e.TargetMapData is TargetMapEventData target && QuestUtils.IsTypeForEventList(target.MapContentType))
            StartRoutine(InitData(target));
    }

    void BackQuestEvent(EventContentBackEvent e) => Event?.ContentBack = true;

    async Routine InitData(TargetMapEventData eventData)
    {
        if (await Call((done, fail) => Work.Init(done, fail, OnMissionComplete)))
        {
            SetupData(eventData);
            return;
        }
        // The shortcut has made room for the pages, and must hear that they won't come.
        Event?.RemoveContentView = true;
        Publish(new EventCloseEvent());
    }

    // The view reads the list when it hears of the target.
    void SetupData(TargetMapEventData eventData)
    {
        Event?.EventTopDataList = Work.GetEventTopDataList(eventData.MapContentType);
        Event?.NextEventText = Work.GetNextEventText(eventData.MapContentType);
        Event?.TargetMapEventData = eventData;
    }

    protected override void IsOpenEvent(EventViewModel viewModel, EventCheckData checkData)
    {
        if (checkData.eventTopData?.EventScheduleData is { } schedule)
            checkData.onValidate?.Invoke(Work.CanOpenEvent(schedule, checkData.eventContentType));
    }

    protected override void ReloadEventView(EventViewModel viewModel, EventTopData data) =>
        ShowSimplePopup(
            "",
            I18nHelper.Get("EVENT_FINISHED_RELOAD"),
            SimplePopupType.SIMPLE_CAUTION,
            () =>
            {
                if (Work.CanOpenEvent(data.EventScheduleData, MapEventContentType.EVENT_TOP))
                    this.MoveToEvent(data.EventScheduleId);
                else
                    ReloadEventListData(viewModel);
            }
        );

    protected override void ReloadEventListData(EventViewModel viewModel)
    {
        if (viewModel.TargetMapEventData is not { } target)
            return;
        target.MapEventContentType = MapEventContentType.EVENT_LIST;
        Publish(new QuestOpenEvent { TargetMapData = target });
    }

    protected override void EventContentLoading(EventViewModel viewModel, bool loading) => this.PublishConnectingEvent(loading);

    protected override void CloseView(EventViewModel viewModel) => Publish(new EventCloseEvent());

    // ---- the ways on

    void Go(OutGameContentsType content, ISubContentChangeData? target = null) =>
        Publish(
            new ContentChangeEvent
            {
                content = content,
                nextSubContentData = target,
                isHideQuestShortcut = true,
            }
        );

    protected override void GotoTrophyView(EventViewModel viewModel, EventTopData data) =>
        Go(
            OutGameContentsType.Trophy,
            new TrophyContentData
            {
                contentChange = new()
                {
                    type = TrophyContentType.EVENT,
                    trophyGroupID = data.EventScheduleData.EventTrophyGroups.GetSafeValue(0)?.TrophyGroupId,
                },
            }
        );

    protected override void GotoExchangeView(EventViewModel viewModel, EventTopData data) =>
        Go(
            OutGameContentsType.Exchange,
            new ExchangeContentData
            {
                contentChange = new() { type = ExchangeContentType.EVENT, eventScheduleId = data.EventScheduleId },
            }
        );

    protected override void GotoEventGachaView(EventViewModel viewModel, EventTopData data) =>
        Go(OutGameContentsType.GachaDetail, new GachaDetailContentData { DisplayId = data.EventGachaSetGroupId ?? "" });

    protected override void GotoGuildView(EventViewModel viewModel, EventTopData data) => Go(OutGameContentsType.Guild);

    // ---- things to read

    protected override void ShowEventFeatureDetail(EventViewModel viewModel, EventTopFeaturedData data)
    {
        if (data.Featured.FeaturedCharacter is { } character)
            this.ShowInitialCharacterDetailPopup(character);
        else if (data.Featured.FeaturedWeapon is { } weapon)
            this.ShowInitialWeaponDetailPopup(weapon);
        else if (data.Featured.FeaturedItem is { } item)
            this.ShowItemDetailPopup(item.ItemId, ItemDetailPopupType.REWARD);
    }

    // Stored first: who ends the game over this page is not told again.
    protected override void ShowHowToPlay(EventViewModel viewModel, EventTopData data)
    {
        Work.SaveEventTopFirstOpenFlag(data.EventScheduleId, true);
        this.ShowNews(data.EventScheduleId, "", "", () => data.IsFirstOpened = true);
    }

    protected override void ShowHuntRankingPopup(EventViewModel viewModel, EventTopData data) =>
        ShowPage(data, "-ranking", "HUNT_RANKING_POPUP");

    protected override void ShowHuntRewardListPopup(EventViewModel viewModel, EventTopData data) =>
        ShowPage(data, "-reward", "HUNT_REWARDS_POPUP");

    protected override void ShowCollectiveRewardListPopup(EventViewModel viewModel, EventTopData data) =>
        ShowPage(data, "-reward", "GUILD_REWARD");

    void ShowPage(EventTopData data, string ending, string titleKey) =>
        this.ShowNews(data.EventScheduleId + ending, "", I18nHelper.Get(titleKey));

    // ---- quests

    protected override void StartEventQuest(EventViewModel viewModel, EventQuestData data)
    {
        if (data.QuestCellData is QuestListItemData cell)
            Publish(
                new QuestStartRequestEvent
                {
                    quest = cell.QuestData,
                    callback = _ => ComeBackTo(MapEventContentType.EVENT_QUEST_LIST, data.EventScheduleId),
                }
            );
    }

    protected override void StartHuntEventQuest(EventViewModel viewModel, EventTopData data)
    {
        if (data.QuestCellDataList.GetSafeValue(0) is QuestListItemData cell)
            Publish(
                new QuestStartRequestEvent
                {
                    quest = cell.QuestData,
                    eventScheduleId = data.EventScheduleId,
                    callback = _ => ComeBackTo(MapEventContentType.EVENT_TOP, data.EventScheduleId),
                }
            );
    }

    void ComeBackTo(MapEventContentType page, string eventScheduleId)
    {
        if (Event?.TargetMapEventData is not { } target)
            return;
        target.MapEventContentType = page;
        target.EventScheduleId = eventScheduleId;
        Publish(new EventChangeEventContentTypeEvent { TargetMapData = target });
    }

    protected override void ShowEventQuestConditionInfoPopup(EventViewModel viewModel, IQuestListCellData data)
    {
        if (data is QuestListItemData cell)
            Publish(new QuestConditionInfoEvent { questData = cell.QuestData });
    }

    // ---- rewards

    protected override void ShowHuntRewardPopup(EventViewModel viewModel, EventHuntRewardPopupData data) =>
        StartRoutine(ReceiveHuntRewards(data));

    // The hunt's page waits for the callback, so it also comes when the rewards did not.
    async Routine ReceiveHuntRewards(EventHuntRewardPopupData data)
    {
        var (isReceived, grade) = await Ask<HuntGrade>(
            (done, fail) => Work.ReceiveHuntRewards(data.EventTopData.EventScheduleId, done, fail, OnMissionComplete)
        );
        if (isReceived)
            _ShowHuntRewardPopup(data, grade);
        else
            data.Callback?.Invoke();
    }

    void _ShowHuntRewardPopup(EventHuntRewardPopupData data, HuntGrade grade) =>
        PopupRequests.PublishPopup<EventHuntRewardPopupViewModel>(
            Kernel,
            (popup, frame) =>
            {
                popup.Data = data.EventTopData;
                popup.FixedGrade = grade;
                frame.ButtonType = PopupFooterButtonType.OK;
            },
            onClose: (_, _) => data.Callback?.Invoke()
        );

    protected override void ChangeEventContent(EventViewModel viewModel, EventTopData? data)
    {
        if (data?.Type == EventType.COLLECTIVE)
            CheckCollectiveCondition(data);
    }

    // The page keeps the record from before the rewards were taken; the data manager knows better.
    void CheckCollectiveCondition(EventTopData data)
    {
        var works = GameState.Works;
        if (works.UserGuildDataManager.GetUserGuild() is null)
            ShowRecommendJoinGuildPopup(data);
        else if (
            works.UserEventAchievementDataManager.GetData(data.EventScheduleId) is { RewardProvided: false }
            && !works.EventScheduleDataManager.IsOpenEventWithTerm(data.EventScheduleData)
        )
            StartRoutine(ShowCollectiveReward(data));
    }

    void ShowRecommendJoinGuildPopup(EventTopData data) =>
        PublishSimplePopup(
            static (_, popup) =>
            {
                popup.BodyText = I18nHelper.Get("GUILD_RECOMMEND");
                popup.ButtonType = PopupFooterButtonType.CONFIRM_OK;
                popup.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
            },
            onClose: canceled =>
            {
                if (Event is not { } screen)
                    return;
                if (canceled)
                    ReloadEventListData(screen);
                else
                    GotoGuildView(screen, data);
            }
        );

    protected override void ShowCollectiveRewardPopup(EventViewModel viewModel, EventTopData data) =>
        StartRoutine(ShowCollectiveReward(data));

    async Routine ShowCollectiveReward(EventTopData data)
    {
        var (_, rewards) = await Ask<List<IReward>>(
            (done, fail) => Work.ReceiveCollectiveRewards(data.EventScheduleId, done, fail, OnMissionComplete)
        );
        if (rewards is not { Count: > 0 })
            return;
        PublishSimplePopup(
            (_, popup) =>
            {
                popup.Title = I18nHelper.Get("COLLECTIVE_REWARD_TITLE");
                popup.BodyText = I18nHelper.Get("COLLECTIVE_REWARD_RESULT", data.UserAchievementData?.TotalEventPoint ?? 0);
                popup.ButtonType = PopupFooterButtonType.OK;
            },
            onClose: _ => this.ShowEmblemRewardPopup(rewards.Find(static reward => reward.Emblem is not null), null)
        );
    }
}
