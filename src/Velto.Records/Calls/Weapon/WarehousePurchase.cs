namespace Velto;

[ApiRecord]
public sealed partial class WarehousePurchaseResponseDto
{
    public bool success;
}
