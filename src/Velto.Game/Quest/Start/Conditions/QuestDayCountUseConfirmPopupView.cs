namespace Velto;

/// <summary>How many tries are left, this one included.</summary>
public class QuestDayCountUseConfirmPopupView : QuestDayCountUseConfirmPopupViewBase
{
    [Scene]
    Label _questDayCountNotificationText,
        _questDayCountResetTimeText;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        if (QuestDayCountUseConfirmPopup!.StartCondition?.RestrictedQuestData is not { } quest)
        {
            ExecuteClosePopup();
            return Routine.Done;
        }
        SetupText(QuestDayCountUseConfirmPopup.UserHuntData, quest);
        SetupFooterButton();
        return base.CreatePopup(data);
    }

    void SetupText(IUserHuntOutGameData? hunt, IQuestData quest)
    {
        if (hunt is not null)
            SetupDayCountCautionText(hunt.DailyCountLimit - hunt.DailyCount);
        else if (quest.HasDayCountLimit)
            SetupDayCountCautionText(QuestCountTexts.Remaining(quest));
        else if (quest.HasTotalCountLimit)
            SetupTotalCountCautionText(QuestCountTexts.Remaining(quest));
    }

    void SetupDayCountCautionText(int remainDayCount)
    {
        _questDayCountNotificationText.Text = I18nHelper.Get("QUEST_DAY_COUNT_CAUTION_NOTIFICATION", remainDayCount);
        _questDayCountResetTimeText.Text = QuestCountTexts.ResetTime;
    }

    void SetupTotalCountCautionText(int remainTotalCount)
    {
        _questDayCountNotificationText.Text = I18nHelper.Get("QUEST_DAY_COUNT_CAUTION_NOTIFICATION", remainTotalCount);
        _questDayCountResetTimeText.Object.Active = false;
    }

    void SetupFooterButton() => AddFooterChoice("CANCEL", "OK", ExecuteConfirmQuestDayCountUse);
}
