namespace Velto;

/// <summary>What a group of quests contains.</summary>
public enum QuestGroupChildType
{
    QUEST,
    QUEST_GROUP,
}
