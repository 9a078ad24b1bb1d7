namespace Velto;

/// <summary>The labyrinth's map with the player's place in it.</summary>
public interface IUserLabyrinthMapData
{
    IUserLabyrinthMapQuestData LatestLabyrinthMapQuestData { get; }
    List<IUserLabyrinthMapQuestData> LabyrinthMapQuestDataList { get; }
    List<IUserLabyrinthMapQuestData> MainLabyrinthMapQuestDataList { get; }
    IEventScheduleData EventScheduleData { get; }
}
