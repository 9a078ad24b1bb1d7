namespace Velto;

[ApiRecord]
public sealed partial class UserGetTutorialResponseDto
{
    public UserGetTutorialListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetTutorialListResponseData
{
    public string tutorial_id;
    public bool clear;
    public UserGetTutorialTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetTutorialTimeResponseData
{
    public long create;
    public long clear;
}
