namespace Velto;

[ApiRecord]
public sealed partial class QuestGroupMasterResponseDto
{
    public QuestGroupMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class QuestGroupMasterResponseData
{
    public string map_city_id;
    public string quest_group_id;
    public string type;
    public int order;
    public string title;
    public string asset_id;
    public string description;
    public QuestGroupQuestsMasterResponseData[] quests;
    public QuestGroupTermMasterResponseData term;
}

[ApiRecord]
public sealed partial class QuestGroupQuestsMasterResponseData
{
    public string category;
    public string id;
}

[ApiRecord]
public sealed partial class QuestGroupTermMasterResponseData
{
    public long start;
    public long end;
}
