namespace Velto;

[ApiRecord]
public sealed partial class WarehousePopContentResponseDto
{
    public bool success;
}
