namespace Velto;

[ApiRecord]
public sealed partial class QuestTopResponseDto
{
    public QuestTopMainResponseData main;
    public QuestTopEventScheduleResponseData[] event_schedule;
    public QuestTopExtraResponseData extra;
    public QuestTopSpecialResponseData special;
    public QuestTopHuntResponseData hunt;
    public QuestTopLabyrinthResponseData labyrinth;
    public QuestTopMultiResponseData multi;
    public QuestTopCharacterResponseData character;
    public QuestTopDayOfWeekResponseData day_of_week;
}

[ApiRecord]
public sealed partial class QuestTopMainResponseData
{
    public string asset_id;
    public string message;
    public int count;
}

[ApiRecord]
public sealed partial class QuestTopEventScheduleResponseData
{
    public string asset_id;
    public string message;
    public int unlock_chapter;
    public string event_schedule_id;
}

[ApiRecord]
public sealed partial class QuestTopExtraResponseData
{
    public string asset_id;
    public string message;
    public int unlock_chapter;
}

[ApiRecord]
public sealed partial class QuestTopSpecialResponseData
{
    public string asset_id;
    public string message;
    public QuestTopTimeResponseData time;
    public int unlock_chapter;
}

[ApiRecord]
public sealed partial class QuestTopTimeResponseData
{
    public long start;
    public long end;
}

[ApiRecord]
public sealed partial class QuestTopHuntResponseData
{
    public string asset_id;
    public string message;
    public int unlock_chapter;
    public string event_schedule_id;
}

[ApiRecord]
public sealed partial class QuestTopLabyrinthResponseData
{
    public string asset_id;
    public string message;
    public int unlock_chapter;
    public string event_schedule_id;
}

[ApiRecord]
public sealed partial class QuestTopMultiResponseData
{
    public string asset_id;
    public string message;
    public int unlock_chapter;
}

[ApiRecord]
public sealed partial class QuestTopCharacterResponseData
{
    public string asset_id;
    public string message;
    public int unlock_chapter;
    public int count;
}

[ApiRecord]
public sealed partial class QuestTopDayOfWeekResponseData
{
    public string asset_id;
    public string message;
    public int unlock_chapter;
}
