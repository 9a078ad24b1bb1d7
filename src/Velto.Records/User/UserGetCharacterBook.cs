namespace Velto;

[ApiRecord]
public sealed partial class UserGetCharacterBookResponseDto
{
    public UserGetCharacterBookListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetCharacterBookListResponseData
{
    public string character_id;
    public UserGetCharacterBookTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetCharacterBookTimeResponseData
{
    public long create;
}
