namespace Velto;

/// <summary>The quest menu.</summary>
public interface IQuestTopData
{
    IQuestTopButtonData? Main { get; }
    List<IQuestTopButtonData> EventScheduleList { get; }
    IQuestTopButtonData? Extra { get; }
    IQuestTopButtonData? Special { get; }
    IQuestTopButtonData? Hunt { get; }
    IQuestTopButtonData? Labyrinth { get; }
    IQuestTopButtonData? Multi { get; }
    IQuestTopButtonData? Character { get; }
    IQuestTopButtonData? DayOfWeek { get; }
    IQuestTopButtonData? EventSchedule { get; }
}
