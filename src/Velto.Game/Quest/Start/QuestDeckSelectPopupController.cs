namespace Velto;

/// <summary>Keeps the choice of party and company, and lets only a party set out that is fit for the quest.</summary>
public class QuestDeckSelectPopupController : QuestDeckSelectPopupControllerBase
{
    static QuestWork Work => WorkManager.QuestWork;

    protected override void InitializeQuestDeckSelectPopup(QuestDeckSelectPopupViewModel viewModel)
    {
        base.InitializeQuestDeckSelectPopup(viewModel);
        viewModel.AutoMatchingType = Work.GetDefaultAutoMatchingState();
    }

    protected override void ChangeCurrentDeck(QuestDeckSelectPopupViewModel viewModel, bool toRight) =>
        viewModel.CurrentDeckIndex = GetNextDeckIndex(viewModel.CurrentDeckIndex, toRight ? 1 : -1);

    static int GetNextDeckIndex(int current, int offset)
    {
        var count = VeltoCommonSetting.deck.DECK_MAX_COUNT;
        return (current + offset + count) % count;
    }

    protected override void ChangeAutoMatchingType(QuestDeckSelectPopupViewModel viewModel, AutoMatchingType type)
    {
        viewModel.AutoMatchingType = type;
        if (viewModel.StartRequest is not { isTutorialQuest: true })
            Work.SaveAutoMatchingState(type);
        if (!Work.GetAutoMatchingInfoPopupHidden(type))
            ShowQuestAutoMatchingTypeConfirmPopup(type);
    }

    void ShowQuestAutoMatchingTypeConfirmPopup(AutoMatchingType type) =>
        QuestPopups.Show<QuestAutoMatchingTypeConfirmPopupViewModel>(Kernel, null, popup => popup.AutoMatchingType = type);

    protected override void ClosePopup(PopupViewModel viewModel)
    {
        var choice = (QuestDeckSelectPopupViewModel)viewModel;
        if (choice.IsCanceled)
            ClosePopupProcess(choice);
        else if (choice.CurrentDeck?.CharacterList.Any(static seat => !string.IsNullOrEmpty(seat?.CharacterId)) != true)
            ShowEmptyDeckCaution();
        else if (Work.CheckTotalPowerConditionForDeckIndex(choice.QuestData!, choice.CurrentDeckIndex) is { Length: > 0 } lacking)
            ShowQuestConditionCautionPopup(choice.QuestData!, lacking);
        else
            Confirm(choice);
    }

    void Confirm(QuestDeckSelectPopupViewModel choice)
    {
        Publish(
            new QuestStartDeckConfirmEvent
            {
                questData = choice.QuestData!,
                deckId = GameState.Works.UserDeckDataManager.GetDeckIdByIndex(choice.CurrentDeckIndex),
                battleId = choice.BattleId,
                autoMatchingType = choice.AutoMatchingType,
                startQuestRequest = choice.StartRequest!,
                joinType = choice.BattleJoinType,
                eventScheduleId = choice.EventScheduleData?.EventScheduleId ?? "",
            }
        );
        ClosePopupProcess(choice);
    }

    // Both cautions lead back here, where another party can be chosen.
    void ShowEmptyDeckCaution() =>
        PublishSimplePopup(
            static (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_CAUTION;
                data.Title = I18nHelper.Get("CAUTION");
                data.BodyText = I18nHelper.Get("QUEST_DECK_EMPTY");
                data.ButtonType = PopupFooterButtonType.CLOSE;
            },
            stashCurrentPopup: true
        );

    void ShowQuestConditionCautionPopup(IQuestData quest, IConditionData[] conditions) =>
        QuestPopups.Show<QuestConditionCautionPopupViewModel>(
            Kernel,
            "CAUTION",
            popup => popup.StartCondition = new() { RestrictedQuestData = quest, UnsatisfiedCondition = conditions }
        );
}
