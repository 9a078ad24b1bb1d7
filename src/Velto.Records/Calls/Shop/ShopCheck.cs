namespace Velto;

[ApiRecord]
public sealed partial class ShopCheckResponseDto
{
    public bool monthly_alert;
    public bool available;
}
