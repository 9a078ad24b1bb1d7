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
                Main = response.main is { } main
                    ? new QuestTopButtonData
                    {
                        AssetId = main.asset_id,
                        Message = main.message,
                        Count = main.count,
                        IsEnable = true,
                    }
                    : null,
                EventScheduleList = [.. (response.event_schedule ?? []).Select(static row => Event(row, row.event_schedule_id))],
                Extra = Button(response.extra),
                Special = Special(response.special),
                Hunt = response.hunt is { } hunt ? Event(hunt, hunt.event_schedule_id) : null,
                Labyrinth = response.labyrinth is { } labyrinth ? Event(labyrinth, labyrinth.event_schedule_id) : null,
                Multi = Button(response.multi),
                Character = Button(response.character),
                DayOfWeek = Button(response.day_of_week),
            };

    static QuestTopButtonData? Button(ApiRecord? record) =>
        record?.As<QuestTopCharacterResponseData>() is not { } row
            ? null
            : new()
            {
                AssetId = row.asset_id,
                Message = row.message,
                Count = row.count,
                UnlockChapter = row.unlock_chapter,
                IsEnable = row.unlock_chapter < 1,
            };

    static QuestTopButtonData Event(ApiRecord row, string eventScheduleId)
    {
        var button = Button(row)!;
        button.EventScheduleId = eventScheduleId;
        button.Time = Works.EventScheduleDataManager.GetData(eventScheduleId)?.Term;
        return button;
    }

    static QuestTopButtonData? Special(QuestTopSpecialResponseData? row)
    {
        var button = Button(row);
        if (row?.time is { } time && DateUtils.WithIn(DateUtils.Now(), time.start, time.end))
            button!.Time = Term(time.start, time.end);
        return button;
    }
}
