namespace Velto;

[ApiRecord]
public sealed partial class UserGetExchangeResponseDto
{
    public UserGetExchangeListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetExchangeListResponseData
{
    public string exchange_id;
    public UserGetExchangeCountResponseData count;
    public bool read;
    public UserGetExchangeTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetExchangeCountResponseData
{
    public int total;
    public int daily;
    public int monthly;
}

[ApiRecord]
public sealed partial class UserGetExchangeTimeResponseData
{
    public long update;
}
