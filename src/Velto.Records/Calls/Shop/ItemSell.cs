namespace Velto;

[ApiRecord]
public sealed partial class ItemSellResponseDto
{
    public int gold;
}
