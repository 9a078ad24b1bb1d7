namespace Velto;

[ApiRecord]
public sealed partial class UserGetPointResponseDto
{
    public UserGetPointListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetPointListResponseData
{
    public string type;
    public int current;
    public int min;
    public int max;
    public long last_decreased;
    public long last_recovered;
}
