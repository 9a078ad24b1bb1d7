namespace Velto;

/// <summary>The conditions that are not met; when only strength is lacking, also the way to the party.</summary>
public class QuestConditionCautionPopupView : QuestConditionCautionPopupViewBase
{
    [Scene]
    Label _condtionContentsText;

    protected override async Routine CreatePopup(GenericPopupData? data)
    {
        var conditions = QuestConditionCautionPopup!.StartCondition?.UnsatisfiedCondition ?? [];
        _condtionContentsText.Text = GetCautionContentsText(conditions);
        SetupFooterButton(conditions is [{ ConditionType: ConditionType.TOTAL_POWER }]);
        _titleTemplate?.SetCautionTitle(data?.Title);
        SetupCloseButton();
    }

    void SetupFooterButton(bool isTotalPowerCaution)
    {
        if (isTotalPowerCaution)
            AddFooterChoice("CLOSE", "EDIT", Edit);
        else
            AddFooterButton(MainButton.ButtonType.GRAY, "CLOSE", ExecuteClosePopup);

        void Edit()
        {
            Popup!.IsCanceled = false;
            ExecuteGotoDeckView();
        }
    }

    static string GetCautionContentsText(IConditionData[] conditions)
    {
        var heading = I18nHelper.Get("ANGLE_SYMBOL", I18nHelper.Get("START_CONDITION"));
        return string.Join('\n', conditions.Select(Describe).Prepend(heading));

        static string Describe(IConditionData condition) =>
            condition switch
            {
                { ConditionType: ConditionType.TOTAL_POWER } => $"{I18nHelper.Get("TOTAL_POWER")}: {condition.TotalPower:N0}",
                { ConditionType: ConditionType.POINT, PointType: ConditionPointType.RANK } => I18nHelper.Get(
                    "RANK_CONDITION_ALERT",
                    condition.Min
                ),
                _ => "",
            };
    }
}
