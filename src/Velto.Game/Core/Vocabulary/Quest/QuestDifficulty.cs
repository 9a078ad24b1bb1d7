namespace Velto;

/// <summary>Difficulty of a quest.</summary>
public enum QuestDifficulty
{
    NONE,
    EASY,
    NORMAL,
    HARD,
    VERY_HARD,
    EXPERT,
    MASTER,
    HELL,
    QUELTOR,
}
