namespace Velto;

[ApiRecord]
public sealed partial class UserGetLabyrinthResponseDto
{
    public string event_schedule_id;
    public UserGetLabyrinthScoreDetailResponseData score_detail;
    public string latest_quest_id;
    public UserGetLabyrinthTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetLabyrinthScoreDetailResponseData
{
    public string quest_id;
    public int max_score;
}

[ApiRecord]
public sealed partial class UserGetLabyrinthTimeResponseData
{
    public long update;
    public long latest_quest_clear;
    public long last_animated;
}
