namespace Velto;

[ApiRecord]
public sealed partial class UserGetPhraseResponseDto
{
    public UserGetPhraseListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetPhraseListResponseData
{
    public int phrase_id;
    public string text;
    public UserGetPhraseTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetPhraseTimeResponseData
{
    public long create;
    public long update;
}
