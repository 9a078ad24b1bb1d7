namespace Velto;

/// <summary>One line for each condition.</summary>
public class QuestConditionInfoPopupView : QuestConditionInfoPopupViewBase
{
    [Scene]
    Label _questConditionInfoText,
        _questDayCountResetTime;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        if (QuestConditionInfoPopup!.StartCondition?.RestrictedQuestData is { } quest)
        {
            SetupConditionInfoText(quest);
            _questDayCountResetTime.Object.Active = quest.HasDayCountLimit;
            _questDayCountResetTime.Text = QuestCountTexts.ResetTime;
        }
        AddFooterButton(MainButton.ButtonType.GRAY, "CLOSE", ExecuteClosePopup);
        return base.CreatePopup(data);
    }

    void SetupConditionInfoText(IQuestData quest)
    {
        var lines = (quest.ConditionSet?.Conditions ?? []).Select(ConditionToDescription).Append(QuestCountRestrictionToDescription(quest));
        _questConditionInfoText.Text = string.Join('\n', lines.Where(static line => line != ""));
    }

    static string ConditionToDescription(IConditionData condition) =>
        condition switch
        {
            { ConditionType: ConditionType.POINT, PointType: ConditionPointType.RANK } => I18nHelper.Get(
                "QUEST_CONDITION_RANK_DESCRIPTION",
                condition.Min
            ),
            { ConditionType: ConditionType.TOTAL_POWER } => I18nHelper.Get("QUEST_CONDITION_TOTAL_POWER_DESCRIPTION", condition.TotalPower),
            _ => "",
        };

    static string QuestCountRestrictionToDescription(IQuestData quest) =>
        quest.HasCountLimit ? I18nHelper.Get("QUEST_CONDITION_COUNT_RESTRICTION_DESCRIPTION", QuestCountTexts.Remaining(quest)) : "";
}
