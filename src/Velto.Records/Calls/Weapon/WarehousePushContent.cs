namespace Velto;

[ApiRecord]
public sealed partial class WarehousePushContentResponseDto
{
    public bool success;
}
