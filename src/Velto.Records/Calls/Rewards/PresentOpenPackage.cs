namespace Velto;

[ApiRecord]
public sealed partial class PresentOpenPackageResponseDto
{
    public PresentOpenPackageWeaponResponseData weapon;
    public PresentOpenPackageStoneResponseData stone;
    public PresentOpenPackageItemResponseData item;
    public PresentOpenPackageGoldResponseData gold;
    public PresentOpenPackageOtherResponseData other;
}

[ApiRecord]
public sealed partial class PresentOpenPackageWeaponResponseData
{
    public int quantity;
    public bool upper_limit;
}

[ApiRecord]
public sealed partial class PresentOpenPackageStoneResponseData
{
    public int quantity;
    public bool upper_limit;
}

[ApiRecord]
public sealed partial class PresentOpenPackageItemResponseData
{
    public int quantity;
    public bool upper_limit;
}

[ApiRecord]
public sealed partial class PresentOpenPackageGoldResponseData
{
    public int quantity;
    public bool upper_limit;
}

[ApiRecord]
public sealed partial class PresentOpenPackageOtherResponseData
{
    public int quantity;
    public bool upper_limit;
}
