namespace Velto;

[ApiRecord]
public sealed partial class QuestListRecommendResponseDto
{
    public QuestListRecommendNormalsResponseData[] normals;
    public QuestListRecommendEventsResponseData[] events;
}

[ApiRecord]
public sealed partial class QuestListRecommendNormalsResponseData
{
    public string battle_id;
    public int current_wave_index;
    public QuestListRecommendPartyResponseData[] party;
    public string quest_id;
    public string join_type;
}

[ApiRecord]
public sealed partial class QuestListRecommendPartyResponseData
{
    public QuestListRecommendCharacterResponseData character;
    public string name;
    public bool npc;
    public string user_id;
    public int total_power;
}

[ApiRecord]
public sealed partial class QuestListRecommendCharacterResponseData
{
    public string character_id;
    public int level;
    public int limit_break;
}

[ApiRecord]
public sealed partial class QuestListRecommendEventsResponseData
{
    public string battle_id;
    public int current_wave_index;
    public QuestListRecommendPartyResponseData[] party;
    public string quest_id;
    public string join_type;
}
