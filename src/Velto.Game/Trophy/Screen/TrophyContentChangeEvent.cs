namespace Velto;

/// <summary>Switches between all missions and those of an event.</summary>
public class TrophyContentChangeEvent
{
    public TrophyContentType type;
    public string? trophyGroupID;
}
