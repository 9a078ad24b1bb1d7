namespace Velto;

/// <inheritdoc cref="IUserLabyrinthMapData"/>
public class UserLabyrinthMapData : IUserLabyrinthMapData
{
    public IUserLabyrinthMapQuestData LatestLabyrinthMapQuestData { get; set; } = null!;
    public List<IUserLabyrinthMapQuestData> LabyrinthMapQuestDataList { get; set; } = [];
    public List<IUserLabyrinthMapQuestData> MainLabyrinthMapQuestDataList { get; set; } = [];
    public IEventScheduleData EventScheduleData { get; set; } = null!;

    public UserLabyrinthMapData() { }

    public UserLabyrinthMapData(IUserLabyrinthMapData? source)
    {
        if (source is null)
            return;
        LatestLabyrinthMapQuestData = source.LatestLabyrinthMapQuestData;
        LabyrinthMapQuestDataList = source.LabyrinthMapQuestDataList;
        MainLabyrinthMapQuestDataList = source.MainLabyrinthMapQuestDataList;
        EventScheduleData = source.EventScheduleData;
    }

    public override string ToString() =>
        $"[UserLabyrinthMapData: LatestLabyrinthMapQuestData={LatestLabyrinthMapQuestData}, LabyrinthMapQuestDataList={LabyrinthMapQuestDataList}, "
        + $"MainLabyrinthMapQuestDataList={MainLabyrinthMapQuestDataList}, EventScheduleData={EventScheduleData}]";
}
