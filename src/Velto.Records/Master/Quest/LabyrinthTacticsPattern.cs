namespace Velto;

[ApiRecord]
public sealed partial class LabyrinthTacticsPatternMasterResponseDto
{
    public LabyrinthTacticsPatternMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class LabyrinthTacticsPatternMasterResponseData
{
    public string labyrinth_tactics_pattern_id;
    public string category;
    public LabyrinthTacticsPatternParametersMasterResponseData parameters;
}

[ApiRecord]
public sealed partial class LabyrinthTacticsPatternParametersMasterResponseData
{
    public int attack;
    public int defense;
    public int kp;
    public int ct;
    public int sp;
}
