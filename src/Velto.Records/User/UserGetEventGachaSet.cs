namespace Velto;

[ApiRecord]
public sealed partial class UserGetEventGachaSetResponseDto
{
    public UserGetEventGachaSetListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetEventGachaSetListResponseData
{
    public string event_gacha_set_id;
    public UserGetEventGachaSetPrizesResponseData[] prizes;
    public int current_box;
    public UserGetEventGachaSetTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetEventGachaSetPrizesResponseData
{
    public string event_gacha_prize_id;
    public int count;
}

[ApiRecord]
public sealed partial class UserGetEventGachaSetTimeResponseData
{
    public long update;
}
