namespace Velto;

/// <inheritdoc cref="IQuestTopData"/>
public class QuestTopData : IQuestTopData
{
    public IQuestTopButtonData? Main { get; set; }
    public List<IQuestTopButtonData> EventScheduleList { get; set; } = [];
    public IQuestTopButtonData? Extra { get; set; }
    public IQuestTopButtonData? Special { get; set; }
    public IQuestTopButtonData? Hunt { get; set; }
    public IQuestTopButtonData? Labyrinth { get; set; }
    public IQuestTopButtonData? Multi { get; set; }
    public IQuestTopButtonData? Character { get; set; }
    public IQuestTopButtonData? DayOfWeek { get; set; }

    public IQuestTopButtonData? EventSchedule => EventScheduleList.GetSafeValue(0);

    public override string ToString() =>
        $"[QuestTopData: Main={Main}, EventSchedule={EventSchedule}, EventScheduleList={EventScheduleList}, "
        + $"Extra={Extra}, Special={Special}, Hunt={Hunt}, Labyrinth={Labyrinth}, Multi={Multi}, "
        + $"Character={Character}, DayOfWeek={DayOfWeek}]";
}
