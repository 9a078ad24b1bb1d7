namespace Velto;

/// <summary>All that the labyrinth's map shows.</summary>
public class LabyrinthMapDisplayData
{
    public IUserLabyrinthMapData UserLabyrinthMapData { get; set; } = null!;
    public IUserCharacterData? CharacterData { get; set; }
    public bool HasNewOpen { get; set; }
    public IUserLabyrinthMapQuestData? LabyrinthMapQuestDataForIntro { get; set; }
    public IUserLabyrinthMapQuestData FinalMainLabyrinthMapQuestData { get; set; } = null!;
}
