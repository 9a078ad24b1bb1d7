namespace Velto;

/// <summary>Quests that belong together: a chapter, an event, a character's story.</summary>
public interface IQuestGroupData
{
    string QuestGroupId { get; }
    QuestGroupType QuestGroupType { get; }
    int Order { get; }
    string Title { get; }
    string AssetId { get; }
    string Description { get; }
    IQuestGroupChildData[] Quests { get; }
    string CityId { get; }
}
