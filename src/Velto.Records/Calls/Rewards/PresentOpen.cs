namespace Velto;

[ApiRecord]
public sealed partial class PresentOpenResponseDto
{
    public PresentOpenWeaponResponseData weapon;
    public PresentOpenStoneResponseData stone;
    public PresentOpenItemResponseData item;
    public PresentOpenGoldResponseData gold;
    public PresentOpenStaminaResponseData stamina;
    public PresentOpenOtherResponseData other;
}

[ApiRecord]
public sealed partial class PresentOpenWeaponResponseData
{
    public int quantity;
    public bool upper_limit;
}

[ApiRecord]
public sealed partial class PresentOpenStoneResponseData
{
    public int quantity;
    public bool upper_limit;
}

[ApiRecord]
public sealed partial class PresentOpenItemResponseData
{
    public int quantity;
    public bool upper_limit;
}

[ApiRecord]
public sealed partial class PresentOpenGoldResponseData
{
    public int quantity;
    public bool upper_limit;
}

[ApiRecord]
public sealed partial class PresentOpenStaminaResponseData
{
    public int quantity;
    public bool upper_limit;
}

[ApiRecord]
public sealed partial class PresentOpenOtherResponseData
{
    public int quantity;
    public bool upper_limit;
}
