namespace Velto;

[ApiRecord]
public sealed partial class MissionPopupResponseDto
{
    public MissionPopupPopupsResponseData[] popups;
}

[ApiRecord]
public sealed partial class MissionPopupPopupsResponseData
{
    public string mission_id;
    public int phase;
}
