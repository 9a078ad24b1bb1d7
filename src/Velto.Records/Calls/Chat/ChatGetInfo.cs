namespace Velto;

[ApiRecord]
public sealed partial class ChatGetInfoResponseDto
{
    public ChatGetInfoListResponseData[] list;
}

[ApiRecord]
public sealed partial class ChatGetInfoListResponseData
{
    public string member_user_id;
    public string name;
    public string status;
    public int rank;
    public string comment;
    public ChatGetInfoTimeResponseData time;
    public ChatGetInfoLeaderCharacterResponseData leader_character;
    public int total_power;
}

[ApiRecord]
public sealed partial class ChatGetInfoTimeResponseData
{
    public long access;
}

[ApiRecord]
public sealed partial class ChatGetInfoLeaderCharacterResponseData
{
    public string character_id;
    public int level;
    public int limit_break;
}
