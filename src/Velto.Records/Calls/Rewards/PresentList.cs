namespace Velto;

[ApiRecord]
public sealed partial class PresentListResponseDto
{
    public PresentListListResponseData[] list;
}

[ApiRecord]
public sealed partial class PresentListListResponseData
{
    public string tab;
    public int page;
    public PresentListPresentsResponseData[] presents;
}

[ApiRecord]
public sealed partial class PresentListPresentsResponseData
{
    public string user_present_id;
    public string description;
    public RewardDto reward;
    public PresentListTimeResponseData time;
    public bool openable;
}

[ApiRecord]
public sealed partial class PresentListTimeResponseData
{
    public long send;
    public long term;
    public long open;
}
