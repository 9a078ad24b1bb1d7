namespace Velto;

[ApiRecord]
public sealed partial class UserGetStepGachaSetGroupResponseDto
{
    public UserGetStepGachaSetGroupListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetStepGachaSetGroupListResponseData
{
    public string step_gacha_set_group_id;
    public int current_step;
    public int total_step;
    public UserGetStepGachaSetGroupTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetStepGachaSetGroupTimeResponseData
{
    public long update;
}
