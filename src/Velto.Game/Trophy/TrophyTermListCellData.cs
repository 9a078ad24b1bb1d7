#nullable disable

namespace Velto;

/// <summary>An event's missions in the list of events.</summary>
public class TrophyTermListCellData
{
    public int NotiCount;
    public ITrophyGroupData TrophyGroup;
    public IEventScheduleData EventData;
    public List<TrophyCellData> TrophyCellList;
}
