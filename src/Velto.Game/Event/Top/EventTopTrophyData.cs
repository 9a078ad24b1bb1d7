namespace Velto;

/// <summary>An event's missions on its page.</summary>
public class EventTopTrophyData
{
    public ITrophyGroupData? EventTrophyGroup { get; set; }
    public bool HasOpenable { get; set; }
}
