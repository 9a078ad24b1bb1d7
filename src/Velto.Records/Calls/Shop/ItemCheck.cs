namespace Velto;

[ApiRecord]
public sealed partial class ItemCheckResponseDto
{
    public int price;
    public ItemCheckListResponseData[] list;
}

[ApiRecord]
public sealed partial class ItemCheckListResponseData
{
    public string item_id;
    public int quantity;
}
