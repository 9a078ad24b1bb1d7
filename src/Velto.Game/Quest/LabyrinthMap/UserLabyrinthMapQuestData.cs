namespace Velto;

/// <inheritdoc cref="IUserLabyrinthMapQuestData"/>
public class UserLabyrinthMapQuestData : IUserLabyrinthMapQuestData
{
    public LabyrinthMapQuestType LabyrinthMapQuestType { get; set; }
    public IQuestData QuestData { get; set; } = null!;
    public int Floor { get; set; }
    public string IntroAssetId { get; set; } = "";
    public Vector2 Position { get; set; }
    public bool IsOpen { get; set; }
    public bool IsNewOpen { get; set; }
    public bool IsDisplayCondition { get; set; }
    public List<IUserLabyrinthMapQuestData>? NextLabyrinthMapQuestDataList { get; set; }
    public IUserLabyrinthMapQuestData ParentLabyrinthMapQuestData { get; set; } = null!;
    public List<IFriendData>? FriendList { get; set; }
    public bool IsStaminaCampaign { get; set; }
    public bool IsSkillFlashCampaign { get; set; }

    public UserLabyrinthMapQuestData() { }

    public UserLabyrinthMapQuestData(IUserLabyrinthMapQuestData? source)
    {
        if (source is null)
            return;
        LabyrinthMapQuestType = source.LabyrinthMapQuestType;
        QuestData = source.QuestData;
        Floor = source.Floor;
        IntroAssetId = source.IntroAssetId;
        Position = source.Position;
        IsOpen = source.IsOpen;
        IsNewOpen = source.IsNewOpen;
        IsDisplayCondition = source.IsDisplayCondition;
        NextLabyrinthMapQuestDataList = source.NextLabyrinthMapQuestDataList;
        FriendList = source.FriendList;
        IsStaminaCampaign = source.IsStaminaCampaign;
        IsSkillFlashCampaign = source.IsSkillFlashCampaign;
    }

    public override string ToString() =>
        $"[UserLabyrinthMapQuestData: LabyrinthMapQuestType={LabyrinthMapQuestType}, QuestData={QuestData}, Floor={Floor}, IntroAssetId={IntroAssetId}, "
        + $"Position={Position}, IsOpen={IsOpen}, IsNewOpen={IsNewOpen}, IsDisplayCondition={IsDisplayCondition}, "
        + $"NextLabyrinthMapQuestDataList={NextLabyrinthMapQuestDataList}, ParentLabyrinthMapQuestData={ParentLabyrinthMapQuestData}, "
        + $"FriendList={FriendList}, IsStaminaCampaign={IsStaminaCampaign}, IsSkillFlashCampaign={IsSkillFlashCampaign}]";
}
