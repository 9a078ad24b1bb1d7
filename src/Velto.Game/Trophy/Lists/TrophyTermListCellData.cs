namespace Velto;

/// <summary>An event's missions in the list of events.</summary>
public class TrophyTermListCellData
{
    public int NotiCount;
    public ITrophyGroupData TrophyGroup = null!;
    public IEventScheduleData EventData = null!;
    public List<TrophyCellData> TrophyCellList = [];
}
