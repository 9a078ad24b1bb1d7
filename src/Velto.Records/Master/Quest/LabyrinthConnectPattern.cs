namespace Velto;

[ApiRecord]
public sealed partial class LabyrinthConnectPatternMasterResponseDto
{
    public LabyrinthConnectPatternMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class LabyrinthConnectPatternMasterResponseData
{
    public string labyrinth_connect_pattern_id;
    public string base_skill_category;
    public List<string> skill_category_patterns;
    public string skill_id;
}
