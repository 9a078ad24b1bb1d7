namespace Velto;

/// <summary>No tries are left; for a daily limit also when they come back.</summary>
public class QuestDayCountCautionPopupView : QuestDayCountCautionPopupViewBase
{
    [Scene]
    Label _questDayCountNotificationText,
        _questDayCountResetTimeText;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        if (QuestDayCountCautionPopup!.StartCondition?.RestrictedQuestData is not { HasCountLimit: true } quest)
        {
            ExecuteClosePopup();
            return Routine.Done;
        }
        if (quest.HasDayCountLimit)
            SetupDayCountCautionText();
        else
            SetupTotalCountCautionText();
        SetupFooterButton();
        return base.CreatePopup(data);
    }

    void SetupDayCountCautionText()
    {
        _questDayCountNotificationText.Text = I18nHelper.Get("QUEST_DAY_COUNT_CAUTION_BAN");
        _questDayCountResetTimeText.Text = QuestCountTexts.ResetTime;
    }

    void SetupTotalCountCautionText()
    {
        _questDayCountNotificationText.Text = I18nHelper.Get("QUEST_DAY_COUNT_CAUTION_BAN");
        _questDayCountResetTimeText.Object.Active = false;
    }

    void SetupFooterButton() => AddFooterButton(MainButton.ButtonType.GRAY, "CANCEL", ExecuteClosePopup);
}
