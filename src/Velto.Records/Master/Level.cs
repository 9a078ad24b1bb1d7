namespace Velto;

[ApiRecord]
public sealed partial class LevelMasterResponseDto
{
    public LevelMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class LevelMasterResponseData
{
    public string level_id;
    public LevelLevelsMasterResponseData[] levels;
}

[ApiRecord]
public sealed partial class LevelLevelsMasterResponseData
{
    public int exp;
    public int max_stamina;
    public int max_friends;
}
