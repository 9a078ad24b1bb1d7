namespace Velto;

[ApiRecord]
public sealed partial class LabyrinthQuestSettingMasterResponseDto
{
    public LabyrinthQuestSettingMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class LabyrinthQuestSettingMasterResponseData
{
    public string quest_id;
    public string asset_id;
    public LabyrinthQuestSettingPositionMasterResponseData position;
    public string category;
}

[ApiRecord]
public sealed partial class LabyrinthQuestSettingPositionMasterResponseData
{
    public int x;
    public int y;
}
