namespace Velto;

/// <summary>A quest on the labyrinth's map.</summary>
public interface IUserLabyrinthMapQuestData
{
    LabyrinthMapQuestType LabyrinthMapQuestType { get; }
    IQuestData QuestData { get; }
    int Floor { get; }
    string IntroAssetId { get; }
    Vector2 Position { get; }
    bool IsOpen { get; }
    bool IsDisplayCondition { get; }
    List<IUserLabyrinthMapQuestData>? NextLabyrinthMapQuestDataList { get; }
    IUserLabyrinthMapQuestData ParentLabyrinthMapQuestData { get; }
    List<IFriendData>? FriendList { get; }
    bool IsStaminaCampaign { get; }
    bool IsSkillFlashCampaign { get; }
    bool IsNewOpen { get; set; }
}
