using static Velto.GameState;

namespace Velto;

/// <summary>Leads from the wish to start a quest, past everything that is in the way or must be agreed to, into its story or battle.</summary>
/// <remarks>It keeps nothing: what has been agreed to travels with the start, and all checks run again after each answer.</remarks>
public class QuestService : QuestServiceBase
{
    QuestWork Work => WorkManager.QuestWork;

    protected override void QuestStartRequestEventHandler(QuestStartRequestEvent data)
    {
        // The way to a hunt needn't lead through its event.
        if (string.IsNullOrEmpty(data.eventScheduleId) && data.quest.BattleType == BattleType.HUNT)
            data.eventScheduleId = Works.EventScheduleDataManager.GetEventOfQuest(data.quest)?.EventScheduleId;
        CheckDeck(
            new()
            {
                questData = data.quest,
                startQuestRequest = data,
                eventScheduleData = Works.EventScheduleDataManager.GetData(data.eventScheduleId),
            }
        );
    }

    protected override void QuestStartConditionConfirmEventHandler(QuestStartConditionConfirmEvent eventData)
    {
        if (eventData.data is { startQuestRequest: not null, questData: not null } start)
            CheckDeck(start);
    }

    void CheckDeck(QuestStartConditionConfirmData start) =>
        Publish(new DeckSaveEvent { onComplete = () => CheckQuestStartCondition(start) });

    /// <summary>False when a popup has stopped the start.</summary>
    public bool CheckQuestStartCondition(QuestStartConditionConfirmData start)
    {
        if (ShowObstacle(start) || AskForConsent(start))
            return false;
        if (start.questData.Type == QuestType.ADV)
            Begin(start.startQuestRequest, new() { QuestData = start.questData });
        else
            ShowDeckSelectPopup(start);
        return true;
    }

    bool ShowObstacle(QuestStartConditionConfirmData start)
    {
        var quest = start.questData;
        var request = start.startQuestRequest;
        var pays = IsStaminaNormalRescue(request.battleJoinType);
        if (Openness.Of(quest) is { IsOpen: false } closed)
            QuestPopups.TellClosed(Kernel, quest.Title, closed);
        else if (Work.CheckUnsatisfiedQuestStartParamConditions(quest) is { Count: > 0 } lacking)
            ShowQuestConditionCautionPopup(quest, [.. lacking]);
        else if (pays && !quest.IsCountLimitSatisfied)
            ShowDayCountCautionPopup(start);
        else if (pays && Work.IsStaminaShort(quest, request.currentWaveIndex, request.battleJoinType))
            ShowStaminaShortPopup();
        else
            return false;
        return true;
    }

    bool AskForConsent(QuestStartConditionConfirmData start)
    {
        var quest = start.questData;
        var join = start.startQuestRequest.battleJoinType;
        var isCounted = (quest.HasCountLimit || quest.BattleType == BattleType.HUNT) && IsStaminaNormalRescue(join);
        var takesKey =
            quest.QuestKeyItem is not null && join == BattleJoinType.NORMAL && Work.GetKeyFreeData(quest) is not { IsKeyFreeTime: true };
        if (isCounted && !start.isDayCountConfirmed)
            ShowDayCountUseConfirmPopup(start);
        else if (takesKey && !start.isKeyUseConfirmed)
            ShowKeyUseConfirmPopup(start);
        else
            return false;
        return true;
    }

    /// <summary>Helping friends and one's guild costs neither stamina nor a try.</summary>
    public static bool IsStaminaNormalRescue(BattleJoinType type) =>
        type is not (BattleJoinType.FRIEND or BattleJoinType.GUILD or BattleJoinType.RECOMMEND_FRIEND or BattleJoinType.RECOMMEND_GUILD);

    // ---- popups

    void ShowQuestConditionCautionPopup(IQuestData quest, IConditionData[] conditions) =>
        QuestPopups.Show<QuestConditionCautionPopupViewModel>(
            Kernel,
            "CAUTION",
            popup => popup.StartCondition = new() { RestrictedQuestData = quest, UnsatisfiedCondition = conditions }
        );

    void ShowDayCountCautionPopup(QuestStartConditionConfirmData start) =>
        QuestPopups.Show<QuestDayCountCautionPopupViewModel>(
            Kernel,
            "CAUTION",
            popup => popup.StartCondition = new() { RestrictedQuestData = start.questData }
        );

    void ShowStaminaShortPopup() =>
        QuestPopups.Show<QuestStaminaShortPopupViewModel>(
            Kernel,
            "STAMINA_SHORT",
            popup => popup.HasRecoveryItem = Work.CheckHasRecoveryItem()
        );

    void ShowDayCountUseConfirmPopup(QuestStartConditionConfirmData start) =>
        QuestPopups.Show<QuestDayCountUseConfirmPopupViewModel>(
            Kernel,
            "CAUTION",
            popup =>
            {
                popup.StartCondition = new() { RestrictedQuestData = start.questData };
                popup.ConfirmData = start;
                if (HuntOf(start) is { HuntScheduleData: { } hunt } schedule)
                    popup.UserHuntData = Works.UserHuntOutGameDataManager.GetUserHuntOutGameData(
                        hunt.HuntScheduleId,
                        schedule.EventScheduleId
                    );
            }
        );

    static IEventScheduleData? HuntOf(QuestStartConditionConfirmData start) =>
        start is { questData.BattleType: BattleType.HUNT, eventScheduleData.HuntScheduleData: not null } ? start.eventScheduleData : null;

    void ShowKeyUseConfirmPopup(QuestStartConditionConfirmData start) =>
        QuestPopups.Show<QuestKeyUseConfirmPopupViewModel>(
            Kernel,
            "ITEM_USE_CONFIRM",
            popup =>
            {
                var key = start.questData.QuestKeyItem!;
                popup.KeyItem = new()
                {
                    Quantity = key.Quantity,
                    IsFreeable = key.IsFreeable,
                    KeyItemData = Work.GetKeyItem(key.ItemId)!,
                    UserKeyItemData = Work.GetUserKeyItem(key.ItemId),
                };
                popup.ConfirmData = start;
            }
        );

    void ShowDeckSelectPopup(QuestStartConditionConfirmData start) =>
        QuestPopups.Show<QuestDeckSelectPopupViewModel>(
            Kernel,
            "PARTY_SELECT",
            popup =>
            {
                var request = start.startQuestRequest;
                popup.Stamina = Work.GetUserCurrentStamina();
                popup.StartRequest = request;
                popup.QuestData = request.quest;
                popup.BattleId = request.battleId;
                popup.EventScheduleData = HuntOf(start);
                popup.ConsumeStamina = Works.UserQuestDataManager.GetConsumeStamina(
                    request.quest,
                    request.currentWaveIndex,
                    request.battleJoinType
                );
                OfferDecks(popup, request.quest);
                OfferMatching(popup, request);
            }
        );

    void OfferDecks(QuestDeckSelectPopupViewModel popup, IQuestData quest)
    {
        popup.IsXBoostTime = Work.IsBoosted(quest);
        foreach (var deck in Work.GetDecksFor(quest))
            popup.DeckDataList.Add(deck);
        popup.CurrentDeckIndex = Work.GetCurrentUserDeckIndex();
    }

    void OfferMatching(QuestDeckSelectPopupViewModel popup, QuestStartRequestEvent request)
    {
        var matching = request.quest.Matching();
        request.isTutorialQuest = matching != QuestMatching.LABYRINTH && LessonOf(request.quest.QuestId, request.battleId) is not null;
        var isAlone = request.isTutorialQuest || matching == QuestMatching.LABYRINTH;
        var isJoining = request.battleJoinType != BattleJoinType.NORMAL;
        request.isAutoMatchingDisable = isAlone || isJoining || matching != QuestMatching.CHOICE;
        popup.BattleJoinType = isAlone ? BattleJoinType.NORMAL : request.battleJoinType;
        popup.AutoMatchingType =
            isAlone ? AutoMatchingType.SOLO
            : isJoining ? AutoMatchingType.OPEN
            : matching.Grant(Work.GetDefaultAutoMatchingState());
    }

    /// <summary>What the quest has still to teach, if anything. A lesson is fought alone, so whoever comes to another's battle gets none there.</summary>
    TutorialProgress? LessonOf(string? questId, string? battleId) =>
        !string.IsNullOrEmpty(battleId) ? null
        : WorkManager.TutorialWork.IsAdditionalTutorialQuest(TutorialProgress.SKILL_FLASH, questId) ? TutorialProgress.SKILL_FLASH
        : WorkManager.TutorialWork.IsForceTutorialQuest(TutorialProgress.BATTLE2, questId) ? TutorialProgress.BATTLE2
        : null;

    protected override void QuestConditionInfoEventHandler(QuestConditionInfoEvent data) =>
        ShowQuestConditionInfoPopup(data.questData, data.onClosed);

    void ShowQuestConditionInfoPopup(IQuestData? questData, Action? onClosed)
    {
        if (Work.CheckHasConditionDescription(questData))
            QuestPopups.Show<QuestConditionInfoPopupViewModel>(
                Kernel,
                "START_CONDITION",
                popup => popup.StartCondition = new() { RestrictedQuestData = questData! },
                onClose: _ => onClosed?.Invoke()
            );
    }

    // ---- setting out

    protected override void QuestStartDeckConfirmEventHandler(QuestStartDeckConfirmEvent eventData)
    {
        if (eventData.startQuestRequest is not { } request)
            return;
        // A way that the player could not choose must not become his habit.
        if (!request.isAutoMatchingDisable)
            Work.SaveAutoMatchingState(eventData.autoMatchingType);
        Begin(
            request,
            new()
            {
                QuestData = eventData.questData,
                DeckId = eventData.deckId,
                BattleId = eventData.battleId,
                JoinType = eventData.joinType,
                AutoMatchingType = request.quest.Matching().Grant(eventData.autoMatchingType),
                EventScheduleId = eventData.eventScheduleId,
            }
        );
    }

    void Begin(QuestStartRequestEvent request, QuestStartSuccessData success)
    {
        request.callback?.Invoke(success);
        Publish(new ClearPopupEvent()); // all that has led here
        QuestStart(success);
    }

    void QuestStart(QuestStartSuccessData start)
    {
        if (start.QuestData is { Type: QuestType.ADV } story)
            MoveToADV(story.QuestId);
        else if (start.QuestData is { Type: QuestType.BATTLE } battle)
            MoveToIngame(
                battle.QuestId,
                start.DeckId,
                start.EventScheduleId,
                start.AutoMatchingType,
                start.BattleId,
                start.JoinType,
                battle.BattleType
            );
    }

    void MoveToADV(string questId)
    {
        Publish(new QuestShortcutEvent { type = ModalBehaviourType.CLOSE, saveState = false });
        Publish(
            new ContentChangeEvent
            {
                content = OutGameContentsType.ADV,
                nextSubContentData = new ADVInitSubContentData { advId = questId, onADVComplete = BackToMap },
            }
        );
    }

    void BackToMap()
    {
        Publish(
            new ContentChangeEvent
            {
                content = OutGameContentsType.Map,
                nextSubContentData = new TargetMapData { OpenQuestList = true },
            }
        );
        if (Work.GetLastTargetMapData() is { } target && Work.IsShortcutActive())
            Publish(new QuestShortcutEvent { type = ModalBehaviourType.OPEN, targetMapData = target });
    }

    void MoveToIngame(
        string questId,
        string? deckId,
        string? eventScheduleId,
        AutoMatchingType autoMatchingType,
        string? battleId,
        BattleJoinType joinType,
        BattleType battleType
    )
    {
        var settings = new InGameSceneSettings
        {
            QuestId = questId,
            BattleId = battleId,
            DeckId = deckId,
            MatchingType = autoMatchingType,
            JoinType = joinType,
            InGameType = Utility.GetInGameType(battleType),
            EventScheduleId = eventScheduleId,
        };
        Publish(
            new LoadingEvent
            {
                type = LoadingType.DOWNLOAD,
                withTips = true,
                tipsCategory = battleType switch
                {
                    BattleType.HUNT => TipsCategory.HUNT,
                    BattleType.LABYRINTH => TipsCategory.LABYRINTH,
                    _ => TipsCategory.BEFORE_BATTLE,
                },
                isGenericProgress = true,
                messageText = I18nHelper.Get("INGAME_READY_BATTLE"),
                onTransitionCompleted = () => CheckTutorialAndLoadInGameScene(settings, null),
            }
        );
    }

    void CheckTutorialAndLoadInGameScene(InGameSceneSettings settings, Action? onComplete)
    {
        if (LessonOf(settings.QuestId, settings.BattleId) is { } lesson)
        {
            settings.InGameType = InGameType.TUTORIAL;
            settings.TutorialProgress = lesson;
            settings.MatchingType = AutoMatchingType.SOLO;
            settings.IsRetireConfirm = false;
        }
        VeltoSceneManager.LoadInGameScene(settings, onComplete);
    }
}
