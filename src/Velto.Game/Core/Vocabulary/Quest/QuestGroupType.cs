namespace Velto;

/// <summary>What a group of quests stands for.</summary>
public enum QuestGroupType
{
    CHAPTER,
    EVENT,
    CHARACTER,
    BOSS,
}
