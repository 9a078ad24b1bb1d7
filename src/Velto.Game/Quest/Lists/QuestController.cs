namespace Velto;

/// <summary>Fills the list for the place that was asked for, and passes on the quest that is tapped.</summary>
public class QuestController : QuestControllerBase
{
    static QuestWork Work => WorkManager.QuestWork;

    bool _isInitialized;
    QuestViewModel? _vm;

    public QuestViewModel Quest => _vm ??= (QuestViewModel)Create();

    protected override void InitializeQuest(QuestViewModel viewModel)
    {
        base.InitializeQuest(viewModel);
        _vm = viewModel;
        if (_isInitialized)
            return;
        _isInitialized = true;
        SetupEvent();
    }

    protected virtual void SetupEvent()
    {
        OnEvent<QuestOpenEvent>().Subscribe(OpenQuestEvent);
        OnEvent<QuestRemoveContentViewEvent>().Subscribe(QuestRemoveContentViewEvent);
        OnEvent<QuestContentBackEvent>().Subscribe(BackQuestEvent);
    }

    // ---- opening and closing

    protected void OpenQuestEvent(QuestOpenEvent? eventData)
    {
        if (eventData?.TargetMapData is { } target)
            StartRoutine(ShowQuest(target));
    }

    protected async Routine ShowQuest(ITargetMapData targetMapData)
    {
        await Wait.Frame;
        Work.Init();
        switch (targetMapData.MapContentType)
        {
            case MapContentType.QUEST:
                Quest.LastOpenQuestId = Work.GetLastOpenQuestId();
                Quest.QuestDataList = Work.GetCityQuests(targetMapData.TargetCity);
                Quest.CityData = WorkManager.MapWork.GetCityDataById(targetMapData.TargetCity);
                break;
            case MapContentType.CHARACTER:
                Quest.QuestDataList = Work.GetCharacterQuests();
                Quest.CityData = new MapCityData
                {
                    Name = I18nHelper.Get("QUEST_TITLE_CHARACTER"),
                    AssetId = VeltoConfig.QUEST_CHARACTER_HEADER,
                };
                break;
            case MapContentType.DAY_OF_WEEK:
                var quests = GameState.Works.UserQuestDataManager.GetQuestListOfCategory(QuestCategory.DAY_OF_WEEK);
                Quest.QuestDataList = Work.GetQuestsOfGroupQuests(quests);
                Quest.CityData = new MapCityData { AssetId = VeltoConfig.QUEST_DAY_OF_WEEK_HEADER };
                break;
            case MapContentType.RECOMMEND when await LoadRecommendQuest():
                break;
            case MapContentType.RECOMMEND:
                ClickQuestBackButton(Quest); // whoever has made room for the list must hear that it won't come
                return;
            default:
                return;
        }
        // Last: the view reads the lists when it hears of the target.
        Quest.TargetMapEventData = targetMapData;
    }

    async Routine<bool> LoadRecommendQuest()
    {
        if (!await Call((done, fail) => Work.ExecuteQuestListRecommend(done, fail, OnMissionComplete)))
            return false;
        Quest.RecommendNormalQuestList = Work.RecommendNormalQuestCellList;
        Quest.RecommendEventQuestList = Work.RecommendEventQuestCellList;
        Quest.CityData = null;
        return true;
    }

    protected override void ReloadRecommendQuest(QuestViewModel viewModel) => StartRoutine(Reload(viewModel));

    // After a failure the old lists are shown again, which also gives the button back.
    async Routine Reload(QuestViewModel viewModel)
    {
        _ = await LoadRecommendQuest();
        viewModel.ReloadData = true;
    }

    protected void QuestRemoveContentViewEvent(QuestRemoveContentViewEvent eventData) => Quest.RemoveContentView = true;

    protected void BackQuestEvent(QuestContentBackEvent eventData) => Quest.ContentBack = true;

    protected override void ClickQuestBackButton(QuestViewModel viewModel) => Publish(new QuestCloseEvent());

    protected override void QuestContentLoading(QuestViewModel viewModel, bool loading) => this.PublishConnectingEvent(loading);

    // ---- taps

    protected override void StartQuest(QuestViewModel viewModel, IQuestListCellData cell)
    {
        if (cell is RecommendQuestCellData rescue)
            StartRecommendQuest(rescue);
        else if (cell is QuestListItemData quest)
            StartQuest(quest);
    }

    void StartQuest(QuestListItemData data) =>
        Publish(new QuestStartRequestEvent { quest = data.QuestData, callback = OnStartQuestSuccess });

    void StartRecommendQuest(RecommendQuestCellData data)
    {
        if (data.QuestRescueData is { } rescue)
            Publish(
                new QuestStartRequestEvent
                {
                    quest = rescue.QuestData,
                    battleId = rescue.BattleId,
                    battleJoinType = rescue.BattleJoinType,
                    currentWaveIndex = rescue.CurrentWaveIndex,
                }
            );
    }

    protected virtual void OnStartQuestSuccess(QuestStartSuccessData successData) { }

    protected override void ShowQuestConditionInfoPopup(QuestViewModel viewModel, IQuestListCellData cell)
    {
        if (cell is QuestListItemData { CellType: QuestListCellType.Battle } battle)
            Publish(new QuestConditionInfoEvent { questData = battle.QuestData });
    }

    protected override void MoveToEventGachaView(QuestViewModel viewModel, EventTopData data) =>
        Publish(
            new ContentChangeEvent
            {
                content = OutGameContentsType.GachaDetail,
                nextSubContentData = new GachaDetailContentData { DisplayId = data.EventGachaSetGroupId ?? "" },
            }
        );
}
