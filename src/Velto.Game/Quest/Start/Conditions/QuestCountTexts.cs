namespace Velto;

/// <summary>What the popups say alike of a quest that can be played only so often.</summary>
static class QuestCountTexts
{
    public static string ResetTime
    {
        get
        {
            var tomorrow = DateUtils.ToServerDateTime(DateUtils.Now()).AddDays(1);
            return I18nHelper.Get("QUEST_DAY_COUNT_RESET_TIME", DateTimeStringUtils.GetShortTimeString(DateUtils.GetDayStart(tomorrow)));
        }
    }

    /// <summary>A daily limit is told before a total one.</summary>
    public static int Remaining(IQuestData quest) =>
        quest.HasDayCountLimit ? quest.DayCountLimit - quest.DayCount : quest.TotalCountLimit - quest.TotalCount;
}
