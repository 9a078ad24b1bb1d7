namespace Velto;

/// <summary>A list of quests is to open over the map.</summary>
public class MapOpenQuestEvent
{
    public ITargetMapData? TargetMapData;
}
