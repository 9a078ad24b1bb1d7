namespace Velto;

[ApiRecord]
public sealed partial class TutorialMasterResponseDto
{
    public TutorialMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class TutorialMasterResponseData
{
    public string tutorial_id;
    public string type;
    public string category;
    public int order;
    public string quest_id;
    public string substitute_player;
}
