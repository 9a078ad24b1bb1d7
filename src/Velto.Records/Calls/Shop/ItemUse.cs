namespace Velto;

[ApiRecord]
public sealed partial class ItemUseResponseDto
{
    public ItemUseStaminaResponseData stamina;
}

[ApiRecord]
public sealed partial class ItemUseStaminaResponseData
{
    public int current;
    public int min;
    public int max;
    public long last_decreased;
    public long last_recovered;
}
