namespace Velto;

/// <summary>Which side of its quests a list shows.</summary>
public enum QuestListInfoType
{
    TitleAndLimitation,
    Reward,
}
