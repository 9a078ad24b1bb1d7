namespace Velto;

[ApiRecord]
public sealed partial class UserGetItemResponseDto
{
    public UserGetItemListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetItemListResponseData
{
    public string item_id;
    public int quantity;
    public UserGetItemTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetItemTimeResponseData
{
    public long create;
    public long update;
}
