namespace Velto;

/// <summary>Whether a quest is fought or read.</summary>
public enum QuestType
{
    BATTLE,
    ADV,
}
