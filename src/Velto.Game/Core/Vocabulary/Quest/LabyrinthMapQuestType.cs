namespace Velto;

/// <summary>Road of the labyrinth on which a quest lies.</summary>
public enum LabyrinthMapQuestType
{
    MAIN,
    SUB,
}
