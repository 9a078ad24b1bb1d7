namespace Velto;

[ApiRecord]
public sealed partial class UserGetHappyBoxResponseDto
{
    public UserGetHappyBoxListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetHappyBoxListResponseData
{
    public string happy_box_id;
    public int day;
    public int count;
    public UserGetHappyBoxTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetHappyBoxTimeResponseData
{
    public long start;
    public long update;
}
