namespace Velto;

/// <summary>Opens the quest or event pages at a place of the map.</summary>
public class QuestOpenEvent
{
    public ITargetMapData? TargetMapData { get; set; }
}
