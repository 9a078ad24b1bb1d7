namespace Velto;

[ApiRecord]
public sealed partial class ShopRecoverStaminaResponseDto
{
    public bool success;
}
