using static Velto.GameState;

namespace Velto;

/// <summary>Makes the buttons of the entrance to all quests.</summary>
public class QuestTopDtoConverter
{
    public IQuestTopData ConvertQuestTopResponse(QuestTopResponseDto? response) =>
        response is null
            ? new QuestTopData()
            : new QuestTopData
            {
                Main = ConvertQuestTopMainResponse(response.main),
                EventScheduleList = ConvertQuestTopEventScheduleResponse(response.event_schedule),
                Extra = ConvertQuestTopExtraResponse(response.extra),
                Special = ConvertQuestTopSpecialResponse(response.special),
                Hunt = ConvertQuestTopHuntResponse(response.hunt),
                Labyrinth = ConvertQuestTopLabyrinthResponse(response.labyrinth),
                Multi = ConvertQuestTopMultiResponse(response.multi),
                Character = ConvertQuestTopCharacterResponse(response.character),
                DayOfWeek = ConvertQuestTopDayOfWeekResponse(response.day_of_week),
            };

    /// <summary>The main story is open to everybody.</summary>
    public QuestTopButtonData? ConvertQuestTopMainResponse(QuestTopMainResponseData? row) => Button(row);

    public List<IQuestTopButtonData> ConvertQuestTopEventScheduleResponse(QuestTopEventScheduleResponseData[]? rows) =>
        [.. (rows ?? []).Select(static row => EventButton(row, row.event_schedule_id))];

    public QuestTopButtonData? ConvertQuestTopExtraResponse(QuestTopExtraResponseData? row) => Button(row);

    /// <summary>With its term only while that runs.</summary>
    public QuestTopButtonData? ConvertQuestTopSpecialResponse(QuestTopSpecialResponseData? row)
    {
        var button = Button(row);
        if (row?.time is { } time && DateUtils.WithIn(DateUtils.Now(), time.start, time.end))
            button!.Time = Term(time.start, time.end);
        return button;
    }

    public QuestTopButtonData? ConvertQuestTopHuntResponse(QuestTopHuntResponseData? row) =>
        row is null ? null : EventButton(row, row.event_schedule_id);

    public QuestTopButtonData? ConvertQuestTopLabyrinthResponse(QuestTopLabyrinthResponseData? row)
    {
        var button = Button(row);
        button?.EventScheduleId = row!.event_schedule_id;
        return button;
    }

    public QuestTopButtonData? ConvertQuestTopMultiResponse(QuestTopMultiResponseData? row) => Button(row);

    public QuestTopButtonData? ConvertQuestTopCharacterResponse(QuestTopCharacterResponseData? row) => Button(row);

    public QuestTopButtonData? ConvertQuestTopDayOfWeekResponse(QuestTopDayOfWeekResponseData? row) => Button(row);

    public static bool IsButtonEnable(int unlockChapter) => unlockChapter < 1;

    /// <summary>All buttons have the same members; one that a record lacks stays 0.</summary>
    static QuestTopButtonData? Button(ApiRecord? record) =>
        record?.As<QuestTopCharacterResponseData>() is not { } row
            ? null
            : new()
            {
                AssetId = row.asset_id,
                Message = row.message,
                Count = row.count,
                UnlockChapter = row.unlock_chapter,
                IsEnable = IsButtonEnable(row.unlock_chapter),
            };

    static QuestTopButtonData EventButton(ApiRecord row, string eventScheduleId)
    {
        var button = Button(row)!;
        button.EventScheduleId = eventScheduleId;
        button.Time = Works.EventScheduleDataManager.GetData(eventScheduleId)?.Term;
        return button;
    }
}
