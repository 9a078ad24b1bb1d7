namespace Velto;

[ApiRecord]
public sealed partial class UserGetWeaponBookResponseDto
{
    public UserGetWeaponBookListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetWeaponBookListResponseData
{
    public string weapon_id;
    public UserGetWeaponBookTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetWeaponBookTimeResponseData
{
    public long create;
}
