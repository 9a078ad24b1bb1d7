namespace Velto;

[ApiRecord]
public sealed partial class ShopPurchaseResponseDto
{
    public bool success;
    public int paid_amount;
    public int earned_amount;
}
